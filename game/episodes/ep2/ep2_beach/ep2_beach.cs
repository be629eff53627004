namespace Lantern.Rooms;

/// <summary>Nearly all sky: under the black cliff a boat that was never wet, and the stumps of a pier that walk out into the moon.</summary>
public sealed class ep2_beach : RoomScene
{
    const float Horizon = 590;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Velvet, 2500);
        Depth(back: 730, far: .48f, near: .56f, tone: .06f);
        Glare = 0;
        Sky();
        Strand();
        Cliff();
        FloorMaterial = "FS_SAND";
        Walk = "40,744 2420,744 2420,835 40,835";

        Spot("0,480 270,480 240,835 0,835").UsedFrom(300, 780).LeadsTo<ep2_backyard>();
        Spot("1250,590 1700,590 1700,690 1250,690")
            .UsedFrom(1480, 750)
            .Hotspot("INT_SEA")
            .Refuses(("INV_FISHINGNET", "FISHINGNET_ON_SEA"), ("INV_ROCK", "ROCK_ON_SEA"));
        Spot("2050,400 2440,400 2440,720 2050,720").UsedFrom(2020, 780).Hotspot("INT_PIER").Refuses(("INV_POSTCARD", "POSTCARD_ON_PIER"));
        At(680, 756, Ep2Shore.DryBoat()).Size(1.15f).UsedFrom(900, 790).Hotspot("INT_BOAT").Refuses(("INV_TIDELOG", "TIDELOG_ON_BOAT"));
        At(1050, 750, Ep2Shore.NetPoles()).Size(1.15f).Flat();
        At(1050, 751, Ep2Shore.DryingNet(), "gfx_net_on_beach").Size(1.15f).Flat().UsedFrom(1160, 770).PickUp("INV_FISHINGNET", "FISHINGNET_FOUND");
        At(1420, 780, Ep2Items.TideLog().Tipped(-38).Darker(.2f), "gfx_tidelog").Size(1.7f).Flat().UsedFrom(1340, 790).PickUp("INV_TIDELOG", "TIDELOG_FOUND");

        Bystander(1730, 750, Ep2Cast.sisterJudith, Facing.Left, name: "SISTER_JUDITH_B")
            .Hidden()
            .UsedFrom(1600, 770)
            .Talks("ACT_SISTERJUDITH_B", "ep2_judith_beach")
            .Refuses(("INV_MUSICBOX", "MUSICBOX_ON_BEACH"), ("INV_MORPHINE", "MORPHINE_ON_BEACH"))
            .RefusesOthers("JUDITH_LEFT_ALONE");
        Obstacle("NavObstacle", "1695,735 1765,735 1765,764 1695,764").Hidden().NotSaved();
        At(1730, 762, Ep2Shore.Habit(), "nunhabit_Scene")
            .Flat()
            .Hidden()
            .UsedFrom(1620, 776)
            .Hotspot("INT_NUNHABIT")
            .Refuses(("INV_MUSICBOX", "MUSICBOX_ON_NUNHABIT"))
            .RefusesOthers("NUNHABIT_LEFT_ALONE");

        var surf = Paste(500, 722, Ep2Shore.Surf(1800), .1f);
        Always(7, surf.Cue.Goes(time => new(500, 720 - 9 * MathF.Cos(time * MathF.Tau / 7))).Fades(time => .55f + .4f * MathF.Sin(time * MathF.Tau / 7)));
        Runs(new ep2_room_beach_Component { Spawpoints = Spawns });
    }

    void Sky()
    {
        Heavens(1500, Horizon, .16f, .8f, stars: 260);
        Moon(1500, 470, 230);
        Billows(.5f, "-60,600 -60,120 300,60 520,150 700,140 800,290 980,330 1040,460 1240,540 1260,600", low: .76f, puff: 52);
        Billows(.34f, "-60,600 -60,260 360,240 560,330 700,400 820,500 1000,600", low: .66f, puff: 42);
        Billows(.4f, "1800,600 1860,500 1980,450 2020,320 2300,240 2300,600", low: .7f, puff: 40);
        Sea(Horizon, 740);
        Parallax(.5f);
    }

    void Strand()
    {
        Mass(.9f, "-9,700 ~600,712 ~1300,726 ~1900,720 2509,730 2509,1090 -9,1090", low: .54f);
        Gleam(1800, 770, 1100, 170, .8f);
        for (var i = 7; i >= 0; i--)
        {
            var near = 1 / (1 + i * .5f);
            var (x, y) = (1700 + 620 * near, Horizon + 146 * near);
            Shadow(x, y - 1, Ep2Shore.Stumps(i), near * .9f, -near * .4f, depth: .4f);
            Paste(x, y, Ep2Shore.Stumps(i), .5f - .46f * near, near * .9f);
        }
    }

    void Cliff()
    {
        Paste(170, 176, Ep2Hospice.Front(), .6f, .12f);
        Mass(.12f, "-9,176 ~200,170 380,184 400,230 350,280 390,380 360,450 430,560 420,640 520,730 -9,760", low: .26f);
        Flight("250,196 290,196", "-20,750 240,750", 44, .34f, .62f);
        Paste(330, 182, Grasses(130, 24, 2, wind: .6f), .1f);
        Mass(.03f, "-9,830 ~300,846 ~900,880 ~1900,880 ~2300,850 2509,800 2509,1090 -9,1090");
        foreach (var x in new[] { 460, 2380 })
            Paste(x, 860, Grasses(300, 110, x, wind: .6f), .03f);
    }
}
