/*
 * Builds the street before the bookstore and all that the scene at its door needs. Street and
 * InLeaf are drawn as named groups, so that graphs can show or hide each as a whole. Most of what
 * ShopDoor and Keyhole place starts hidden and is woken by name. Trying the locked door enables
 * the two trigger areas, a trigger exchanges the door for the keyhole hotspot, and the second look
 * through it opens the door.
 */
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The shop is roofed with an open book, laid face down to keep the place; the houses topple against it like volumes on a shelf.</summary>
public sealed class ep3_bookstoreEntrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Depth(back: 700, far: .74f, near: .86f, tone: .12f);
        Backlight(1560, 300, 1200, .3f);
        // As one group the whole street can be disabled while the keyhole fills the screen.
        PictureGroup("gfx_backgroundBookstoreEntrance", Street);
        PictureGroup("gfx_tree_bookstoreEntrance", InLeaf, new(300, 0, 1620, 330)).Hidden();
        Front(1800, 1000, Ep3Bookstore.Pile(6, 4, -40), "darkness_backgroundBookstoreEntrance").Size(1.3f);
        Walk = "120,712 1884,712 1884,835 120,835";

        LitWay<ep3_mausoleum>(190, 704, Ep3Bookstore.Breach());
        Paste(1130, 700, Ep3Bookstore.ShopWindow(), .08f).UsedFrom(900, 740).Hotspot("INT_BOOKSTORE_WINDOW");
        Spot("800,40 1110,40 1400,250 510,250").UsedFrom(900, 740).Hotspot("INT_BOOKSTORE_ROOF");
        // This is the outline for the roof with the tree on it. The room graph enables it in place
        // of INT_BOOKSTORE_ROOF, together with the tree group, when TREE_GROWTH is set.
        Spot("330,4 1590,4 1590,200 1400,250 510,250 330,220").UsedFrom(900, 740).Hotspot("INT_BOOKSTORE_ROOF_IN_LEAF").Hidden();
        Stand(1690, GateWings(400, 520)).LeadsTo<ep3_sewerEntrance>(GateWings(400, 520, open: true), new ThroughTheTownGate_Component());
        // Not saved, because the room graph sets it at each start from the flag of the opened
        // gate.
        Obstacle("NavObstacle", "1860,706 1900,706 1900,730 1860,730").NotSaved();
        ShopDoor();
        Keyhole();

        Runs(new ep3_room_bookstoreEntrance_Component { Spawpoints = Spawns });
    }

    void Street()
    {
        Heavens(1620, 560, .6f, 1, stars: 120);
        Moon(1670, 330, 190);
        // The volumes are made twice as high and pasted at size .5, so h is the height seen: 250
        // gives 500, shown as 250.
        foreach (var (x, h, lean) in new[] { (1520, 250, -.2f), (1610, 170, -.3f), (1720, 130, 0), (1810, 220, -.1f) })
            Paste(x, 700, Ep3Bookstore.Volume(170, h * 2).Leaning(lean), .72f, .5f);
        Paste(330, 700, Ep3Bookstore.Volume(190, 680, 1).Leaning(.26f), .24f);
        Paste(470, 700, Ep3Bookstore.Volume(150, 560).Leaning(.3f), .12f);
        Paste(1430, 700, Ep3Bookstore.Volume(150, 600, 0).Leaning(-.2f), .14f);
        Paving(Ground.Cobbles, "0,700 1920,700 1920,1080 0,1080", .5f, .2f);
        Ray("1520,700 1860,700 1900,960 1200,960", .7f, 0);
        // The shop is painted in a mood of its own, apart from the night around it.
        Outside(Moods.Ember, ShopFront);
        Murk(1200, 440, 1500, .5f);
        Mass(.04f, "-9,-9 150,-9 180,90 260,110 270,200 350,230 340,330 390,420 380,706 -9,706", low: .1f, Cover.Stone);
        Paste(250, 120, new Cut().Put(Bough(280, 3), turn: -20), .04f);
        Paste(1940, 720, Ep3Bookstore.Volume(150, 560).Leaning(-.06f), .05f);
    }

    /// <summary>The crown of the tree in the back room, above the roof that it has come through.</summary>
    void InLeaf()
    {
        // The crown is painted before the roof, so the roof covers its lower end.
        Outside(Ep3CellarMoods.Spring, () => Paste(955, 120, Ep3Singer.Crown(), .14f));
        Outside(Moods.Ember, Roof);
    }

    /// <summary>
    /// Shared by ShopFront and InLeaf, so that the roof painted again over the tree falls exactly
    /// on the first one.
    /// </summary>
    void Roof()
    {
        Mass(.3f, "540,320 955,80 1370,320");
        Paste(955, 66, Ep3Bookstore.BookRoof(), .04f);
        Paste(955, 326, Ep3Bookstore.Fascia(870), .04f);
    }

    void ShopFront()
    {
        Mass(.9f, "540,320 1370,320 1370,700 540,700", low: .72f, Cover.Panels);
        Roof();
        Ray("540,700 1370,700 1500,920 330,920", .5f, 0, warm: true);
    }

    void ShopDoor()
    {
        var door = Stand(720, Ep3Bookstore.ShopDoor()).UsedFrom(860, 724);
        door.LeadsTo<ep3_bookstoreReception>(Ep3Bookstore.ShopDoor(open: true), new ep3_bookstoreEntrance_door_locked_Component()).AudibleWithin();
        // The keyhole hotspot sits on the door itself and stays hidden until a trigger has
        // knocked.
        door.Hotspot("INT_DOOR_PEEK", new ep3_bookstoreEntrance_dook_peek_inspect_Component()).Hidden();

        // he falls back from it while the door is still shut; then it swings away with the leaf
        var inLeaf = Ep3Bookstore.PeckedHole().Warped(SKMatrix.CreateScale(.34f, 1)).Sized(.8f);
        // The hole starts full width on the shut leaf at 758. Its state puts it at once, without a
        // glide, at 662 with the look narrowed to .34, as on the open leaf. DoorHole has that same
        // place and look, so it can take over unseen.
        var pecked = Hang(758, 540, Ep3Bookstore.PeckedHole().Sized(.8f), "gfx_PeckedDoor").Hidden().NotSaved();
        pecked.State("Opens", .1f, [pecked.Cue.Goes(_ => new(662, 540)).Looks(_ => inLeaf)]);
        Hang(662, 540, inLeaf, "DoorHole").UsedFrom(570, 730).Hidden().Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "BOOKSTORE_DOORHOLE_DESC" });

        // he cannot walk off from the door, to either side, without crossing one of the two
        Area("trigger_left", 480, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).Hidden();
        // Both areas are given the door, so that the knock can turn him towards it from either
        // side.
        Area("trigger_right", 1380, 60, new ep3_bookstoreEntrance_trigger_Component { DoorBookstoreLook = door }).Hidden();

        // The repeated pose keeps him on the floor for the first part of the move, before he
        // crouches and stands.
        var fallen = new Move("VarazaFloor", 2.6f, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.SittingOnFloor, Pose.Crouch, Pose.Idle);
        Double(600, 780, Ep3Cast.varaza, "fakeVaraza_floor", Facing.Right, fallen);
        // The marker shares the double's place, so the real figure can be set down where the
        // double rose.
        Point(600, 780, "ep3_backwards");
    }

    /// <summary>What he sees through it: first an eye that opens, then the same in layers, so that its pupil can widen.</summary>
    void Keyhole()
    {
        // The iris and the pupil are raised from the middle of the screen by the height of the
        // eye; the other layers stay centred.
        const int eye = 540 - Ep3Keyhole.EyeHeight;
        var (dark, waking) = (Ep3Keyhole.View(), Ep3Keyhole.View(.35f));
        CloseUp("keyhole", dark).State("KeyholeSimurg", 2, dark, waking);
        // The layers are written from back to front, with the plate last so that it frames the
        // rest.
        CloseUp("black-bg", Ep3Keyhole.Blackness());
        CloseUp("crow-body", Ep3Keyhole.Plumage());
        CloseUp("crow-iris", Ep3Keyhole.Iris(), eye);
        var pupil = CloseUp("crow-pupil1", Ep3Keyhole.Pupil(), eye);
        CloseUp("keyhole-fg", Ep3Keyhole.Plate());
        // The state sits on an empty point but moves the pupil. Its size starts at 1, shrinks to 1
        // - .7 = .3 by .4, holds until 1.1, and widens to .3 + 2.4 = 2.7 at 1.8.
        Point(960, 540, "keyhole-montage")
            .State("KeyholeMontage", 1.8f, [pupil.Cue.Grows(time => 1 - .7f * Easing.Between(time, 0, .4f) + 2.4f * Easing.Between(time, 1.1f, 1.8f))]);
    }

    /// <summary>
    /// Close-ups stay with the camera, start hidden and are not saved, so a graph must enable each
    /// one when it is needed.
    /// </summary>
    ObjectBuilder CloseUp(string name, Cut look, float y = 540) => Hang(960, y, look, name).FixedToCamera().Hidden().NotSaved();
}
