namespace Lantern.Rooms;

/// <summary>The dark reading room of the bookstore: a shelf at the left, empty chairs, and a bookseller who is just closing.</summary>
public sealed class ep3_bookstoreLectureRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(1200, 330, 1300, .8f);
        Floor();
        Wall(Cover.Paper, 150);

        Stand(800, Archway()).LeadsTo<ep3_bookstoreReception>().StandsOpen();
        Stand(1100, new Cut().Put(Chair(), -70).Put(Chair(), 70)).Hotspot("INT_LECTURE_CHAIRS");
        Person(1460, 680, Ep3Cast.bookseller, Facing.Left).Talks("ACT_BOOKSELLER", "ep3_bookseller");
        ServiceDoor<ep3_bookstoreTreeRoom>(1740);

        // the shelf is looked at from outside the area; the books are read from within it, and hang low enough for his lamp
        Stand(300, Bookcase(480)).Hotspot("INT_BOOK_SHELF").WithoutWalking().NotSaved();
        Area("trigger_left_side", 260, 520, new ep3_bookstoreLectureRoom_trigger_left_side_Component()).TriggeredOnlyBy("Player");
        for (var number = 1; number <= 5; number++)
            SecretBook(number, 40 + number * 86, number % 2 == 0 ? 500 : 420);

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_bookstoreLectureRoom_Component { Spawpoints = Spawns });
    }

    void SecretBook(int number, float x, float y)
    {
        var read = new ep3_bookstoreLectureRoom_book_secret_Component
        {
            SENTENCE = $"SECRET_BOOK_{number}_DESC",
            FLAG = $"SECRET_BOOK_{number}",
            DoLookAt = true,
        };
        Hang(x, y, Ep3Bookstore.Spine()).UsedFrom(x + (number < 4 ? 90 : -90), 650).Hotspot($"INT_BOOK_SECRET_{number}", read).Hidden().NotSaved();
    }
}
