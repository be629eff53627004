namespace Lantern.Rooms;

/// <summary>A street whose houses lean on one another like books on a shelf, with the moon in the gap where one was taken out.</summary>
public sealed class ep3_bookstoreEntrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Depth(back: 700, far: .74f, near: .86f, tone: .12f);
        Backlight(1560, 300, 1200, .3f);
        PictureGroup("gfx_backgroundBookstoreEntrance", Street);
        Front(1800, 1000, Ep3Bookstore.Pile(6, 4, -40), "darkness_backgroundBookstoreEntrance").Size(1.3f);
        Walk = "120,712 1884,712 1884,835 120,835";

        LitWay<ep3_mausoleum>(190, 704, Ep3Bookstore.Breach());
        Paste(1130, 700, Ep3Bookstore.ShopWindow(), .08f).UsedFrom(900, 740).Hotspot("INT_BOOKSTORE_WINDOW");
        Stand(1690, GateWings(400, 520)).LeadsTo<ep3_sewerEntrance>(GateWings(400, 520, open: true), new ThroughTheTownGate_Component());
        Obstacle("NavObstacle", "1860,706 1900,706 1900,730 1860,730").NotSaved();
        ShopDoor();
        Keyhole();

        Runs(new ep3_room_bookstoreEntrance_Component { Spawpoints = Spawns });
    }

    void Street()
    {
        Heavens(1620, 640, .5f, .92f, stars: 120);
        Moon(1660, 250, 110);
        foreach (var (x, h, lean) in new[] { (1500, 330, 0), (1580, 250, .14f), (1690, 210, 0), (1770, 300, -.1f), (1850, 360, 0) })
            Paste(x, 700, Ep3Bookstore.Volume(170, h * 2).Leaning(lean), .68f, .5f);
        Paste(360, 700, Ep3Bookstore.Volume(170, 600, 1).Leaning(.16f), .42f);
        Paste(1400, 700, Ep3Bookstore.Volume(170, 590, 0).Leaning(-.14f), .36f);
        foreach (var (x, w, h, tone, lit) in new[] { (610, 150, 640, .3f, -1), (780, 190, 720, .2f, 0), (950, 140, 610, .34f, -1), (1120, 190, 660, .24f, -1) })
            Paste(x, 700, Ep3Bookstore.Volume(w, h, lit), tone);
        Mass(.5f, "540,320 1370,320 1370,700 540,700", low: .72f, Cover.Panels);
        Paste(955, 326, Ep3Bookstore.Fascia(870), .06f);
        Paving(Ground.Cobbles, "0,700 1920,700 1920,1080 0,1080", .7f, .36f);
        Ray("1540,700 1840,700 1800,960 1000,960", .5f, 0);
        Gleam(700, 620, 700, 560, .5f, warm: true);
        Murk(1150, 480, 1300, .6f);
        Mass(.05f, "-9,-9 150,-9 180,90 260,110 270,200 350,230 340,330 390,420 380,706 -9,706", low: .16f, Cover.Stone);
        Paste(250, 120, new Cut().Put(Bough(280, 3), turn: -20), .04f);
        Paste(1940, 720, Ep3Bookstore.Volume(150, 560).Leaning(-.06f), .1f);
    }

    void ShopDoor()
    {
        var door = Stand(720, Ep3Bookstore.ShopDoor()).UsedFrom(860, 724);
        door.LeadsTo<ep3_bookstoreReception>(Ep3Bookstore.ShopDoor(open: true), new ep3_bookstoreEntrance_door_locked_Component()).AudibleWithin();
        door.Hotspot("INT_DOOR_PEEK", new ep3_bookstoreEntrance_dook_peek_inspect_Component()).Hidden();
        Hang(662, 530, Ep3Bookstore.PeckedHole().Sized(.7f), "DoorHole")
            .UsedFrom(570, 730)
            .Hidden()
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "BOOKSTORE_DOORHOLE_DESC" });

        // he cannot walk off from the door, to either side, without crossing one of the two
        Area("trigger_left", 480, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).TriggeredOnlyBy("Player").Hidden();
        Area("trigger_right", 1380, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).TriggeredOnlyBy("Player").Hidden();

        var fallen = new Move("VarazaFloor", 2.6f, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.Crouch, Pose.Idle);
        Double(600, 780, Ep3Cast.varaza, "fakeVaraza_floor", Facing.Right, fallen);
        Point(600, 780, "ep3_backwards");
    }

    /// <summary>What he sees through it: first an eye that opens, then the same in layers, so that its pupil can widen.</summary>
    void Keyhole()
    {
        const int eye = 540 - Ep3Keyhole.EyeHeight;
        var (dark, waking) = (Ep3Keyhole.View(), Ep3Keyhole.View(.35f));
        CloseUp("keyhole", dark).State("KeyholeSimurg", 2, dark, waking);
        CloseUp("black-bg", Ep3Keyhole.Blackness());
        CloseUp("crow-body", Ep3Keyhole.Plumage());
        CloseUp("crow-iris", Ep3Keyhole.Iris(), eye);
        var pupil = CloseUp("crow-pupil1", Ep3Keyhole.Pupil(), eye);
        CloseUp("keyhole-fg", Ep3Keyhole.Plate());
        Point(960, 540, "keyhole-montage")
            .State("KeyholeMontage", 1.8f, [pupil.Cue.Grows(time => 1 - .7f * Easing.Between(time, 0, .4f) + 2.4f * Easing.Between(time, 1.1f, 1.8f))]);
    }

    ObjectBuilder CloseUp(string name, Cut look, float y = 540) => Hang(960, y, look, name).FixedToCamera().Hidden().NotSaved();
}
