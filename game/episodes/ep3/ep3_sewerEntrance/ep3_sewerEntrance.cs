namespace Lantern.Rooms;

/// <summary>The town goes by overhead on a viaduct; under it the sewer's mouth glows green, between a bench and the gate of the bookshops.</summary>
public sealed class ep3_sewerEntrance : TownStreet
{
    const int Foot = 700;
    const int Mouth = 1040;

    protected override void Build()
    {
        Width = 2400;
        Mood = Moods.Night;
        Depth(back: Foot, far: .5f, near: .68f, vanishing: Mouth, tone: .1f);
        BehindTheArches();
        Viaduct();
        WalkOffstage();

        // sewer and gate lie between the two areas
        LeftEdge.LeadsTo<ep3_fortuneTellerStreet>();
        EndOfStreet("NavObstacleLeft", left: true);
        Corner(left: true, "left-wall");
        WaitingMan(280, 760, Ep3Cast.misteriousManLeft, Facing.Right, "gfx_MysteriousManLeft");
        Sighting(
            "trigger_mysteriousManLeft",
            680,
            new ep3_sewerEntrance_trigger_mysteriousManLeft_Component { wp_mysteriousManLeft = Point(20 - Offstage, 760) }
        );

        Stand(450, Bench(340)).UsedFrom(310, 740).Hotspot("INT_SEWER_BENCH").Refuses(("INV_WHISKEYBOTTLE_EMPTY", "BOTTLE_WITH_BENCH"));
        At(800, 770, Ep3Items.WhiskeyBottle()).Flat().PickUp("INV_WHISKEYBOTTLE_EMPTY", "BOTTLE_FOUND");
        var bars = Paste(Mouth, Foot, Ep3Crossing.BentBars(330), .06f);
        Spot("950,420 1130,420 1130,700 950,700").UsedFrom(Mouth, 722).LeadsTo<ep3_sewerPipes>().Highlights(bars);
        Spot("1140,440 1260,470 1350,600 1360,700 1140,700").UsedFrom(1080, 750).Hotspot("INT_SEWER_GRATING").Highlights(bars);
        Stand(1640, GateWings(540, 620)).LeadsTo<ep3_bookstoreEntrance>(GateWings(540, 620, open: true), NoWay("SEWER_GATE_1", "SEWER_GATE_2"));
        At(2030, 724, Ep3Crossing.Signpost()).UsedFrom(1930, 760).Hotspot("INT_SEWER_SIGNPOST");

        Sighting(
            "trigger_mysteriousManRight",
            1800,
            new ep3_sewerEntrance_trigger_mysteriousManRight_Component { wp_mysteriousManRight = Point(2400 + Offstage - 20, 760) }
        );
        WaitingMan(2180, 760, Ep3Cast.misteriousManRight, Facing.Left, "gfx_MysteriousManRight");
        Corner(left: false, "right-wall");
        EndOfStreet("NavObstacleRight", left: false);
        RightEdge.LeadsTo<ep3_fogEntrance>();
        Runs(new ep3_room_sewerEntrance_Component { Spawpoints = Spawns });
    }

    void BehindTheArches()
    {
        Heavens(Mouth, 640, .56f, .88f, stars: 160);
        Moon(300, 420, 56);
        Roofs(100, 660, 700, 760, .62f, .2f);
        Gleam(1640, 600, 500, 500, .8f, warm: true);
        Wing(1580, 700, 9, .5f, .2f);
        Wing(1710, 700, 3, .44f, -.24f);
        Roofs(1900, 720, 2300, 800, .6f, .24f);
        Billows(.8f, "2420,200 2260,260 2240,420 2100,520 2040,640 1900,720 2420,720", low: .98f, puff: 44);
        Fog(540, 760, .6f, 3);
    }

    void Viaduct()
    {
        Roofs(40, 196, 1900, 196, .2f, .17f, cellar: 0);
        Mass(.2f, $"-9,170 1940,170 1900,230 1880,{Foot} {Arch(1640, 136, 300)} {Arch(380, 240, 260)} -9,{Foot}", low: .44f, Cover.Stone);
        Paste(0, 196, new Cut().Box(0, 10, 1950, 18).Repeat(44, (corbels, i) => corbels.Box(i * 44, -8, 20, 20)), .06f);
        Paste(380, 500, Voussoirs(240, 46), .16f);
        Paste(1640, 436, Voussoirs(136, 40, 13), .16f);
        Paste(1640, 304, HangingLantern(10), .06f, .5f);
        Cobbles(.6f, .34f);
        Ray($"140,{Foot} 620,{Foot} 560,900 -100,900", .3f, 0);
        Ray($"1504,{Foot} 1776,{Foot} 2000,900 1560,900", .4f, 0, warm: true);
        Gleam(2250, 740, 800, 220, .7f);
        Murk(1200, 560, 1900, .45f);
        Outside(Moods.Verdigris, SewerMouth);
        Corner(left: true);
        Corner(left: false);
    }

    void SewerMouth()
    {
        Paste(Mouth, Foot, Culvert(340), .2f);
        Ray($"{Mouth - 330},{Foot} {Mouth + 330},{Foot} {Mouth + 560},920 {Mouth - 560},920", .55f, 0);
        Shadow(Mouth, Foot, Ep3Crossing.BentBars(330), 1, -.5f, depth: .5f);
        foreach (var (x, length) in new[] { (760, 190), (850, 120), (1240, 130), (1330, 210) })
            Paste(x, 196, new Cut().Put(Ivy(length * 2, x), turn: 180), .36f, .5f);
    }

    /// <summary>An opening in the viaduct, from its right foot to its left.</summary>
    static string Arch(int x, int half, int top) =>
        $"{x + half},{Foot} {x + half},{top + half} ~{x + half * .7f},{top + half * .3f} ~{x},{top} ~{x - half * .7f},{top + half * .3f} {x - half},{top + half} {x - half},{Foot}";
}
