namespace Lantern.Rooms;

/// <summary>Three scraps of wall with the dark between them: a cage and its huge shadow, Anna's door, and the office; the gramophone has the limelight.</summary>
public sealed class ep8_corridor : Ep8HouseSet
{
    const int Foot = 700;

    protected override void Build()
    {
        Width = 2800;
        BlackStage(Ep8HouseMoods.Rust, Foot, .7f, .82f, light: 1640);
        Boards(.54f);
        Walls();
        Rigging();

        LitWay<ep8_hall>(170, Foot, Lancet(210, 600));
        LitWay<ep8_basement>(2630, Foot, DoorAjar());
        Doorway<ep8_bedroom>(1130, Locked("BEDROOM_DOOR_LOCKED")).UsedFrom(1020, 722).AcceptsItems("CMB_DOOR_CORRIDOR_BEDROOM");
        // in view from the gramophone, which opens it
        Doorway<ep8_office>(2220, Locked("OFFICE_DOOR_LOCKED"))
            .UsedFrom(2100, 722)
            .AcceptsItems("CMB_DOOR_CORRIDOR_OFFICE", ("INV_BEDROOMKEY", "OFFICE_DOOR_WITH_KEY"), ("INV_SLATEDISC", "DISC_WITH_OFFICE_DOOR"));
        Birdcage(520);
        GramophoneInTheLight(1680);

        Walk = "120,708 1570,708 1570,724 1790,724 1790,708 2690,708 2690,835 120,835";
        Runs(new ep8_room_corridor_Component { SpawnPoints = Spawns, anna_audio_source = Point(1100, 500).AudibleWithin(2600) });
    }

    void Walls()
    {
        Flat("330,700 330,90 620,60 860,130 860,700", .62f, .9f, Cover.Stripes);
        Shadow(660, 690, Ep8HouseProps.Birdcage(), 2.5f, 3, lean: .04f, depth: .45f);
        Flat("950,700 950,300 ~1010,190 1130,130 ~1250,190 1310,300 1310,700", .5f, .74f, Cover.Trellis);
        Paste(1130, 344, ManorUpstairs.Fanlight(190).Unlit(), .06f, .7f);
        Black(1130, 250, Lettering("Anna", 44, dark: true));
        Flat("2010,700 2010,150 2140,150 2140,100 2430,100 2430,700", .48f, .78f, Cover.Panels);
        Black(2220, 300, new Cut().Box(-150, -26, 300, 110).Put(Lettering("Door opens", 38), 0, 40).Put(Lettering("ON MUSIC", 44), 0, -8));
        Black(2630, 246, new Cut().Box(-94, -22, 188, 66).Put(Lettering("Cellar", 40), 0, -6));
        foreach (var x in new[] { 600, 1130, 2220 })
            Gleam(x, 740, 700, 170, .7f);
        Mass(.5f, "1660,-10 1720,-10 1960,700 1400,700", low: .84f);
        Paving(Ground.Boards, "1400,700 1960,700 ~1990,750 ~1680,800 ~1370,750", .88f, .66f);
    }

    void Rigging()
    {
        Dim(868, Foot, Ep8Rigging.Brace(380, 50));
        Dim(2438, Foot, Ep8Rigging.Brace(440, 70));
        Dim(1130, 150, Ep8Rigging.Flown(new Cut()));
        Dim(2280, 118, Ep8Rigging.Flown(new Cut(), 240));
        Dim(1380, 0, Ep8Rigging.Sandbag(260));
        Dim(2490, 0, Ep8Rigging.Sandbag(60));
        Black(300, 50, ManorUpstairs.Creeper(1500).Silhouette(), .7f);
        Footlights();
    }

    void Birdcage(float x)
    {
        Black(x, 280, Ep8Rigging.Flown(new Cut()));
        var take = new ep8_corridor_birdcage_react_Component { Root = FullImage(Ep8Finds.Root().Sized(5)) };
        Piece(x, 510, Ep8HouseProps.CagedRoot(), "GFX_BIRDCAGE", 1.3f).UsedFrom(x - 140, 722).Hotspot("INT_BIRDCAGE", take);
        Piece(x, 510, Ep8HouseProps.Birdcage(), "INT_BIRDCAGE2", 1.3f)
            .Loops("Idle", 1.4f, [.. new[] { 0, 9, 13, 9, 0, -9, -13, -9 }.Select(swing => Ep8HouseProps.Birdcage(swing))])
            .UsedFrom(x - 140, 722)
            .Hidden()
            .Hotspot("INT_BIRDCAGE2")
            .Refuses(("INV_GOLDENKEY", "KEY_WITH_CAGE"), ("INV_ROOT", "ROOT_WITH_CAGE"));
    }

    /// <summary>Silent, playing, and stopped for good.</summary>
    void GramophoneInTheLight(float x)
    {
        var gramophone = Paste(x, 716, Gramophone().Inked(), .04f, 1.05f).UsedFrom(x - 170, 740);
        gramophone.Hotspot("INT_GRAMOPHONE");
        gramophone.Hotspot("INT_GRAMOPHONE_2").Hidden();
        gramophone.AcceptsItems(
            "CMB_GRAMOPHONE",
            ("INV_JAW", "GRAMOPHONE_WITH_JAW"),
            ("INV_MUSICSHEET", "SHEET_WITH_GRAMOPHONE"),
            ("INV_BEDROOMKEY", "KEY_WITH_GRAMOPHONE")
        );
        Cut[] turning = [.. Enumerable.Range(0, 8).Select(step => Ep8HouseProps.DiscFromAside(step * 45))];
        var disc = Piece(x, 488, turning[0], "GFX_DISC").Hidden();
        Always(1.6f, disc.Cue.Looks(time => turning[GameManager.Instance.Flags.GetFlagBool("GRAMOPHONE_ENABLED") ? (int)(time * 5) % 8 : 0]));
        Piece(x - 10, 484, Feather().Tipped(-50).Inked(), "INT_GRAMOPHONE_3", 1.2f)
            .Within($"{x - 100},310 {x + 160},310 {x + 100},716 {x - 100},716")
            .UsedFrom(x - 170, 740)
            .Hidden()
            .Hotspot("INT_GRAMOPHONE_3")
            .TakesTurns();
        Point(x, 450).AudibleWithin().With(new QEV_vals_audiosource_Component());
    }
}
