namespace Lantern.Rooms;

/// <summary>A bare cell under the convent roof: Ms Parnell sits black before a window that she has pasted over with tickets.</summary>
public sealed class ms3_startoptions : ExtraRoom
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        Depth(back: 620, far: .68f, near: .94f, vanishing: 700, tone: .08f);
        Backlight(480, 380, 1200, .04f);
        Cell();
        Walk = "250,630 1860,630 1840,690 1340,690 1340,812 1745,812 1740,835 150,835";

        Paste(480, 520, Ms3Cell.TicketWindow(), .05f)
            .Within("320,60 640,60 640,400 480,400 480,540 320,540")
            .UsedFrom(300, 680)
            .Hotspot("INT_WINDOW", Look("WINDOW_DESC"));
        Paste(900, 400, Ms3Cell.PalePatch(), .3f).UsedFrom(790, 650).Hotspot("INT_BILL", Look("BILL_DESC"));
        At(1010, 636, Ms3Cell.CashBox()).UsedFrom(900, 655).Hotspot("INT_CASHBOX", Look("CASHBOX_DESC"));
        MsParnell(570, 670);

        // The nun leaves by the open door and goes on behind the wall beside it. Until then the obstacles keep him from her and from the door.
        Stand(1560, Ms3Cell.Doorway());
        Stand(1560, PlankDoor(200, 470), "door").Hidden();
        var wall = new Cut().Box(0, 0, 300, 640);
        Paste(1640, 640, wall, .02f);
        Hang(1640, 640, wall, "foregroundDoor").TrueSize().Tone(.02f).OverPeople().Hidden();
        Person(1280, 660, Ms3Cast.nun, Facing.Left).Flat().UsedFrom(1150, 658).Talks("ACT_NUN", "ms3_nun");
        Obstacle("NavObstacle", "1230,625 1330,625 1330,680 1230,680");
        Obstacle("NavObstacle2", "1460,620 1900,620 1900,690 1460,690");

        // Nobody is spawned in the bed's area, and the nun's way does not cross it.
        At(1560, 800, IronBed().Muted()).UsedFrom(1240, 800).Hotspot("INT_BED", Look("BED_DESC"));
        At(1560, 800, IronBed().Muted(), "ms3_bed").Flat().OverPeople();
        Area("trigger_bed", 1580, 822, 600, 30, new ms3_minisode3_trigger_bed_Component());

        var card = Hang(960, 860, Ms3Cell.TarotCard(), "tarot_card").FixedToCamera().Hidden();
        card.State("Idle", .5f, [card.Cue.Seen(0)]);
        BlackSheet("ms3_blackscreen");
        Runs(
            new ms3_room_minisode3_Component
            {
                wp_nun1 = Point(1560, 636),
                wp_nun2 = Point(1780, 636),
                wp_zizevaruvDoor = Point(1500, 645),
                wp_msparnell = Point(764, 676),
                FText = ScreenText("FText", 960, 540),
                Fake_Spawnpoints = [Spawn<general_extras_season1>(1000, 820)],
                Spawpoints = [Spawn<general_extras_season1>(1110, 770, Left)],
            }
        );
    }

    /// <summary>One wall under the slope of the roof, and the window's light across it.</summary>
    void Cell()
    {
        Mass(.5f, "230,620 230,-9 800,-9 1640,230 1640,620", low: .68f, Cover.Plaster);
        Mass(.16f, "230,620 230,-9 130,-9 130,720", low: .34f);
        Paving(Ground.Boards, "230,620 1640,620 1960,760 1960,1080 -200,1080 130,720", .56f, .36f, turn: 90);
        Murk(600, 400, 1250, .86f);
        Ray("640,150 640,520 1640,620 1640,470", .4f, .2f, warm: true);
        Gleam(480, 340, 900, 900, .6f, warm: true);
        Ray("330,622 640,622 1240,900 420,900", .6f, .2f, warm: true);
        Ray("1490,622 1630,622 1900,880 1200,880", .5f, .25f);
        for (var rafter = 0; rafter < 5; rafter++)
            Paste(860 + rafter * 180, 46 + rafter * 51, new Cut().Shape("0,0 30,-9 150,300 96,300"), .07f);
        Mass(.04f, "740,-9 840,-9 1640,216 1640,250");
    }

    /// <summary>She faces the window, to the left; he speaks to her from the right, and the door is to the right of him.</summary>
    void MsParnell(float x, float y)
    {
        At(x, y - 1, Ms3Cell.Stool());
        var her = Person(x, y, Ms3Cast.parnell, Facing.Left, Ms3Cast.AtTheWindow);
        her.UsedFrom(x + 220, y).Talks("ACT_MSPARNELL", "ms3_parnell");
        Point(x, y, "msParnellLook").With(new PosesWhileOn { Who = her, Move = "LooksRound" }).Hidden();
        Point(x, y, "msParnellHand").With(new PosesWhileOn { Who = her, Move = "OffersCard" }).Hidden();
    }

    static ms3_minisode3_inspect_no_inventory_Component Look(string phrase) => new() { PHRASE = phrase };
}
