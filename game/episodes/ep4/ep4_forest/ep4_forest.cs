namespace Lantern.Rooms;

/// <summary>A road under beeches that lean together like the arches of a nave, with the moon for its window: silver on his arrival, and by lamplight all rust, with a dead deer in the middle arch.</summary>
public sealed class ep4_forest : RoomScene
{
    protected override void Build()
    {
        (Mood, Width) = (Ep4OutdoorMoods.Rust, 2600);
        Depth(back: 670, far: .62f, near: .74f, tone: .08f);
        Picture.Light = new(1230, 400);

        // the lit woods cover the dark ones, so these need no picture of their own to be switched off
        Outside(Ep4OutdoorMoods.RustUnlit, DarkRoad);
        Point(0, 0, "background-no-lamp");
        PictureGroup("background", Woods).Hidden();
        FloorMaterial = "FS_LEAVES";
        Walk = "90,690 2510,690 2510,800 90,800";

        Spawn<ep4_entrance>(300, 750);
        At(470, 684, Ep4Grounds.EmptyLanternPost())
            .UsedFrom(390, 720)
            .Hotspot("INT_FOREST_POST")
            .Refuses(("INV_LAMP", "LAMP_ON_POST"), ("INV_ROPE", "ROPE_ON_POST"));

        Spot("1060,180 1400,180 1400,520 1060,520")
            .UsedFrom(900, 760)
            .Hotspot("INT_FOREST_MOON")
            .Refuses(("INV_HOOK", "HOOK_ON_MOON"), ("INV_ROPE_HOOK", "HOOK_ON_MOON"));
        Spot("2110,330 2440,330 2440,630 2110,630").UsedFrom(2080, 740).Hotspot("INT_FOREST_HOUSE");

        // the area lies between the deer and the house, where his lamp already shows it; no entry lies in it or in the obstacle
        const string Carcass = "960,610 1330,610 1330,745 960,745";
        var deer = At(1150, 726, Ep4Grounds.DeadDeer(), "dead-deer").Flat().Hidden();
        Spot(Carcass).UsedFrom(1390, 744).Hotspot("INT_DEER").Highlights(deer).Hidden();
        Spot(Carcass)
            .UsedFrom(1390, 744)
            .AcceptsItems("CMB_DEER", ("INV_LAMP", "LAMP_ON_DEER"), ("INV_VITRIOL", "VITRIOL_ON_DEER"), ("INV_LIGHTBULB_RED", "RED_BULB_ON_DEER"))
            .Hidden();
        Obstacle("NavObstacle", "940,680 1330,680 1330,770 940,770").Hidden();
        Area("trigger_deer", 1460, 80, new ep4_forest_trigger_deer_Component()).Hidden();

        RightEdge.LeadsTo<ep4_frontyard>();
        LitBy(Ep4Cast.varazaLamp, night: Ep4OutdoorMoods.RustUnlit[.3f]);
        Runs(new ep4_room_forest_Component { Spawpoints = Spawns });
    }

    /// <summary>The moon is too low to show what lies in the middle arch.</summary>
    void DarkRoad()
    {
        Woods();
        Shadow("760,676 ~900,650 ~1200,640 ~1520,654 1700,676 2000,850 460,850", .92f);
    }

    void Woods()
    {
        Heavens(1230, 500, .5f, .86f);
        Moon(1230, 390, 250);
        Gleam(2330, 480, 900, 700, 1, warm: true);
        Paste(2250, 630, Ep4House.Afar(), .56f, .3f);
        foreach (var tree in new[] { 0, 1, 2, 3, 4, 8, 9, 10 })
            Paste(
                tree * 190 + tree * 53 % 90,
                650,
                new Cut().Put(Ep4Grounds.BareBeech(tree), flip: tree % 2 == 1),
                .6f - tree % 3 * .07f,
                .56f + tree % 3 * .1f
            );
        Mass(.58f, "-40,620 ~300,596 ~700,622 ~1200,600 ~1700,624 ~2250,606 2640,620 2640,690 -40,690", low: .7f);
        for (var crown = 0; crown < 6; crown++)
            Paste(crown * 500, 90, Ep4Grounds.Leaves(400, 190, 190, crown), .4f, 2);
        Mass(.9f, "-9,676 ~700,664 ~1500,676 2609,660 2609,1090 -9,1090", low: .5f);
        for (var drift = 0; drift < 5; drift++)
            Paste(200 + drift * 540, 750, Ep4Grounds.Leaves(900, 130, 70, drift), .5f, .8f);

        Gleam(1230, 700, 1300, 260, .9f);
        foreach (
            var (x, tone, left) in new[] { (60, .06f, false), (700, .2f, true), (780, .1f, false), (1680, .08f, true), (1820, .22f, false), (2620, .06f, true) }
        )
        {
            var fall = x + (x - 1230) * .7f;
            Shadow($"{x - 56},678 {x + 56},678 {fall + 110},850 {fall - 110},850", .7f);
            Paste(x, 682, new Cut().Put(tone < .15f ? Ep4Grounds.Beech(x) : Ep4Grounds.BareBeech(x), flip: left), tone, .86f);
            Paste(x, 30, Ep4Grounds.Leaves(900, 280, 220, x), tone + .08f, 1.2f);
        }
        Mass(.05f, "-9,810 ~500,836 ~1200,820 ~2000,840 2609,810 2609,1090 -9,1090");
    }
}
