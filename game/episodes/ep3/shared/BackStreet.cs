namespace Lantern.Rooms;

/// <summary>The back street, which slopes down between two tall houses with the roofs of the town below; by day and by night it is the same place.</summary>
public abstract class BackStreet : TownStreet
{
    protected const string NearCorner = "0,0 150,0 130,-260 86,-300 86,-1080 0,-1080";

    protected void Street(bool night)
    {
        Mood = night ? Moods.Night : Moods.Noon;
        Depth(back: 640, far: .62f, near: .68f, tone: .1f);
        Heavens(850, 520, night ? .42f : .74f, night ? .82f : 1, night ? 160 : 0);
        if (night)
            Moon(850, 270, 210);
        Roofs(night);

        Mass(.3f, "-9,-9 470,-9 450,250 410,290 410,700 -9,700", low: night ? .42f : .5f, Cover.Stone);
        Paste(1270, 680, new Cut().Put(Tenement(2, 4, 0, 790), flip: true), night ? .3f : .42f, .6f);
        Mass(night ? .42f : .6f, "1270,350 1744,350 1744,780 1270,780", low: night ? .56f : .74f, Cover.Plaster);
        Mass(night ? .5f : .66f, "410,574 1270,636 1270,710 410,650", cover: Cover.Stone);
        Paving(Ground.Cobbles, "-9,640 410,640 1270,704 1744,740 1929,770 1929,1090 -9,1090", night ? .66f : .84f, .5f);
        Shadow("-9,640 410,640 150,900 -9,900", .5f);
        Shadow("1270,350 1744,350 1744,440 1270,372", .45f);
        Murk(900, 420, 1350, night ? .8f : .7f);
        Gleam(1850, 560, 300, 800, night ? .5f : 1, warm: !night);
        Paste(0, 0, new Cut().Shape(NearCorner), .03f);
        Walk = "40,648 410,650 1270,714 1744,750 1884,776 1884,835 700,810 40,740";
    }

    /// <summary>Row below row, down to the market.</summary>
    void Roofs(bool night)
    {
        Paste(1090, 580, Church().Muted(), night ? .62f : .8f, .3f);
        for (var i = 0; i < 36; i++)
        {
            var (row, x) = (i / 18, 420 + i % 18 * 88 + i * 29 % 30);
            var house = House(300, 300 + i * 53 % 190, i, night ? i * 37 % 7 & 5 : 0, (Roof)(i % 3)).Unlit();
            Paste(x, 560 + row * 80 + x * .07f, house, (night ? .62f : .8f) - row * .13f, .24f + row * .06f);
        }
    }
}
