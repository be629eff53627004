namespace Lantern.Rooms;

/// <summary>The landing, under the gable: the back of the house's great clock is its window, and the chest of properties stands in its light.</summary>
public sealed class ep4_firstFloorCorridorEast : RoomScene
{
    protected override void Build()
    {
        Mood = Ep4IndoorMoods.Opal;
        Depth(back: 690, far: .66f, near: .8f, vanishing: 940, tone: .08f);
        Backlight(940, 340, 1200, .05f);
        Mass(.2f, "-9,690 -9,300 560,-9 1320,-9 1929,300 1929,690", low: .42f, Cover.Planks);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", .46f, .28f);
        Gleam(940, 380, 1500, 1200, .3f);
        Paste(940, 360, new Cut().Oval(0, 0, 335), .86f);
        Gleam(860, 300, 640, 640, .9f);
        Ray("720,690 1160,690 ~1420,790 ~1300,900 ~580,900 ~460,790", .7f, .25f);
        Shadow(940, 800, Ep4Landing.GableClock(335), 1.4f, -.3f, depth: .5f);
        Paste(0, 690, Rafters(), .04f);
        Paste(470, 690, new Cut().Accent.Line(4, "0,0 0,440 ~-200,424 -480,440"), .05f);
        Paste(940, 360, Ep4Landing.GableClock(335), .1f);
        Hang(940, 360, Wheel(26, 4))
            .Tone(.06f)
            .Within("700,120 1180,120 1250,400 630,400")
            .UsedFrom(720, 720)
            .Hotspot("INT_CLOCK_WINDOW")
            .Refuses(("INV_CLOCKWISE", "HAND_ON_CLOCK"));

        Ray("304,712 536,712 610,200 230,200", .7f, 0, warm: true);
        Gleam(420, 700, 460, 130, .9f, warm: true);
        Hang(420, 716, Ep4Landing.StairHead()).UsedFrom(570, 750).LeadsTo<ep4_hall>().StandsOpen();
        Ray("70,690 200,690 280,850 20,850", .3f, 0, warm: true);
        LitWay<ep4_firstFloorCorridorWest>(135, 690, Curtained(230, 480));
        Chest();
        Ray("1290,690 1440,690 1440,330 1290,420", .75f, .3f);
        Stand(1370, Ep4Landing.HeightMarks()).UsedFrom(1290, 716).Hotspot("INT_HEIGHT_MARKS");
        Gleam(1540, 560, 420, 560, .45f);
        Doorway<ep4_office>(1540);
        PictureGroup("background-white-light", BulbBehindTheDoor, new(1560, 250, 1920, 870)).SharesSavedState();
        ServiceDoor<ep4_darkRoom>(1770);

        Walk = "70,702 280,702 300,746 540,746 570,702 1860,702 1860,835 70,835";
        Runs(new ep4_room_firstFloorCorridorEast_Component { Spawpoints = Spawns });
    }

    static Cut Rafters() =>
        new Cut()
            .Line(44, "-20,400 600,730")
            .Line(44, "1940,400 1280,730")
            .Line(22, "330,580 330,720")
            .Line(22, "1570,580 1570,720")
            .Line(22, "100,470 100,720")
            .Line(22, "1810,470 1810,720");

    /// <summary>As long as it hangs in the dark room.</summary>
    void BulbBehindTheDoor()
    {
        Mood = Ep4UpstairsMoods.WhiteBulb;
        Gleam(1770, 560, 420, 620, .9f);
        Ray("1705,690 1835,690 1920,850 1660,850", .5f, 0);
    }

    void Chest()
    {
        var chest = At(1010, 724, Ep4Landing.Chest());
        chest.On(0, Ep4Landing.Lid(0), "wardrobe_closed");
        chest.On(0, Ep4Landing.Lid(24), "wardrobe_ajar").Hidden().NotSaved();
        chest.On(0, Ep4Landing.OpenLid(), "wardrobe_open").Hidden();

        // he stands to its left, and reaches in to the right; so does his double
        ObjectBuilder Lid() => Spot("920,580 1100,580 1100,724 920,724").UsedFrom(870, 744);
        Lid().Hotspot("INT_CHEST_1", new ep4_firstFloorCorridorEast_chest_1_react_Component()).Highlights(chest);
        Lid().Hotspot("INT_CHEST_2", new ep4_firstFloorCorridorEast_chest_2_react_Component()).Highlights(chest).Hidden();
        Lid().Hotspot("INT_CHEST_3", new ep4_firstFloorCorridorEast_chest_3_inspect_Component()).Highlights(chest).Hidden().TakesTurns();
        Point(870, 744, "RP_CHEST_1");
        Double(870, 744, Ep4Cast.varaza, "fakeVaraza-chest", Facing.Right, Ep4Moves.HeavesLid);
    }
}
