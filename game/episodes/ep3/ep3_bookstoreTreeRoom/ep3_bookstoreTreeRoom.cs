namespace Lantern.Rooms;

/// <summary>The back room of the bookstore, round a tree that was a singer: bare and dark, then in leaf and through the window.</summary>
public sealed class ep3_bookstoreTreeRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(800, 300, 1200, .8f);
        Floor();
        Wall(Cover.Plaster);
        PictureGroup("background", () => Dress(SashWindow(220, 340), Tree(620, 4)));
        PictureGroup("background-liveTree", () => Dress(OpenSash(220, 340), Bole(150, 900, leaves: true))).Hidden();
        Front(1500, 60, Bough(600, leaves: true), "foreground-liveTree").Hidden();
        Front(160, 1090, Chair(), "foreground-chair").Size(1.5f);
        Front(200, 1090, Chair().Tipped(80), "foreground-chair-liveTree").Size(1.5f).Hidden();

        ServiceDoor<ep3_bookstoreLectureRoom>(220);
        Stand(1700, OpenArch()).LeadsTo<ep3_stairwell>().StandsOpen();

        // the window lies up and left of the second way-point; in the dark the outlines have to end near the floor
        var window = Spot("520,220 740,220 740,520 520,520");
        window.Hotspot("INT_WINDOW", Says("TREE_WINDOW_DESC"));
        window.Hotspot("INT_WINDOW_AFTER", Says("TREE_WINDOW_AFTER_DESC")).Hidden();
        var tree = Spot("940,300 1100,300 1100,615 940,615");
        tree.Hotspot("INT_TREE");
        tree.Hotspot("INT_TREE_AFTER").Hidden();
        tree.AcceptsItems("CMB_TREE_TRUNK", ("INV_VIOLIN", "VIOLIN_WITH_TREE"));
        Hang(1190, 300, Items.Page().Sized(1.3f), "INT_SOUNDMAP_PAGE").UsedFrom(1190, 640).Hotspot();
        At(1360, 750, Ep3Bookstore.OpenBook()).Flat().Hotspot("INT_GARDENING_BOOK", new ep3_bookstoreTreeRoom_open_book_react_Component());

        LitBy(Ep3Cast.varazaLamp);
        Runs(
            new ep3_room_bookstoreTreeRoom_Component
            {
                Spawpoints = Spawns,
                wp_tree_1 = Point(1180, 740),
                wp_tree_2 = Point(800, 680),
            }
        );
    }

    void Dress(Cut window, Cut tree)
    {
        Hang(630, 520, window);
        Stand(1020, tree);
    }

    static QEV_interactive_inspect_Component Says(string phrase) => new() { SENTENCE = phrase };
}
