namespace Lantern.Rooms;

/// <summary>A night street between the mausoleum's broken wall and a gate to the town, with the locked door of a bookstore.</summary>
public sealed class ep3_bookstoreEntrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(960, 300, 1200, .85f);
        Floor(Ground.Cobbles);
        PictureGroup("gfx_backgroundBookstoreEntrance", () => Stand(1020, HouseWall(1000, 760)).Tone(.3f));
        Front(1860, 1110, Bush(480), "darkness_backgroundBookstoreEntrance").Size(1.8f);

        Stand(190, OpenArch()).LeadsTo<ep3_mausoleum>().StandsOpen();
        Hang(1220, 500, SashWindow(200, 300)).UsedFrom(1100, 650).Hotspot("INT_BOOKSTORE_WINDOW");
        Stand(1720, GateWings()).LeadsTo<ep3_sewerEntrance>(GateWings(open: true), new ThroughTheTownGate_Component());
        Obstacle("NavObstacle", "1840,620 1900,620 1900,670 1840,670").NotSaved();

        ShopDoor();
        Keyhole();
        Runs(new ep3_room_bookstoreEntrance_Component { Spawpoints = Spawns });
    }

    void ShopDoor()
    {
        var door = Stand(920, PanelDoor());
        door.LeadsTo<ep3_bookstoreReception>(PanelDoor(open: true), new ep3_bookstoreEntrance_door_locked_Component()).AudibleWithin();
        door.Hotspot("INT_DOOR_PEEK", new ep3_bookstoreEntrance_dook_peek_inspect_Component()).Hidden();
        Hang(1030, 420, Hole().Sized(.5f), "DoorHole").Hidden().Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "BOOKSTORE_DOORHOLE_DESC" });

        // he cannot walk off from the door, to either side, without crossing one of the two
        Area("trigger_left", 620, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).TriggeredOnlyBy("Player").Hidden();
        Area("trigger_right", 1380, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).TriggeredOnlyBy("Player").Hidden();

        var fallen = new Move("VarazaFloor", 2.6f, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.Crouch, Pose.Idle);
        Double(780, 740, Ep3Cast.varaza, "fakeVaraza_floor", Facing.Right, fallen);
        Point(780, 740, "ep3_backwards");
    }

    /// <summary>What he sees through it: first an eye that opens, then the same in layers, so that its pupil can widen.</summary>
    void Keyhole()
    {
        CloseUp("keyhole", Ep3Bookstore.Keyhole()).State("KeyholeSimurg", 2, [.. new[] { 0, 0, 0, 0, .2f, .5f, .8f, 1 }.Select(Ep3Bookstore.Keyhole)]);
        CloseUp("black-bg", Ep3Bookstore.Blackness());
        CloseUp("crow-body", new Cut().Tone(.04f).Oval(0, 60, 320, 420));
        CloseUp("crow-iris", new Cut().Flame.Oval(0, 0, 130), y: 390);
        var pupil = CloseUp("crow-pupil1", new Cut().Tone(-1).Oval(0, 0, 70), y: 390);
        CloseUp("keyhole-fg", Ep3Bookstore.KeyholePlate());
        Point(960, 540, "keyhole-montage")
            .State("KeyholeMontage", 1.8f, [pupil.Cue.Grows(time => 1 - .7f * Easing.Between(time, 0, .4f) + 2.4f * Easing.Between(time, 1.1f, 1.8f))]);
    }

    ObjectBuilder CloseUp(string name, Cut look, float y = 540) => Hang(960, y, look, name).FixedToCamera().Hidden().NotSaved();
}
