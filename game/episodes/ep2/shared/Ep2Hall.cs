namespace Lantern.Rooms;

/// <summary>The entrance hall, as it is and as it is dreamt. From left to right: front door, pegs, ward, clock, stairs, the monsignor's passage.</summary>
public abstract class Ep2Hall : Ep2SchoolRoom
{
    protected const float Foot = 670;
    protected const float PegsX = 440;
    protected const float WardX = 690;
    protected const float DialX = 1140;
    protected const float DialY = 300;
    protected const float DialSize = .88f;
    protected const float StairsX = 1660;
    protected const float Landing = 480;
    protected const float PassageX = 2010;
    protected const float PassageEnd = 590;

    protected void Furnish()
    {
        Width = 2200;
        Depth(back: Landing, far: .46f, near: .84f, vanishing: DialX, tone: .14f);
        Backlight(DialX, DialY, 1400, .1f);
        Mass(.14f, "-300,-200 2500,-200 2500,670 -300,670", low: .8f, Cover.Plaster);
        Shadow("-300,-200 800,-200 800,330 ~740,150 530,60 ~320,150 262,330 262,670 -300,670", .8f);
        Gleam(DialX, DialY + 60, 1200, 1100, .55f);
        Paving(Ground.Tiles, "-300,670 2500,670 2500,1200 -300,1200", .62f, .34f, turn: 45);
        Ray("900,672 1380,672 ~1560,760 ~1440,850 ~1140,880 ~840,850 ~720,760", .6f, .35f);
        Murk(DialX - 60, 480, 1500, .78f);
        Stairwell();
        Passage();
        Paste(840, 678, Ep2Lobby.Ledgers(9, -20), .08f, .66f);
        Paste(1360, 692, Ep2Lobby.Ledgers(6, -14), .1f, .68f);
        Walk = "90,684 800,684 820,704 1470,704 1590,486 1730,486 1790,684 1910,684 1960,598 2060,598 2100,684 2110,835 90,835";
    }

    void Stairwell()
    {
        Mass(.03f, "1490,-200 2500,-200 2500,676 1490,676", low: .1f);
        Mass(.3f, "1510,676 1510,200 ~1560,70 1660,0 ~1760,70 1810,200 1810,676", low: .9f);
        Shadow("1510,676 1510,-9 1810,-9 1810,676 1760,480 1760,240 ~1730,150 1660,100 ~1590,150 1560,240 1560,480", .55f);
        Flight("1570,480 1750,480", "1506,680 1814,680", 11, .78f, .62f);
    }

    void Passage()
    {
        foreach (var (i, foot) in new[] { 676, 646, 616, 590 }.Index())
        {
            var (half, top) = (140 - i * 17, 170 + i * 30);
            var arch = $"{PassageX - half},{foot} {PassageX - half},{top + 140} ~{PassageX - half * .7f},{top + 50} {PassageX},{top}";
            Mass(.08f + i * .07f, $"{arch} ~{PassageX + half * .7f},{top + 50} {PassageX + half},{top + 140} {PassageX + half},{foot}", low: .26f + i * .14f);
        }
        Ray("1921,590 2099,590 2190,720 1840,720", .4f, 0);
    }
}
