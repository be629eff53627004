namespace Lantern.Rooms;

/// <summary>The police morgue: the table under the lamp, the report at one end and the instruments at the other.</summary>
public sealed class ms1_startoptions : ExtraRoom
{
    const float TableX = 960;
    const float TableY = 760;

    static readonly (string, string) scissorsOnBody = ("INV_SCISSORS", "SCISSORS_WITH_BODY");
    static readonly (string, string) pincersOnBody = ("INV_PINCERS", "PINCERS_WITH_CLOSED");

    protected override bool HasInventory => true;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 330, 1200);
        Floor(Ground.Tiles);
        Wall(Cover.Tiles);
        Stand(600, Ms1Morgue.Drawers()).Hotspot("INT_DRAWERS");
        Hang(1190, 220, Grating(220).Put(Crow(), -50, 10, .6f).Put(Crow(), 50, 10, .6f)).UsedFrom(1290, 650).Hotspot("INT_WINDOW");
        Stand(1440, Sink()).Hotspot("INT_SINK");
        Hang(960, 0, BareLamp(240));

        Report(230, 730);
        Instruments(1730, 740);
        Body();
        Hang(960, 790, Ms1Items.CastList(), "SecretList").FixedToCamera().Hidden();

        Spawn<general_extras_season1>(520, 800);
        Runs(new ms1_room_minisode1_Component { Spawpoints = Spawns });
    }

    void Report(float x, float y)
    {
        var report = At(x, y, Desk(280)).On(50, Note().Sized(1.5f)).UsedFrom(x + 190, y);
        report.Hotspot("INT_REPORT", new ms1_minisode1_report_inspect_Component());
        report.Hotspot("INT_REPORT_2", new ms1_minisode1_report_2_react_Component()).Hidden();
    }

    void Instruments(float x, float y)
    {
        var shelf = At(x, y, Table(250, 190));
        shelf.On(-70, Ms1Items.Scalpel().Sized(.7f), "instrument1");
        shelf.On(0, Ms1Items.Pincers().Sized(.7f), "instrument2");
        shelf.On(70, Items.Scissors().Sized(.7f), "instrument3");
        Point(x, y + 10)
            .Within($"{x - 120},{y - 250} {x + 120},{y - 250} {x + 120},{y - 90} {x - 120},{y - 90}")
            .UsedFrom(x - 190, y)
            .Hotspot("INT_SHELF", new ms1_minisode1_shelf_react_Component())
            .Highlights(shelf);
    }

    /// <summary>One picture, one hot spot and one target for the instruments are on at a time.</summary>
    void Body()
    {
        At(TableX, TableY, Ms1Morgue.Slab());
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
        At(TableX, TableY + 1, look, beforePeople).Flat().OverPeople().Hidden();
        return At(TableX, TableY + 1, look, name).Flat();
    }

    ObjectBuilder BehindTable(string name, GraphComponent swap) => Area(name, TableX, TableY - 80, 600, 90, swap);

    /// <summary>He works from behind the table, facing the head.</summary>
    ObjectBuilder OnTable() =>
        Point(TableX, TableY)
            .Within($"{TableX - 240},{TableY - 230} {TableX + 240},{TableY - 230} {TableX + 240},{TableY - 90} {TableX - 240},{TableY - 90}")
            .UsedFrom(TableX + 90, TableY - 56);
}
