namespace Lantern.Rooms;

/// <summary>The police morgue, tiled white: a huge black lamp stoops over the table, and nine drawers and a row of crows attend.</summary>
public sealed class ms1_startoptions : ExtraRoom
{
    const float TableX = 960;
    const float TableY = 760;

    static readonly (string, string) scissorsOnBody = ("INV_SCISSORS", "SCISSORS_WITH_BODY");
    static readonly (string, string) pincersOnBody = ("INV_PINCERS", "PINCERS_WITH_CLOSED");

    protected override bool HasInventory => true;

    protected override void Build()
    {
        Mood = Ms1Morgue.Enamel;
        Depth(back: 610, far: .68f, near: 1.08f, vanishing: 1060, tone: .1f);
        Backlight(800, 260, 1400);
        Tiles();
        Fittings();
        Walk = "560,640 1540,640 1560,835 410,835";

        Report(290, 770);
        Instruments(1710, 790);
        Body();
        var list = Hang(960, 790, Ms1Items.CastList(), "SecretList").FixedToCamera().Hidden();
        list.State("Idle", .5f, [list.Cue.Seen(0)]);

        Spawn<general_extras_season1>(560, 800);
        Runs(new ms1_room_minisode1_Component { Spawpoints = Spawns });
    }

    void Tiles()
    {
        Paving(Ground.Tiles, "0,610 1920,610 1920,1080 0,1080", .72f, .5f);
        WallAlong("520,610 1560,610", 1000, .97f, .9f, Cover.Tiles);
        WallAlong("520,610 -120,900", 1000, .86f, .72f, Cover.Tiles);
        WallAlong("1560,610 2150,900", 1000, .8f, .86f, Cover.Tiles);
        Paste(1060, 590, Ms1Morgue.Drawers(), .5f);

        // all but the lamp's cone lies in half shadow
        Shadow("-9,-9 1929,-9 1929,1080 1700,1080 1440,760 776,160 584,262 600,800 540,1080 -9,1080", .15f);
        Murk(960, 480, 1400, .5f);
        Ray("584,262 776,160 1440,760 600,800", .4f, .25f);
        Gleam(1000, 770, 1100, 190, .9f);
        Frame(.03f, 1080, "70,1090 70,420 ~200,150 ~560,-10 ~1000,-50 ~1440,-10 ~1770,150 1880,420 1880,1090");
    }

    void Fittings()
    {
        Paste(1100, 236, Ms1Morgue.AreaWindow(), .04f).UsedFrom(1330, 670).Hotspot("INT_WINDOW");
        Spot("790,262 1330,262 1330,490 790,490").UsedFrom(1360, 660).Hotspot("INT_DRAWERS");
        Stand(1455, Ms1Morgue.Basin()).UsedFrom(1350, 650).Hotspot("INT_SINK");
        Paste(680, 210, Ms1Morgue.Lamp(), .02f).UsedFrom(600, 690).Hotspot("INT_LAMP");

        var drop = Paste(1455, 430, new Cut().Shape("0,12 ~4,2 ~0,-3 ~-4,2"), .3f);
        Always(2.6f, drop.Cue.Goes(time => new(1455, 430 + 56 * MathF.Pow(MathF.Max(0, time - 2.2f) / .4f, 2))));
    }

    void Report(float x, float y)
    {
        var report = At(x, y, Ms1Morgue.ReportDesk()).UsedFrom(x + 180, y);
        report.Hotspot("INT_REPORT", new ms1_minisode1_report_inspect_Component());
        report.Hotspot("INT_REPORT_2", new ms1_minisode1_report_2_react_Component()).Hidden();
    }

    void Instruments(float x, float y)
    {
        var shelf = At(x, y, Ms1Morgue.Trolley());
        shelf.On(-84, Ms1Items.Scalpel().Sized(.9f), "instrument1");
        shelf.On(4, Ms1Items.Pincers().Sized(.9f), "instrument2");
        shelf.On(84, Items.Scissors().Sized(.9f), "instrument3");
        Point(x, y + 10)
            .Within($"{x - 120},{y - 300} {x + 120},{y - 300} {x + 120},{y - 90} {x - 120},{y - 90}")
            .UsedFrom(x - 200, y)
            .Hotspot("INT_SHELF", new ms1_minisode1_shelf_react_Component())
            .Highlights(shelf);
    }

    /// <summary>One picture, one hot spot and one target for the instruments are on at a time.</summary>
    void Body()
    {
        At(TableX, TableY, Ms1Morgue.Slab()).Tone(.02f);
        var covered = Lying(Ms1Morgue.Covered(), "table", "table2");
        var uncovered = Lying(Ms1Morgue.Uncovered(), "ZavavirCorpse1", "ZavavirCorpse1-2");
        var screened = Lying(Ms1Morgue.Screened(), "ZavavirCorpse2", "ZavavirCorpse2-2");
        var withPaper = Lying(Ms1Morgue.WithPaper(), "ZavavirCorpse3", "ZavavirCorpse3-3");

        BehindTable("trigger_table", new ms1_minisode1_trigger_table_Component());
        BehindTable("trigger_zavavirCorpse1", new ms1_minisode1_trigger_zavavirCorpse1_Component()).Hidden();
        BehindTable("trigger_zavavirCorpse2", new ms1_minisode1_trigger_zavavirCorpse2_Component()).Hidden();
        BehindTable("trigger_zavavirCorpse3", new ms1_minisode1_trigger_zavavirCorpse3_Component()).Hidden();

        OnTable().Hotspot("INT_COT_STATE1", new ms1_minisode1_cot_state1_react_Component()).Highlights(covered);
        OnTable().Hotspot("INT_COT_STATE2", new ms1_minisode1_cot_state2_inspect_Component()).Highlights(uncovered.Hidden()).Hidden();
        OnTable().Hotspot("INT_COT_STATE3", new QEV_interactive_inspect_Component { SENTENCE = "COT3_DESC" }).Highlights(screened.Hidden()).Hidden();
        OnTable().Hotspot("INT_COT_STATE4", new QEV_interactive_inspect_Component { SENTENCE = "COT4_DESC" }).Highlights(withPaper.Hidden()).Hidden();
        Spot("1204,560 1264,560 1264,626 1204,626").UsedFrom(1310, 700).Hotspot("INT_TOE_TAG");
        Targets();
    }

    void Targets()
    {
        OnTable()
            .AcceptsItems(
                "CMB_COT_STATE1",
                ("INV_SCALPEL", "SCALPEL_WITH_SHEET"),
                ("INV_PINCERS", "PINCERS_WITH_SHEET"),
                ("INV_SCISSORS", "SCISSORS_WITH_SHEET")
            );
        OnTable().AcceptsItems("CMB_COT_STATE1.5", ("INV_SCALPEL", "SCALPEL_BEFORE_LOOKING"), pincersOnBody, scissorsOnBody).Hidden();
        OnTable().AcceptsItems("CMB_COT_STATE1.75", ("INV_SCALPEL", "SCALPEL_BEFORE_REPORT"), pincersOnBody, scissorsOnBody).Hidden();
        OnTable().AcceptsItems("CMB_COT_STATE2", pincersOnBody, scissorsOnBody).Hidden();
        OnTable().AcceptsItems("CMB_COT_STATE3", ("INV_PINCERS", "PINCERS_NOT_DEEP_ENOUGH"), scissorsOnBody).Hidden();
        OnTable().AcceptsItems("CMB_COT_STATE4", ("INV_SCALPEL", "SCALPEL_DEEP_ENOUGH"), scissorsOnBody).Hidden();
    }

    /// <summary>Twice: the second copy covers Cooper while he stands behind the table.</summary>
    ObjectBuilder Lying(Cut look, string name, string beforePeople)
    {
        At(TableX, TableY + 1, look, beforePeople).Tone(0).Flat().OverPeople().Hidden();
        return At(TableX, TableY + 1, look, name).Tone(0).Flat();
    }

    ObjectBuilder BehindTable(string name, GraphComponent swap) => Area(name, TableX, TableY - 80, 600, 90, swap);

    /// <summary>He works from behind the table, facing the head.</summary>
    ObjectBuilder OnTable() =>
        Point(TableX, TableY)
            .Within($"{TableX - 240},{TableY - 230} {TableX + 240},{TableY - 230} {TableX + 240},{TableY - 90} {TableX - 240},{TableY - 90}")
            .UsedFrom(TableX + 90, TableY - 56);
}
