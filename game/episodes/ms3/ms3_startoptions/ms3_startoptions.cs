namespace Lantern.Rooms;

/// <summary>A bare convent room, in which Ms Parnell keeps the window as a box office.</summary>
public sealed class ms3_startoptions : ExtraRoom
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        Backlight(480, 420, 1200);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster);
        Hang(250, 470, Ms3Cell.TicketWindow()).UsedFrom(250, 760).Hotspot("INT_WINDOW", Look("WINDOW_DESC"));
        Hang(840, 300, Ms3Cell.PalePatch()).Hotspot("INT_BILL", Look("BILL_DESC"));
        At(1040, 632, Nightstand()).On(0, Ms3Cell.CashBox()).UsedFrom(920, 650).Hotspot("INT_CASHBOX", Look("CASHBOX_DESC"));

        // She faces the window, to the left; he speaks to her from the right, and the door is to the right of him.
        At(490, 689, Ms3Cell.Chair()).Flip();
        Person(490, 690, Ms3Cast.parnell, Facing.Left, Pose.Seated).UsedFrom(700, 686).Talks("ACT_MSPARNELL", "ms3_parnell");
        At(490, 691, Ms3Cell.Seated(Pose.Seated with { Back = 1 }), "msParnellLook").Flip().Flat().Hidden();
        At(490, 692, Ms3Cell.Seated(Pose.Seated with { NearHand = new(116, -40), Holds = Held.Letter }), "msParnellHand").Flat().Hidden();

        // The nun leaves by the open door and goes on behind the wall beside it. Until then the obstacles keep him from her and from the door.
        Stand(1560, PlankDoor(open: true));
        Stand(1560, PlankDoor(), "door").Hidden();
        var wall = new Cut().Box(0, 0, 300, 640);
        Paste(1640, 640, wall, .02f);
        Hang(1640, 640, wall, "foregroundDoor").Size(1 / Picture.SizeAt(Picture.WallFoot)).Tone(.02f).OverPeople().Hidden();
        Person(1280, 660, Ms3Cast.nun, Facing.Left).Flat().UsedFrom(1150, 658).Talks("ACT_NUN", "ms3_nun");
        Obstacle("NavObstacle", "1230,625 1330,625 1330,680 1230,680");
        Obstacle("NavObstacle2", "1460,620 1900,620 1900,690 1460,690");

        // Nobody is spawned in the bed's area, and the nun's way does not cross it.
        At(1560, 800, IronBed()).UsedFrom(1240, 800).Hotspot("INT_BED", Look("BED_DESC"));
        At(1560, 800, IronBed(), "ms3_bed").Flat().OverPeople();
        Area("trigger_bed", 1580, 822, 600, 30, new ms3_minisode3_trigger_bed_Component());

        Hang(960, 860, Ms3Cell.TarotCard(), "tarot_card").FixedToCamera().Hidden();
        BlackSheet("ms3_blackscreen");
        Runs(
            new ms3_room_minisode3_Component
            {
                wp_nun1 = Point(1560, 636),
                wp_nun2 = Point(1780, 636),
                wp_zizevaruvDoor = Point(1500, 645),
                wp_msparnell = Point(670, 700),
                FText = ScreenText("FText", 960, 540),
                Fake_Spawnpoints = [Spawn<general_extras_season1>(1000, 820)],
                Spawpoints = [Spawn<general_extras_season1>(1080, 730, Left)],
            }
        );
    }

    static ms3_minisode3_inspect_no_inventory_Component Look(string phrase) => new() { PHRASE = phrase };
}
