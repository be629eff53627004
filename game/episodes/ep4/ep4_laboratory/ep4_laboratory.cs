namespace Lantern.Rooms;

/// <summary>A laboratory in which a father tried everything, with a hidden door to the tower; on the way back, stage angels hang in it.</summary>
public sealed class ep4_laboratory : RoomScene
{
    const float DoorX = 1620;

    protected override void Build()
    {
        Paint(Moods.Baize);
        PictureGroup("background-lighted", () => Paint(Moods.Baize));
        PictureGroup("background-angels", Angels).Hidden();

        Doorway<ep4_firstFloorCorridorWest>(200);
        Hang(620, 330, Bottles(420)).Hotspot("INT_LABORATORY_BOTTLES");
        Stand(440, Cage()).Hotspot("INT_LABORATORY_CAGE");
        At(860, 680, Table(360)).On(40, Items.Page().Sized(.7f), "INT_NOTE_LABORATORY").Hotspot(new ep4_laboratory_note_inspect_Component());

        Stand(DoorX, Archway(), "secret-door");
        Spot("1530,220 1710,220 1710,615 1530,615").LeadsTo<ep4_tower>().Hidden();
        Stand(DoorX, Bookcase(), "secret-door-in").Hotspot(Look("SECRET_DOOR_DESC"));
        Hang(DoorX, 170, Ep4Upstairs.RingMark(), "secret-door-out").Hotspot(Look("RING_MARK_DESC"));

        Front(90, 1100, Globe(), "foreground_laboratory").Size(1.6f);
        At(1200, 810, Ep4Upstairs.Angel(), "angels-foreground").Flat().Hidden().Hotspot(Look("ANGELS_DESC"));
        // Not over a place of entry.
        Obstacle("NavObstacle_laboratory", "1140,790 1260,790 1260,840 1140,840").Hidden();
        Point(0, 0, "PlayerTintVaraza").With(new CharacterTint { CharacterName = "Varaza", Tint = new(1, .96f, .86f) });
        Point(0, 0, "PlayerTintVaraza2").With(new CharacterTint { CharacterName = "Varaza", Tint = new(.7f, .76f, 1) }).Hidden();

        Runs(new ep4_room_laboratory_Component { Spawpoints = Spawns });
    }

    static QEV_interactive_inspect_Component Look(string phrase) => new() { SENTENCE = phrase };

    void Paint(Mood mood)
    {
        Mood = mood;
        Backlight(900, 320, 1500, .85f);
        Floor(Ground.Slabs);
        Wall(Cover.Plain, 140);
    }

    void Angels()
    {
        Paint(Moods.Frost);
        Stand(DoorX, Archway());
        foreach (var x in new[] { 420, 960, 1340 })
            Hang(x, 420, Ep4Upstairs.Angel());
    }
}
