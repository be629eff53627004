namespace Lantern.Rooms;

/// <summary>A memory: the office at noon, between the tower of books that Anna has read and the door behind which she waits.</summary>
public sealed class ep8_m1Office : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 660, far: .68f, near: .9f, vanishing: 1000, tone: .08f);
        Glare = .2f;
        Backlight(1260, 300, 1200, .3f);
        var back = WallAlong("-20,660 1540,660", 1100, .4f, .56f, Cover.Panels, wainscot: 150);
        var side = WallAlong("1540,660 2000,880", 1100, .6f, .4f, Cover.Panels, wainscot: 150);
        Paving(Ground.Boards, "-20,660 1540,660 2000,880 2000,1080 -20,1080", .54f, .3f, turn: 30);
        var window = OpenSash(340, 660).Unlit();
        Murk(1000, 480, 1100, .6f);
        Ray("1150,70 1150,520 260,660 120,660 120,420", .6f, .4f);
        Shine(back, .84f, 190, window, reach: .55f, aside: -.6f, power: .9f);
        Hang(back, .84f, 190, window);
        Spawn<ep8_anna>(800, 780);

        var books = new Cut();
        foreach (var (x, piles) in new[] { (-110, 4), (0, 7), (110, 3) })
        {
            for (var (pile, up) = (0, 0f); pile < piles; pile++)
            {
                var some = Books(5, pile + x + 200);
                books.Put(some, x + pile * pile * .7f, up);
                up += some.Bounds().Bottom;
            }
        }
        At(320, 730, books.Sized(1.35f)).UsedFrom(580, 760).Hotspot("INT_MEMORY_BOOKS", new ep8_m1Office_books_inspect_Component { DELAY = .5f });
        Hang(780, 270, ManorStudy.Cuttings()).UsedFrom(630, 700).Hotspot("INT_MEMORY_CUTTINGS", new ep8_m1Office_wall_cuttings_inspect_Component());
        var desk = At(1030, 730, Desk(420));
        desk.On(-90, ManorStudy.Manuscript().Sized(1.3f)).UsedFrom(810, 750).Hotspot("INT_MEMORY_LETTER", new ep8_m1Office_written_letter_inspect_Component());

        // door and crow are on the right: he turns left from the one, and right to the other
        Paste(1300, 528, Crow(Bird.Stands), .02f, 1.7f).Flip();
        var notYet = new ep8_m1Office_door_Component
        {
            DOOR_CORRIDOR_SENTENCE = "MEMORY_OFFICE_DOOR",
            WAIT_DELAY = .4f,
            WAIT_DELAY2 = .3f,
        };
        Doorway<ep8_m1Corridor>(side, .4f, notYet).UsedFrom(1540, 750);

        Walk = "200,676 1520,676 1760,835 200,835";
        Runs(new ep8_room_m1Office_Component { SpawnPoints = Spawns, Fade_in_duration = 3 }, new ep8_m1Office_fadeout_event_Component());
        Remembered();
    }
}
