/*
 * Sets up the attic when Build runs: first the mood, depth and light, then the things to use, and
 * last the walkable floor and the component that runs the room. Positions in the room grow
 * downwards, while the drawings grow upwards from their own 0,0. Several things depend on matching
 * numbers, above all the round window at 1180,260 and the feather's landing place at 1270,776.
 */
namespace Lantern.Rooms;

/// <summary>The attic: one great gable, and high in its round window a cobweb that has caught a feather; below, a grand piano.</summary>
public sealed class ep3_attic : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Mothball;
        Depth(back: 680, far: .56f, near: .68f, vanishing: 1180, tone: .08f);
        Backlight(1180, 270, 1200, .1f);
        Mass(.42f, "20,680 20,470 1180,-190 1900,500 1900,680", low: .74f, Cover.Planks);
        Paving(Ground.Boards, "20,680 1900,680 2300,1080 -500,1080", .54f, .26f);
        Murk(1080, 480, 1300, .85f);
        // Drawn under the moonlight mood and not the attic's own; three shrinking discs, each
        // shifted up and to the right, brighten towards one side.
        Outside(Moods.Moonlight, () => Paste(1180, 260, new Cut().Tone(.7f).Oval(0, 0, 190).Tone(.84f).Oval(20, 10, 150).Tone(1).Oval(34, 20, 112), .1f));
        Ray("1040,130 1330,380 1100,760 ~900,806 ~560,796 360,730", .62f, .4f);
        Gleam(700, 750, 1000, 170, .9f);
        // Kept so that the window's hotspot further down can highlight it.
        var web = Paste(1180, 260, Ep3Attic.Web(230), .16f);
        Paste(1180, 260, new Cut().Ring(0, 0, 198, 20), .05f);
        Rafters();
        Paste(1480, 686, Ep3Attic.StageSun(), .2f, .7f).UsedFrom(1290, 730).Hotspot("INT_ATTIC_SUN");

        Ray("150,744 280,744 330,420 100,420", .5f, 0, warm: true);
        At(215, 760, Ep3Attic.Hatch()).Flat().UsedFrom(340, 744).LeadsTo<ep3_firstFloorCorridor>().StandsOpen();
        var piano = At(780, 730, Ep3Attic.GrandPiano().Sized(1.15f)).UsedFrom(530, 738);
        piano.Hotspot("INT_PIANO", new ep3_attic_piano_react_Component()).AcceptsItems("CMB_PIANO", ("INV_MUSICSHEET", "SHEET_WITH_PIANO"));
        var trunks = At(1720, 760, Ep3Attic.Trunks()).UsedFrom(1550, 790).LoopsSound("FX_AMBIENCE_ATTIC");
        trunks
            .Hotspot("INT_ATTIC_TRUNKS")
            .AcceptsItems("CMB_ATTIC_TRUNKS", ("INV_WARDROBEKEY", "KEY_WITH_TRUNKS"), ("INV_MAUSOLEUMKEY", "IRON_KEY_WITH_TRUNKS"));
        // The hatbox has a spot of its own within the trunks and is reached from the same place as
        // they are.
        Spot("1690,436 1762,436 1762,482 1690,482").UsedFrom(1550, 790).Hotspot("INT_ATTIC_HATBOX");

        Spot("1180,70 1310,130 1370,260 1310,390 1180,450 1050,390 990,260 1050,130").UsedFrom(1180, 760).Hotspot("INT_ATTIC_WEB").Highlights(web);

        // he blows from its left, and it comes down beside the way-point
        var feather = Hang(1190, 290, Ep3Items.Feather().Sized(1.7f), "gfx_feather").UsedFrom(1020, 760);
        // Each key is a time with a position. The path starts where the feather hangs, sways
        // right, left and right again, and its last key must match both the duration of 2.6 and
        // the place of gfx_feather_floor.
        feather.State("FeatherAnimation", 2.6f, [feather.Cue.Goes((0, 1190, 290), (.8f, 1310, 400), (1.7f, 1160, 590), (2.6f, 1270, 776))]);
        feather.Hotspot("INT_FEATHER", new ep3_attic_feather_react_Component());
        feather.AcceptsItems(
            "CMB_FEATHER",
            ("INV_OILLAMP_LIGHTED", "LAMP_WITH_FEATHER"),
            ("INV_GLOVES", "GLOVES_WITH_FEATHER"),
            ("INV_WARDROBEKEY", "KEY_WITH_FEATHER")
        );
        // Lies ready at the end of the fall but hidden, so that it can take the place of the
        // falling one.
        At(1270, 776, Ep3Items.Feather().Sized(1.5f), "gfx_feather_floor").Flat().Hidden();
        At(980, 800, Ep3Attic.SpentSheet(), "gfx_SpentSheet").Flat().Hidden();
        // Stands 70 to the left of where the feather lands.
        Point(1200, 780, "wp_varaza_feather");
        Front(-10, 1060, Covered(420, 300));
        Particles(860, 520, Weather.Motes(560, 400));

        // The places given to UsedFrom above lie inside this outline; keep them there when either
        // is moved.
        Walk = "110,700 1760,700 1800,835 110,835";
        Runs(new ep3_room_attic_Component { Spawpoints = Spawns });
    }

    /// <summary>Three pairs, each nearer and darker, and a strut of the nearest.</summary>
    void Rafters()
    {
        // Scaling is about 1180,500, so the feet stay at height 500 while the ridge climbs from
        // -160 to about -437 for the nearest pair.
        foreach (var (spread, girth, tone) in new[] { (1f, 26, .2f), (1.17f, 40, .1f), (1.42f, 70, .03f) })
            Paste(1180, 500, new Cut().Line(girth, "-1200,0 0,660 720,0 720,-180"), tone, spread);
        // Pasted at 0,0, so the drawing's numbers are room positions with the height negated: the
        // post runs from 680 up to 290.
        Paste(0, 0, new Cut().Line(26, "380,-680 380,-290").Line(18, "380,-400 520,-220"), .1f);
    }
}
