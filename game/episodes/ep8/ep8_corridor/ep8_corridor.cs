namespace Lantern.Rooms;

/// <summary>The long corridor of the house: Anna's door, the office, the way down, a gramophone and a birdcage.</summary>
public sealed class ep8_corridor : RoomScene
{
    protected override void Build()
    {
        Width = 2800;
        Mood = Moods.Claret;
        Backlight(1400, 320, 1400, .8f);
        Floor();
        Wall(Cover.Paper, 150);

        Stand(200, Archway()).LeadsTo<ep8_hall>().StandsOpen();
        Stand(2580, OpenArch().Put(CellarSteps(4), size: .5f)).LeadsTo<ep8_basement>().StandsOpen();
        Doorway<ep8_bedroom>(1100, Locked("BEDROOM_DOOR_LOCKED")).AcceptsItems("CMB_DOOR_CORRIDOR_BEDROOM");

        // in view from the gramophone, which opens it
        Doorway<ep8_office>(2120, Locked("OFFICE_DOOR_LOCKED")).AcceptsItems("CMB_DOOR_CORRIDOR_OFFICE", ("INV_BEDROOMKEY", "OFFICE_DOOR_WITH_KEY"));

        Birdcage(620);
        GramophoneOnTable(1640);

        Runs(new ep8_room_corridor_Component { SpawnPoints = Spawns, anna_audio_source = Point(1100, 500).AudibleWithin(2600) });
    }

    void Birdcage(float x)
    {
        Stand(x, Pedestal(90, 200));
        var take = new ep8_corridor_birdcage_react_Component { Root = FullImage(Ep8Finds.Root().Sized(5)) };
        Hang(x, 468, Cage().Put(Ep8Finds.Root(), 0, 14, .8f), "GFX_BIRDCAGE").Hotspot("INT_BIRDCAGE", take);
        Hang(x, 468, Cage(), "INT_BIRDCAGE2").Hidden().Hotspot("INT_BIRDCAGE2");
    }

    /// <summary>Silent, playing, and stopped for good.</summary>
    void GramophoneOnTable(float x)
    {
        Stand(x, Table(220));
        var gramophone = Hang(x, 505, Gramophone()).UsedFrom(x - 120, 650);
        gramophone.Hotspot("INT_GRAMOPHONE");
        gramophone.Hotspot("INT_GRAMOPHONE_2").Hidden();
        gramophone.Hotspot("INT_GRAMOPHONE_3").Hidden();
        gramophone.AcceptsItems("CMB_GRAMOPHONE", ("INV_JAW", "GRAMOPHONE_WITH_JAW"));
        Hang(x, 505, Gramophone(disc: true), "GFX_DISC").Hidden();
        Point(x, 450).AudibleWithin().With(new QEV_vals_audiosource_Component());
    }
}
