namespace Lantern.Rooms;

/// <summary>The aunt's parlour, with the father on his bier and the mourners standing round it.</summary>
public sealed class ms4_startoptions : ExtraRoom
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(900, 380, 1100);
        Floor();
        Wall(Cover.Stripes, 150);
        Stand(150, PanelDoor()).UsedFrom(170, 660).Hotspot("INT_DOOR");
        Hang(900, 300, Covered(240, 200)).UsedFrom(900, 780).Hotspot("INT_MIRROR");
        Stand(1530, Clock()).UsedFrom(1540, 660).Hotspot("INT_CLOCK");

        List<string> lines = ["BOOK_LINE_1", "BOOK_LINE_2", "BOOK_LINE_3", "BOOK_LINE_4", "BOOK_LINE_5", "BOOK_LINE_6"];
        Father(lines);
        Mourners();
        Hang(960, 800, Ms4Parlour.Book(), "gfx_book").FixedToCamera().Fades("BookAppearing", 2.5f, 0, 1).Hidden();

        Spawn<general_extras_season1>(1060, 810, Left);
        Runs(new ms4_room_minisode4_Component { SpawnPoints = Spawns, BOOK_LINES = lines });
    }

    void Father(List<string> lines)
    {
        var bier = At(900, 690, Ms4Parlour.Bier()).UsedFrom(820, 735);
        var face = Point(750, 690);
        bier.Hotspot("INT_ZAVAVIRS_FATHER", new ms4_minisode4_zavavirsFather_inspect_Component { LookAt = face, BOOK_LINES = lines });
        bier.Hotspot("INT_ZAVAVIRS_FATHER2", new ms4_minisode4_zavavirsFather2_inspect_Component { LookAt = face }).Hidden();
    }

    void Mourners()
    {
        var handsFolded = Pose.Idle with { Nod = 12, NearHand = new(44, -96), FarHand = new(40, -92) };
        Person(320, 700, Ms4Cast.Aunt("Aunt")).Talks("ACT_AUNT", "ms4_aunt");
        Person(320, 700, Ms4Cast.Aunt("Aunt2"), pose: handsFolded).Talks("ACT_AUNT2", "ms4_aunt2").Hidden();
        Person(600, 800, Ms4Cast.Cousin("Cousin")).Talks("ACT_COUSIN", "ms4_cousin");
        Person(600, 800, Ms4Cast.Cousin("Cousin2"), pose: handsFolded).Talks("ACT_COUSIN2", "ms4_cousin2").Hidden();
        Person(1330, 720, Ms4Cast.Debtor("Debtor"), Facing.Left, handsFolded).Talks("ACT_DEBTOR", "ms4_debtor");
        Person(1330, 720, Ms4Cast.Debtor("Debtor2"), Facing.Left).Talks("ACT_DEBTOR2", "ms4_debtor2").Hidden();

        // That he has turned round, and holds out the book, must be plain from anywhere.
        Person(1760, 760, Ms4Cast.Notary("Notary"), Facing.AwayRight, name: "notaryRight").UsedFrom(1600, 756).Talks("ACT_NOTARY", "ms4_notary");
        Person(1760, 760, Ms4Cast.Notary("Notary2"), Facing.Left, Pose.Reach, "notaryLeft").Hidden().UsedFrom(1580, 756).Talks("ACT_NOTARY2", "ms4_notary2");
    }
}
