/*
 * Builds the front yard as a picture with places to act in. Build lays down sky, walls, paving and
 * light, then adds the ways to the hall, the hill entrance and the back yard, and the hotspots.
 * Each hotspot names a point inside the walkable strip from which it is used. Last it starts the
 * room's graph with the spawn points.
 */
namespace Lantern.Rooms;

/// <summary>The asylum's brick front runs out of the picture; at its barred windows the patients all look the same way, as from boxes.</summary>
public sealed class ep5_frontyard : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5HillMoods.LemonFog;
        Depth(back: 690, far: .5f, near: .66f, tone: .1f);
        Heavens(1750, 620, .74f, 1);
        Paste(1780, 700, Tree(620, 8, -.1f), .7f);
        Paste(1750, 694, Fence(700, 170), .68f, .7f);
        Paste(60, 694, Fence(500, 170), .68f, .7f);
        Mass(.3f, "190,690 190,60 290,-20 1400,-20 1500,60 1500,690", low: .5f, Cover.Stone);
        Mass(.2f, "690,690 710,-20 990,-20 1010,690", low: .5f, Cover.Stone);
        Paving(Ground.Cobbles, "0,690 1920,690 1920,1080 0,1080", .9f, .56f);
        Windows();
        Paste(850, 170, Ep5Hill.Dial(2, 0), .08f, 1.05f);
        Gleam(170, 620, 460, 440, .9f);
        Shadow("190,690 1500,690 1150,900 -300,900", .3f);
        Gleam(440, 660, 700, 300, .7f);
        Gleam(850, 600, 800, 500, .6f, warm: true);
        Fog(580, 780, .6f);
        Murk(1450, 520, 1800, .6f);
        Ray("790,692 910,692 980,850 660,850", .4f, 0, warm: true);
        foreach (var x in new[] { 710, 990 })
            Stand(x, Ep5Hill.GasGlobe());
        Paste(1530, 702, Ep5Hill.Fingerpost("BACK YARD"), .04f);
        Front(1900, 930, Grasses(360, 200, 4));
        LeftEdge.LeadsTo<ep5_eastHillEntrance>();
        Stand(850, Ep5Hill.IronDoors()).Size(1.15f).LeadsTo<ep5_hall>(Ep5Hill.IronDoors(open: true));
        // The way out is an L: a strip along the top from 1500 and a narrow column at the right
        // from 1830, which leaves the wheelchair at 1630 free to be picked.
        RightEdge.Within("1500,376 1920,376 1920,880 1830,880 1830,460 1500,460").LeadsTo<ep5_backyard>();
        // This spot takes in the three right-hand window columns, and the next one the three on
        // the left.
        Spot("1050,140 1460,140 1460,480 1050,480").UsedFrom(1080, 760).Hotspot("INT_YARD_WINDOWS");
        Spot("240,140 650,140 650,480 240,480").UsedFrom(620, 760).Hotspot("INT_YARD_BOXES");
        Spot("750,70 950,70 950,270 750,270").UsedFrom(850, 770).Hotspot("INT_YARD_CLOCK");
        At(440, 730, Ep5Hill.NumberedBench()).UsedFrom(610, 770).Hotspot("INT_YARD_BENCH");
        At(1630, 740, Ep5Hill.KeptWheelchair()).Size(1.4f).UsedFrom(1490, 760).Hotspot("INT_YARD_WHEELCHAIR");
        Walk = "60,702 1860,702 1860,835 60,835";
        Runs(new ep5_room_frontyard_Component { Spawn_Points = Spawns });
    }

    /// <summary>
    /// Hangs three rows of six windows: i % 6 picks the column and i / 6, a whole division, the
    /// row. Window 7 lands at 440, 300, and as 35 % 7 is 0 it is watched; window 8 gives 5 and
    /// stays empty. Thirteen of the eighteen are watched, in a scattered pattern that is the same
    /// on every build.
    /// </summary>
    void Windows()
    {
        int[] columns = [290, 440, 590, 1110, 1260, 1410];
        for (var i = 0; i < 18; i++)
            Paste(columns[i % 6], 110 + i / 6 * 190, Ep5Hill.WardWindow(watched: i * 5 % 7 < 5), .2f, .72f);
    }
}
