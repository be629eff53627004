/*
 * Builds the parlour piece by piece: walls, furniture, the father's bier, the mourners, and the
 * book that is fixed to the camera. Each mourner is placed twice at one spot, the second hidden
 * until a graph enables it by name, so the names here must match the strings in the graphs. The
 * room's graph gets the spawn points and the same list of lines as the father's inspection.
 */
namespace Lantern.Rooms;

/// <summary>The parlour as a boy of seven sees it: walls and grown-ups lean in overhead, and of his father there is a nose and two shoes.</summary>
public sealed class ms4_startoptions : ExtraRoom
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 740, far: 1.2f, near: 1.56f, tone: .05f);
        Backlight(960, 300, 1200, .1f);
        Walls();
        // A strip only 43 units deep; the spawn point and the points given to UsedFrom lie inside
        // it, between x 130 and 1690.
        Walk = "130,792 1690,792 1690,835 130,835";

        Towering(90, PanelDoor(170, 470), 1.3f).Tone(.6f).UsedFrom(170, 815).Hotspot("INT_DOOR");
        Towering(1620, Ms4Parlour.StoppedClock(), 1).UsedFrom(1620, 812).Hotspot("INT_CLOCK");
        Paste(870, 390, Ms4Parlour.CoveredMirror(), .06f, .86f).Within("710,70 1030,70 1060,250 690,250").UsedFrom(1120, 815).Hotspot("INT_MIRROR");

        // One list for both graphs, because one counter indexes it: 0 to 2 go to the family, 3 to
        // the notary, 4 and 5 to the boy.
        List<string> lines = ["BOOK_LINE_1", "BOOK_LINE_2", "BOOK_LINE_3", "BOOK_LINE_4", "BOOK_LINE_5", "BOOK_LINE_6"];
        Father(lines);
        Mourners();
        Hang(960, 800, Ms4Parlour.Book(), "gfx_book").FixedToCamera().Fades("BookAppearing", 2.5f, 0, 1).Hidden();

        Spawn<general_extras_season1>(1090, 822, Left);
        Runs(new ms4_room_minisode4_Component { SpawnPoints = Spawns, BOOK_LINES = lines });
    }

    /// <summary>The stripes of the paper run together, high above the picture.</summary>
    void Walls()
    {
        Mass(.66f, "-9,740 -9,-9 1929,-9 1929,740", low: .86f);
        // Starts well outside the picture because the stripes lean inward: the one at x = -250 has
        // its foot out of sight, but its top runs from about -32 to 4.
        for (var x = -360; x < 2300; x += 110)
            Shadow($"{x},740 {Above(x)},-9 {Above(x + 44)},-9 {x + 44},740", .13f);
        Mass(.5f, "-9,700 1929,700 1929,740 -9,740");
        Paving(Ground.Boards, "0,740 1920,740 1920,1080 0,1080", .76f, .56f, turn: 90);
        Gleam(1160, 260, 1300, 900, .85f, warm: true);
        Shadow($"-9,740 -9,-9 {Above(250)},-9 250,740", .6f);
        Murk(1100, 460, 1450, .74f);
        Mass(.03f, "-9,-9 1929,-9 1929,230 ~1700,100 ~1400,14 ~960,-8 ~520,14 ~220,100 -9,230");

        // Draws a foot x towards the middle by 18 percent: 960 stays, 250 becomes 377.8. Towering
        // leans by the same .18 over a height of 750, so door and clock follow the stripes.
        static float Above(float x) => 960 + (x - 960) * .82f;
    }

    /// <summary>Stands at the wall and leans with it.</summary>
    ObjectBuilder Towering(float x, Cut cut, float size) => Paste(x, 742, cut.Leaning((960 - x) * .18f / 750), .08f, size);

    void Father(List<string> lines)
    {
        var bier = At(1010, 764, Ms4Parlour.Bier()).Tone(.02f).Within("730,270 1320,270 1320,760 730,760").UsedFrom(940, 812);
        var face = Point(810, 764);
        bier.Hotspot("INT_ZAVAVIRS_FATHER", new ms4_minisode4_zavavirsFather_inspect_Component { LookAt = face, BOOK_LINES = lines });
        // Hidden until the first inspection has ended and enables it.
        bier.Hotspot("INT_ZAVAVIRS_FATHER2", new ms4_minisode4_zavavirsFather2_inspect_Component { LookAt = face }).Hidden();
    }

    void Mourners()
    {
        var lookingDown = Pose.Idle with { Lean = 9, Nod = 20, NearHand = new(40, -70) };
        var offering = Pose.Reach with { Lean = 14, Nod = 18, NearHand = new(104, -84), Holds = Ms4Parlour.ShutBook };
        var handsFolded = Pose.Idle with { Nod = 12, NearHand = new(44, -96), FarHand = new(40, -92) };
        // The same stance as offering but with nothing held, so the book leaves his hand when
        // BoyReads plays this move and brings up gfx_book.
        var notary = Ms4Cast.Notary("Notary2").Knowing(new Move("HandsOverBook", .5f, offering with { Holds = Held.None }));
        Person(350, 772, Ms4Cast.Aunt("Aunt"), pose: lookingDown).UsedFrom(540, 812).Talks("ACT_AUNT", "ms4_aunt");
        Person(350, 772, Ms4Cast.Aunt("Aunt2"), pose: handsFolded).UsedFrom(540, 812).Talks("ACT_AUNT2", "ms4_aunt2").Hidden();
        Person(660, 786, Ms4Cast.Cousin("Cousin")).UsedFrom(820, 812).Talks("ACT_COUSIN", "ms4_cousin");
        Person(660, 786, Ms4Cast.Cousin("Cousin2"), pose: handsFolded).UsedFrom(820, 812).Talks("ACT_COUSIN2", "ms4_cousin2").Hidden();
        Person(1450, 770, Ms4Cast.Debtor("Debtor"), Facing.Left, handsFolded).UsedFrom(1220, 812).Talks("ACT_DEBTOR", "ms4_debtor");
        Person(1450, 770, Ms4Cast.Debtor("Debtor2"), Facing.Left, lookingDown).UsedFrom(1220, 812).Talks("ACT_DEBTOR2", "ms4_debtor2").Hidden();

        // That he has turned round, and holds out the book, must be plain from anywhere.
        Person(1810, 786, Ms4Cast.Notary("Notary"), Facing.AwayRight, name: "notaryRight").UsedFrom(1620, 812).Talks("ACT_NOTARY", "ms4_notary");
        // The figure has a name besides ACT_NOTARY2 because TurnNotaryRound enables the two
        // separately.
        Person(1810, 786, notary, Facing.Left, offering, "notaryLeft").Hidden().UsedFrom(1600, 815).Talks("ACT_NOTARY2", "ms4_notary2");
    }
}
