namespace Lantern.Rooms;

/// <summary>The dark front room of the bookstore: a counter with the order book, and a stool behind the keyhole.</summary>
public sealed class ep3_bookstoreReception : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(900, 330, 1200, .8f);
        Floor();
        Wall(Cover.Paper, 150);
        Stand(1080, Stacks(700));

        Stand(260, PanelDoor(open: true)).LeadsTo<ep3_bookstoreEntrance>().StandsOpen();
        At(470, 660, Stool()).Hotspot("INT_RECEPTION_PERCH");
        var counter = At(1060, 700, Desk(420));
        counter.On(-90, Ep3Bookstore.OpenBook()).Hotspot("INT_OPEN_BOOK", new ep3_bookstoreReception_inspect_open_book_Component());
        counter.On(120, Items.Bell().Sized(.5f)).Hotspot("INT_RECEPTION_BELL");
        Stand(1680, Archway()).LeadsTo<ep3_bookstoreLectureRoom>().StandsOpen();

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_bookstoreReception_Component { Spawpoints = Spawns });
    }
}
