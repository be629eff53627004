/*
 * Builds the sickroom with its landing, door, patient and visitor, and prepares both the illness
 * and the death in one scene. What belongs to a later moment starts hidden: the Dwayne group, two
 * obstacles and the spot over the dead man. The graphs switch these on by name or by the
 * references handed over in Build. PaintGarret holds the background and AddPatient the bed with
 * what can be done at it. The point bedside is shared by patient, spot and both dialogue graphs,
 * so he comes to the same place for each.
 */
namespace Lantern.Rooms;

/// <summary>A garret at the inn, cut open beside its landing. The morning falls on the wall over the sick bed, with the shadow of a crow in it, much too large.</summary>
public sealed class ep6_innRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Ep6TownMoods.Sickroom;
        Depth(back: 690, far: .8f, near: .94f, vanishing: 1100, tone: .1f);
        Backlight(900, 380, 1100, .05f);
        PaintGarret();
        var side = WallAlong("470,690 290,850", 620, .24f, .12f, Cover.Planks);
        var door = Hang(side, .52f, 0, PanelDoor(), "DOOR_INNROOM_MAP").AudibleWithin().UsedFrom(520, 770);
        door.LeadsTo<ep6_map>(Slanted(side, .52f, 0, PanelDoor(open: true)));
        Hang(800, 440, Ep6Inn.Window()).UsedFrom(930, 770).Hotspot("INT_INN_CROW");
        At(680, 716, Armchair())
            .UsedFrom(820, 760)
            .Hotspot("INT_INN_ARMCHAIR", new QEV_door_with_inspect_icon_Component { Room = "ep6_cliffNightmare", First_Visit_Sentence = "INN_ARMCHAIR" });
        // Coming back from the nightmare he stands where he used the armchair.
        Spawn<ep6_cliffNightmare>(820, 760);
        At(960, 706, Ep6Inn.Dinner()).UsedFrom(850, 760).Hotspot("INT_INN_DINNER");
        var bedside = Point(1075, 770);
        AddPatient(bedside);

        // the landing: at first he stands behind this wall, afterwards nobody can go there
        Front(150, 1080, new Cut().Shape("-150,0 150,0 150,822 262,862 262,1080 -150,1080"), "fakeforeground")
            .Fades("fake-wall", .1f, 0, 1)
            .Fades("fake-door-open", .8f, 1, 0)
            .Fades("Off", .1f, 0, 0);
        // It closes the neck of the walk area up to x 420, which takes in the start point at x
        // 170, so it has to stay hidden until he has walked out.
        Obstacle("OBSTACLE_DOOR_INNROOM", "0,600 420,600 420,1000 0,1000").Hidden();

        var landlord = Bystander(1670, 760, Ep6Cast.Dwayne, Facing.Left, name: "GFX_DWAYNE").Does(Ep6Cast.WringsHands).Flat().UsedFrom(1510, 810);
        Group("DWAYNE", landlord, landlord.Talks("ACT_DWAYNE", "ep6_dwayne_again")).Hidden();
        Walk = "100,750 430,750 500,720 1740,720 1740,835 480,835 420,790 100,790";
        Runs(
            new ep6_room_InnRoom_Component
            {
                InnRoomDoor = door,
                Behind_Door_SP = Point(170, 770),
                Dwayne_Obstacle = Obstacle("OBSTACLE_DWAYNE", "1620,740 1720,740 1720,780 1620,780").Hidden(),
                SpawnPoints = Spawns,
                Entrance = Point(520, 770),
            },
            new ep6_innRoom_dwayne_dlg_custom_events_Component { rp_dwayne = bedside }
        );
    }

    void PaintGarret()
    {
        Mass(.4f, "440,690 440,200 700,30 1400,30 1860,380 1860,690", low: .68f, Cover.Planks);
        Paving(Ground.Boards, "0,690 1920,690 1920,1080 0,1080", .62f, .34f);
        Ray("880,216 880,440 1130,690 1130,130", .22f, .4f);
        Mass(.96f, "1130,130 1400,96 1720,340 1720,690 1130,690", low: .72f);
        // The crow and the bar below it fall on the pale wall painted just before, so they must
        // come after it.
        Shadow(1400, 430, Crow(), 3.3f, 3.3f, depth: .7f);
        Shadow("1130,436 1720,424 1720,446 1130,454", .7f);
        Gleam(1300, 750, 1100, 200, .5f);
        Mass(.04f, "400,230 400,-9 1929,-9 1929,860 1840,700 1840,390 1396,56 706,56");
        Paste(0, 0, new Cut().Line(30, "470,-330 ~560,-170 700,-50").Line(26, "1850,-520 1730,-290"), .04f);
        Murk(1150, 440, 1500, .55f);
        Outside(Moods.Dust, () =>
        {
            Mass(.2f, "-9,270 400,200 400,690 -9,690", low: .5f, Cover.Stripes);
            Gleam(170, 400, 420, 520, .5f, warm: true);
        });
        Paste(150, 380, Sconce(), .06f, .8f);
        Paste(130, 692, Banister(380), .04f, .8f);
    }

    void AddPatient(ObjectBuilder bedside)
    {
        // Both poses share a rise of 110, so he keeps to the height of the bed when he is laid
        // out.
        var (ill, still) = (Pose.SittingOnFloor with { Rise = 110, Lean = -30 }, Pose.Lying with { Rise = 110 });
        At(1380, 730, Ep6Inn.SickBed());
        // The cough goes back to Idle by itself, so only Idle and zorozazo-morti are listed in
        // ObjectStates.
        var patient = Bystander(1400, 732, Regulars.Rizadavu, Facing.Left, ill, "GFX_RIZADAVU_INNROOM")
            .Does(
                Move.Habit(4, ill, ill with { Lean = -27 }),
                new("illzorozazo-cough", 1.4f, ill, ill with { Lean = 8 }, ill, ill with { Lean = 8 }, ill) { Then = "Idle" },
                new("zorozazo-morti", .1f, still)
            )
            .With(new ObjectStates { States = ["Idle", "zorozazo-morti"] })
            .Flat()
            .UsedFrom(bedside.X, bedside.Y);
        // Talk and items have names of their own because LayHimOut switches both off at his death
        // and turns on the hidden spot below.
        patient.Talks("ACT_RIZADAVU_INNROOM", "ep6_rizadavu_innRoom", new ep6_innRoom_actor_rizadavu_Component { RallyPointRizadavu = bedside });
        patient
            .AcceptsItems(
                "CMB_RIZADAVU_INNROOM",
                ("INV_FLOWERS", "INN_FLOWERS"),
                ("INV_LANTERN", "INN_LANTERN"),
                ("INV_PICTURE", "INN_PICTURE"),
                ("INV_HALF2", "HALF_WITH_FRIEND")
            )
            .RefusesOthers("NOTHING_IN_THE_BAG");
        // laid out, he reaches further than sitting up
        Spot("1180,560 1572,550 1572,700 1180,700")
            .UsedFrom(bedside.X, bedside.Y)
            .Hotspot("INT_INNROOM_ZOROZAZO")
            .Highlights(patient)
            .Refuses(("INV_ORNAMENT", "TOKEN_WITH_FRIEND"))
            .RefusesOthers("NOTHING_IN_THE_BAG")
            .Hidden();
        // The blanket comes last and at 734, against 730 for the bed and 732 for him, so that it
        // lies over him.
        At(1380, 734, Ep6Inn.Blanket()).Flat();
    }
}
