/*
 * Builds the office with three things to read: the books, the cuttings and the letter on the desk.
 * Each hotspot has its own reading graph, which sets a flag and then sends an event to the whole
 * room. The fadeout graph, run here beside the room graph, hears that event and ends the memory
 * once the three flags are set. Until then the door on the right is answered by its own
 * turning-away graph.
 */
namespace Lantern.Rooms;

/// <summary>A memory: the books that Anna has read lean black against a great noon window, and she waits with the tray behind the glass of the door.</summary>
public sealed class ep8_m1Office : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep8Remembered.Sepia;
        Depth(back: 660, far: .68f, near: .9f, vanishing: 1000, tone: .08f);
        Glare = .2f;
        Backlight(800, 400, 1200, .2f);
        Mass(.04f, "-20,-9 1940,-9 1940,660 -20,660", low: .2f, Cover.Panels);
        Paving(Ground.Boards, "-20,660 1940,660 1940,1080 -20,1080", .3f, .06f);
        Gleam(1400, 560, 900, 800, .55f, warm: true);
        Gleam(730, 640, 1300, 300, .7f, warm: true);
        Mass(.84f, "270,600 270,480 ~400,170 ~730,44 ~1060,170 1190,480 1190,600", low: 1);
        Billows(.72f, "304,576 304,516 ~420,470 ~600,540 ~900,530 ~1080,460 1156,490 1156,576", low: .86f, puff: 24);
        Paste(730, 600, Ep8Remembered.GreatWindow(), .14f);
        Ray("270,660 1190,660 1600,900 60,900", .85f, .2f);
        // The shadows use the same drawings as the books and the desk, at nearly the same places,
        // so moving either piece means moving its shadow too.
        Shadow(450, 730, Ep8Remembered.BookTowers(), 1.1f, -.4f, lean: -.2f, depth: .8f);
        Shadow(880, 730, Desk(420), 1, -.8f, depth: .8f);
        Spawn<ep8_anna>(660, 790);

        At(450, 730, Ep8Remembered.BookTowers()).UsedFrom(660, 760).Hotspot("INT_MEMORY_BOOKS", new ep8_m1Office_books_inspect_Component { DELAY = .5f });
        Hang(1370, 270, ManorStudy.Cuttings().Sized(.9f))
            .UsedFrom(1130, 700)
            .Hotspot("INT_MEMORY_CUTTINGS", new ep8_m1Office_wall_cuttings_inspect_Component());
        var desk = At(900, 730, Desk(420));
        // The letter stands on the desk but is a hotspot of its own, used from a place on the
        // floor to the left of it.
        desk.On(-90, ManorStudy.Manuscript().Sized(1.3f)).UsedFrom(690, 750).Hotspot("INT_MEMORY_LETTER", new ep8_m1Office_written_letter_inspect_Component());

        // door and crow are on the right: he turns left from the one, and right to the other
        Paste(1110, 596, Crow(Bird.Stands), .02f, 2.2f)
            .Flip()
            .Called("GFX_MEMORY_CROW")
            .NotSaved()
            .State("Calls", 2.6f, Crow(Bird.Calls), Crow(Bird.Stands), Crow(Bird.Calls), Crow(Bird.LooksBack))
            .UsedFrom(1190, 700)
            .Hotspot("INT_MEMORY_CROW");
        // Handed to the door as the answer while it is locked; the texts and waits are settings
        // for the shared door graph.
        var notYet = new ep8_m1Office_door_Component
        {
            DOOR_CORRIDOR_SENTENCE = "MEMORY_OFFICE_DOOR",
            WAIT_DELAY = .4f,
            WAIT_DELAY2 = .3f,
        };
        Stand(1660, Ep8Remembered.GlassDoor()).UsedFrom(1520, 700).LeadsTo<ep8_m1Corridor>(PanelDoor(260, 620, open: true), notYet);

        // The same spot from which the door is used. The ending finds it by name and walks him
        // there, so the two should move together.
        Point(1520, 700, "wp_memory_door");

        // The places from which things are used lie inside this outline, for instance 1130,700 and
        // 1520,700; one outside it might not be reached.
        Walk = "200,676 1720,676 1760,835 200,835";
        // The fade in takes 3 here instead of the graph's default of 5.
        Runs(new ep8_room_m1Office_Component { SpawnPoints = Spawns, Fade_in_duration = 3 }, new ep8_m1Office_fadeout_event_Component());
    }
}
