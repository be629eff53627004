/*
 * Builds the outdoor scene of the cliff house. Build sets the depth, has PaintSquall and
 * PaintHeadland draw sky and ground, then adds doors, hotspots, the trigger area and the walkable
 * outline, and starts the room graph last. The ids given here tie the scene to its graphs: the
 * roar graph switches the two crack hotspots by name, so a renamed id must change in both places.
 */
namespace Lantern.Rooms;

/// <summary>A swollen cottage roped to the headland under a squall. Smoke and crows go down its chimney, and behind it the turf has split.</summary>
public sealed class ep6_cliffHouseExt : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2400, Ep6TownMoods.Squall);
        Depth(back: 700, far: .5f, near: .58f, tone: .08f);
        Glare = 0;
        PaintSquall();
        PaintHeadland();
        // Each key is time, x, y: a puff goes from (1800, 30) at 0 to (1464, 94) at 4, so the
        // smoke travels leftwards and down.
        var way = Cue.Through((0, 1800, 30), (1, 1690, 24), (2, 1590, 34), (3, 1510, 60), (4, 1464, 94));
        Always(ChimneySmoke.Seconds, ChimneySmoke.Drifts(puff => Hang(1600, 60, puff).Tone(.34f), way, () => 1, 2.6f));
        Stand(200, GatePosts(260, 420), "DOOR_CLIFFHOUSEXT_MAP").LeadsTo<ep6_map>().StandsOpen();
        ServiceDoor<ep6_cliffHouseInt>(1090);
        Paste(1200, 196, Ep6Cliffs.CrowsInLine(), .03f).UsedFrom(1270, 740).Hotspot("INT_CLIFFHOUSE_CROWS");

        // he looks at the crack from inside the area, and from its left
        var crack = At(2110, 770, Ep6Cliffs.Crack()).Size(1.5f).Flat().UsedFrom(1920, 750);
        crack.Hotspot("INT_CLIFFHOUSE_CRACK").TakesTurns();
        // Stays hidden until the roar has been heard; then Listen disables the hotspot above and
        // enables this one on the same crack.
        crack.Hotspot("INT_CLIFFHOUSE_CRACK2").TakesTurns().Hidden();
        Area("TRG_ROAR", 2060, 500, new ep6_cliffHouseExt_roro_roar_secret_Component { WaitTime = 12, CLOSEDCAPTION_ID = "SFX_RORO_ROAR" });
        Walk = "120,714 1940,714 1940,835 120,835";
        Runs(new ep6_room_cliffHouseExt_Component { SpawnPoints = Spawns });
    }

    void PaintSquall()
    {
        Heavens(1500, 560, .5f, 1);
        Billows(.42f, "-60,440 300,400 600,300 900,150 1100,40 1200,-80 -60,-80", low: .62f, puff: 50);
        Billows(.28f, "-60,330 240,290 480,190 720,60 820,-80 -60,-80", low: .46f, puff: 44);
        Billows(.12f, "-60,190 200,140 420,20 460,-80 -60,-80", low: .34f, puff: 38);
        Sea(610, 900);
        Parallax(.3f);
    }

    void PaintHeadland()
    {
        Mass(.58f, "-9,690 ~600,684 ~1200,680 ~1900,690 2270,700 2330,730 2300,800 2340,900 2300,1080 -9,1080", low: .32f);
        Mass(.76f, "130,702 270,702 ~600,740 ~950,730 1040,702 1140,702 ~1020,764 ~560,776", low: .62f);
        Paste(290, 700, Ep6Cliffs.DryWall(8), .12f, .8f);
        Paste(-90, 700, Ep6Cliffs.DryWall(5), .12f, .8f);
        Paste(1200, 702, Ep6Cliffs.Cottage(), .05f);
        Shadow("880,702 1520,702 1300,860 500,860", .4f);
        // Seven crows run from x 1590 to 2070. The square term drops them ever faster and the odd
        // ones hang 26 lower, so y goes 160, 191, 180, 231, 240, 311, 340, while the last argument
        // falls from .4 to .19.
        foreach (var i in Enumerable.Range(0, 7))
            Paste(1590 + i * 80, 160 + i * i * 5 + i % 2 * 26, FlyingCrow(i % 3 - .8f).Silhouette(), .04f, .4f - i * .035f).Flip();
        foreach (var x in new[] { 1700, 2080 })
            Paste(x, 700, Grasses(380, 44, x, -.8f), .1f);
        Gleam(2110, 720, 520, 260, .5f, warm: true);
        Murk(1400, 440, 1900, .55f);
        Front(500, 940, Grasses(800, 170, 2, -.8f));
        FloorMaterial = "FS_GRASS";
    }
}
