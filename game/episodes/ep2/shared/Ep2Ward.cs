namespace Lantern.Rooms;

/// <summary>The ward, as it is and as it is dreamt: a long wall with a light for each inmate, and in its middle the wing that leads to the classroom.</summary>
public abstract class Ep2Ward : Ep2SchoolRoom
{
    protected const float Foot = 690;
    protected const float HallX = 170;
    protected const float ShepherdX = 1190;
    protected const float ClassroomX = 2080;
    protected const float WingEnd = 500;
    protected const float Vanishing = 2100;

    /// <summary>The long wall and the floor; the wing opens between x = 1620 and 2380.</summary>
    protected Flank Furnish(int length, float whitewash)
    {
        Width = length;
        Depth(back: WingEnd, far: .34f, near: .92f, vanishing: Vanishing, tone: .2f);
        Backlight(1900, 200, 2400, .1f);
        var wall = WallAlong($"0,{Foot} {length},{Foot}", 1100, .26f, .26f, Cover.Plaster);
        Mass(whitewash - .5f, $"0,0 {length},0 {length},{Foot} 0,{Foot}", low: whitewash, Cover.Plaster);
        Paving(Ground.Boards, $"0,{Foot} {length},{Foot} {length},1080 0,1080", .52f, .3f, turn: 90);
        Wing();
        Gleam(ShepherdX, 740, 900, 170, .7f);
        Walk = $"90,704 1900,704 2020,508 2170,508 2330,704 {length - 90},704 {length - 90},835 90,835";
        return wall;
    }

    /// <summary>The statue's recess.</summary>
    protected void Niche(float x)
    {
        Mass(.04f, $"{x - 250},-9 {x + 250},-9 {x + 250},694 {x - 250},694", low: .2f);
        Mass(.16f, $"{x - 170},694 {x - 170},240 ~{x - 120},90 {x},14 ~{x + 120},90 {x + 170},240 {x + 170},694", low: .42f, Cover.Stone);
    }

    void Wing()
    {
        Bays("1870,500 1870,290 ~1920,190 2050,130 ~2185,190 2235,290 2235,500", Foot, 5, .8f, .44f, rib: 36);
        Paving(Ground.Tiles, "1870,500 2235,500 2380,690 2400,706 1600,706 1624,690", .7f, .44f);
        var left = WallAlong("1870,500 1624,690", 150, .46f, .2f, Cover.Panels);
        WallAlong("2235,500 2380,690", 150, .5f, .3f, Cover.Panels);
        var window = GothicWindow(150, 520).Unlit();
        for (var bay = 0; bay < 5; bay++)
        {
            Shine(left, (bay + .5f) / 5, 210, window, reach: 1.2f, aside: .1f, power: .5f);
            Hang(left, (bay + .5f) / 5, 210, window);
        }
        Paste(ClassroomX, 276, new Cut().Box(-7, 0, 14, 130).Box(-40, 80, 80, 14), .2f, .6f);
        foreach (var place in Rank("1910,520 1770,660", 3))
            Paste(place.X, place.Y, IronBed(w: 340).Muted(), .34f - (place.Y - 520) / 700, Picture.SizeAt(place.Y) * .8f);
    }
}
