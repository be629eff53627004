/*
 * Draws one room in two states, bare and in leaf, and registers both at once with the second state
 * hidden. The window, the tree and the front chair each have a twin for the later state, and the
 * room's graph swaps them by name. Bare and InLeaf share BackWall and the view through Square, so
 * the two pictures keep the same walls and window opening. Build ends by giving the graph its
 * spawn points and two way-points.
 */
namespace Lantern.Rooms;

/// <summary>A dead tree with the figure of a woman leans to a great round window; later she stands in leaf, through glass and roof.</summary>
public sealed class ep3_bookstoreTreeRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: 690, far: .68f, near: .82f, vanishing: 900, tone: .1f);
        Backlight(800, 300, 1200, .2f);
        PictureGroup("background", Bare);
        // The name must match the string in the room's graph, which shows this group and hides
        // "background" when the tree has grown.
        PictureGroup("background-liveTree", InLeaf).Hidden();
        Front(1950, 10, new Cut().Put(Bough(400, 5, leaves: true), turn: 190), "foreground-liveTree").Hidden();
        Front(70, 1000, Chair(), "foreground-chair").Size(1.3f);
        Front(160, 960, Chair().Tipped(-80), "foreground-chair-liveTree").Size(1.3f).Hidden();
        Walk = "160,704 840,704 900,734 1380,734 1440,704 1820,704 1820,835 160,835";

        Stand(270, DoorAjar()).LeadsTo<ep3_bookstoreLectureRoom>().StandsOpen();
        LitWay<ep3_stairwell>(1720, 692, Lancet(220, 560));

        // the window lies up and left of the second way-point; in the dark the outlines have to end near the floor
        var window = Spot("540,160 800,60 800,620 540,520").UsedFrom(760, 730);
        // Two hotspots share one outline, and the hidden one takes over when the graph swaps them,
        // so the outline and the place to stand are set once.
        window.Hotspot("INT_WINDOW", Says("TREE_WINDOW_DESC"));
        window.Hotspot("INT_WINDOW_AFTER", Says("TREE_WINDOW_AFTER_DESC")).Hidden();
        var tree = Spot("880,200 1040,200 1240,690 980,690").UsedFrom(880, 760);
        tree.Hotspot("INT_TREE");
        tree.Hotspot("INT_TREE_AFTER").Hidden();
        tree.AcceptsItems("CMB_TREE_TRUNK", ("INV_VIOLIN", "VIOLIN_WITH_TREE"));

        // its nail lies low, for the same reason
        Hang(1116, 500, new Cut().Put(Items.Page(), 0, 570, 2, -14), "INT_SOUNDMAP_PAGE").UsedFrom(1260, 750).Hotspot();
        At(1470, 780, Ep3Bookstore.OpenBook()).Flat().Hotspot("INT_GARDENING_BOOK", new ep3_bookstoreTreeRoom_open_book_react_Component());

        LitBy(Ep3Cast.varazaLamp);
        Runs(
            new ep3_room_bookstoreTreeRoom_Component
            {
                Spawpoints = Spawns,
                wp_tree_1 = Point(1320, 780),
                wp_tree_2 = Point(820, 750),
            }
        );
    }

    void Bare()
    {
        Outside(Moods.Moonlight, Square);
        BackWall(.4f, .66f);
        Paste(850, 340, Ep3Singer.WheelWindow(310), .1f);
        Ray("600,690 1100,690 1500,960 420,960", .7f, .1f);
        Paste(1110, 712, Ep3Singer.Dead(), .03f, .86f);
        // The remainders strew nine pages without chance: page 5 lies at 865 - 500 = 365, and page
        // 6 wraps round to 138 - 500 = -362.
        Paste(1100, 760, new Cut().Repeat(9, (cut, i) => cut.Put(Items.Page(), i * 173 % 900 - 500, i * 37 % 60, .5f, 70 + i * 9)).Muted(), .4f);
    }

    void InLeaf()
    {
        Mood = Ep3CellarMoods.Spring;
        Outside(Moods.Night, Square);
        BackWall(.3f, .76f);
        Paste(850, 340, Ep3Singer.WheelWindow(310, broken: true), .1f);
        Outside(Moods.Night, () => Mass(.7f, "1060,-9 1600,-9 1560,60 1490,50 1450,130 1360,100 1300,150 1220,90 1140,100", low: .9f));
        Ray("1160,100 1500,60 ~1500,760 ~1150,830 860,760", .6f, .7f, warm: true);
        Paste(1110, 712, Ep3Singer.Alive(), .05f, .86f);
        Paste(1100, 20, Ep3Singer.Foliage(1200, 220, 380, 1), .1f);
        Paste(540, 330, Ep3Singer.Foliage(240, 200, 60, 2), .1f);
        Paste(1060, 750, Ep3Singer.Foliage(900, 80, 30, 3), .1f, .7f);
    }

    /// <summary>What the window looks on.</summary>
    void Square()
    {
        Heavens(850, 560, .78f, 1, stars: 200);
        // x is both the place of the house and the third argument of House, so moving one changes
        // both.
        foreach (var (x, h) in new[] { (570, 560), (680, 420), (790, 330), (900, 380), (1010, 480), (1120, 600) })
            Paste(x, 590, House(300, h, x).Muted(), .72f, .36f);
        Paving(Ground.Cobbles, "500,586 1200,586 1200,690 500,690", .86f, .76f);
    }

    void BackWall(float tone, float floor)
    {
        // The eight points ring 850,340 at a distance of 310, as 850,30 and 1160,340 show. Both
        // wheel windows are pasted at that centre with 310 as their size, so move or resize them
        // together with this opening.
        Frame(tone, 690, "~850,30 ~1069,121 ~1160,340 ~1069,559 ~850,650 ~631,559 ~540,340 ~631,121");
        Mass(tone, "-9,-9 440,-9 440,690 -9,690", low: tone + .2f);
        Mass(tone, "1290,-9 1929,-9 1929,690 1290,690", low: tone + .24f);
        Paste(210, 250, Stacks(640, 4, 5).Muted(), .1f, .7f);
        Paste(1440, 690, Stacks(420, 9, 6).Muted(), .16f, .7f);
        Paste(1780, 228, Stacks(540, 3, 8).Muted(), .1f, .7f);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", floor, .3f);
    }

    static QEV_interactive_inspect_Component Says(string phrase) => new() { SENTENCE = phrase };
}
