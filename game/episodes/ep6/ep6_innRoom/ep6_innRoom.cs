namespace Lantern.Rooms;

/// <summary>A room at the inn, where Rizadavu lies ill and later dead, with the landlord beside him.</summary>
public sealed class ep6_innRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(1300, 380, 1000);
        Floor();
        Wall(Cover.Paper);
        var door = Stand(400, PanelDoor(), "DOOR_INNROOM_MAP").AudibleWithin().UsedFrom(480, 680);
        door.LeadsTo<ep6_map>(PanelDoor(open: true));
        At(720, 660, Armchair())
            .Hotspot("INT_INN_ARMCHAIR", new QEV_door_with_inspect_icon_Component { Room = "ep6_cliffNightmare", First_Visit_Sentence = "INN_ARMCHAIR" });
        Spawn<ep6_cliffNightmare>(720, 730);
        Stand(1000, Nightstand().Put(Bowl(soup: true), 0, 130)).Hotspot("INT_INN_DINNER");
        var bedside = Point(1090, 730);
        AddPatient(bedside);

        // the landing: at first he stands behind this wall, afterwards nobody can go there
        Front(150, 1080, new Cut().Box(-150, 0, 300, 1080), "fakeforeground")
            .Fades("fake-wall", .1f, 0, 1)
            .Fades("fake-door-open", .8f, 1, 0)
            .Fades("Off", .1f, 0, 0);
        Obstacle("OBSTACLE_DOOR_INNROOM", "0,600 290,600 290,1000 0,1000").Hidden();

        var landlord = Bystander(1700, 720, Ep6Cast.Dwayne, Facing.Left, name: "GFX_DWAYNE").Flat().UsedFrom(1500, 770);
        Group("DWAYNE", landlord, landlord.Talks("ACT_DWAYNE", "ep6_dwayne_again")).Hidden();
        Runs(
            new ep6_room_InnRoom_Component
            {
                InnRoomDoor = door,
                Behind_Door_SP = Point(200, 720),
                Dwayne_Obstacle = Obstacle("OBSTACLE_DWAYNE", "1650,700 1750,700 1750,740 1650,740").Hidden(),
                SpawnPoints = Spawns,
                Entrance = Point(480, 700),
            },
            new ep6_innRoom_dwayne_dlg_custom_events_Component { rp_dwayne = bedside }
        );
    }

    void AddPatient(ObjectBuilder bedside)
    {
        var (ill, still) = (Pose.SittingOnFloor with { Rise = 110, Lean = -30 }, Pose.Lying with { Rise = 110 });
        At(1360, 670, Bed(460));
        var patient = Bystander(1400, 672, Regulars.Rizadavu, Facing.Left, ill, "GFX_RIZADAVU_INNROOM")
            .Does(
                new("illzorozazo-cough", 1.4f, ill, ill with { Lean = 8 }, ill, ill with { Lean = 8 }, ill) { Then = "Idle" },
                new("zorozazo-morti", .1f, still)
            )
            .With(new ObjectStates { States = ["Idle", "zorozazo-morti"] })
            .Flat()
            .UsedFrom(bedside.X, bedside.Y);
        patient.Talks("ACT_RIZADAVU_INNROOM", "ep6_rizadavu_innRoom", new ep6_innRoom_actor_rizadavu_Component { RallyPointRizadavu = bedside });
        patient.AcceptsItems("CMB_RIZADAVU_INNROOM", ("INV_FLOWERS", "INN_FLOWERS"), ("INV_LANTERN", "INN_LANTERN"), ("INV_PICTURE", "INN_PICTURE"));
        patient.Hotspot("INT_INNROOM_ZOROZAZO").Hidden();
    }
}
