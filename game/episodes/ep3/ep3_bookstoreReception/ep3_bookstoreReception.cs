/*
 * Builds the reception as one picture, from the back wall forward to the ways out and the things
 * he can use. Build first lays the scenery and the walkable floor, then adds the door, the perch,
 * its shadow and the counter with its book and bell. The lamp and the room's graph come last, and
 * the graph is handed the spawn points from here.
 */
namespace Lantern.Rooms;

/// <summary>A cave of piled books. The stool behind the door is empty, but its huge shadow still has a bird on it.</summary>
public sealed class ep3_bookstoreReception : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 680, far: .76f, near: .92f, tone: .1f);
        Backlight(500, 500, 1300, .2f);
        Mass(.7f, "-9,-9 1929,-9 1929,680 -9,680", low: .86f, Cover.Stripes);
        Paving(Ground.Boards, "0,680 1920,680 1920,1080 0,1080", .7f, .34f, turn: 30);
        Shadow("-9,-9 620,-9 360,470 360,680 -9,680", .75f);
        Ray("340,490 340,510 1400,680 1400,-200", .5f, .3f, warm: true);
        Shadow(790, 680, Ep3Bookstore.Perch().Put(Crow(), 0, 218, 2.3f, flip: true), 2.2f, 1.86f, lean: .1f, depth: .9f);
        Shadow("500,740 560,740 900,680 680,680", .5f);
        // Each x also goes into Pile as its second argument, beside the number of books and the
        // lean, so moving a pile changes that argument too.
        foreach (var (x, books, lean) in new[] { (1110, 19, 30), (1220, 30, -40), (1330, 24, 30) })
            Paste(x, 684, Ep3Bookstore.Pile(books, x, lean).Muted(), .52f, .7f);
        Murk(800, 420, 1400, .6f);
        Paste(1440, 690, Ep3Bookstore.Pile(30, 2, -260), .1f, .9f);
        Paste(30, 700, Ep3Bookstore.Pile(26, 7, 300), .05f, 1.1f);
        Paste(1900, 700, Ep3Bookstore.Pile(26, 9, -120), .05f, 1.1f);
        // The points he uses things from lie within this floor, such as 620,750 for the perch, so
        // narrowing it can cut them off.
        Walk = "150,694 1800,694 1800,835 150,835";

        Ray("190,680 330,680 560,900 200,900", .4f, 0);
        Stand(250, Ep3Bookstore.ShopDoor(open: true)).UsedFrom(270, 704).LeadsTo<ep3_bookstoreEntrance>().StandsOpen();
        At(500, 730, Ep3Bookstore.Perch()).UsedFrom(620, 750).Hotspot("INT_RECEPTION_PERCH");
        Spot("680,50 1000,50 1000,300 900,480 700,480").UsedFrom(640, 730).Hotspot("INT_RECEPTION_SHADOW");
        var counter = At(1220, 740, Ep3Bookstore.ShopCounter());
        counter
            .On(-100, Ep3Bookstore.OpenBook().Sized(1.2f))
            .UsedFrom(960, 760)
            .Hotspot("INT_OPEN_BOOK", new ep3_bookstoreReception_inspect_open_book_Component());
        counter.On(110, Ep3Bookstore.MuffledBell()).UsedFrom(1480, 770).Hotspot("INT_RECEPTION_BELL");
        LitWay<ep3_bookstoreLectureRoom>(1680, 690, Ep3Bookstore.BookArch());

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_bookstoreReception_Component { Spawpoints = Spawns });
    }
}
