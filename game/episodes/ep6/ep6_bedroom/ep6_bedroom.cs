namespace Lantern.Rooms;

/// <summary>Rururi's bedroom: he sits up in bed over his tin soldiers, and Rizadavu sits beside him.</summary>
public sealed class ep6_bedroom : ManorRoom
{
    static readonly Pose inBed = Pose.SittingOnFloor with { Rise = 110 };

    protected override void Build()
    {
        Indoors(Moods.Tallow, Cover.Stripes);
        Stand(1620, PanelDoor(), "DOOR_BEDROOM_UPCORRIDOR").NotSaved().LeadsTo<ep6_upCorridor>(PanelDoor(open: true));
        var doorway = Obstacle("OBSTACLE_BEDROOM_DOOR", "1560,600 1680,600 1680,645 1560,645").NotSaved();
        Stand(430, FourPoster());
        Hang(1250, 420, Ep6Manor.CoveredCage(white: true)).Hotspot("INT_BEDROOM_CAGE");
        Mentor();
        var rizadavu = Rizadavu();
        Runs(
            new ep6_room_bedroom_Component
            {
                SpawnPoints = Spawns,
                housekeeper_spawnpoint = Point(1330, 700),
                zizuvuraz_cts_spawnpoint = Point(1100, 770),
                Obstacle = doorway,
                zorozazo = rizadavu,
            },
            new ep6_bedroom_initial_cts_Component
            {
                housekeeper_go_to_door = Point(1620, 655),
                rizadavu = rizadavu,
                Obstacle = doorway,
            },
            new ep6_bedroom_actor_mentor_tinsoldier_events_Component()
        );
    }

    /// <summary>Both men are given things from the right.</summary>
    void Mentor()
    {
        var mentor = Bystander(360, 650, Regulars.Rururi, pose: inBed, name: "GFX_MENTOR")
            .Does(
                new Move("idle", .3f, inBed),
                new Move("look-right", .5f, inBed, inBed with { Nod = -8 }),
                new Move("take-tin-soldier", 1.2f, inBed, inBed with { NearHand = new(118, -40) }, inBed)
            )
            .Speaks()
            .UsedFrom(620, 690);
        mentor.Talks("ACT_MENTOR", "ep6_mentor_default", new ep6_bedroom_actor_mentor_Component());
        mentor.AcceptsItems("CMB_MENTOR", ("INV_ENVELOP", "ENVELOP_MENTOR"), ("INV_TEAPOT", "TEAPOT_MENTOR"), ("INV_CLOTH", "CLOTH_MENTOR"));
    }

    ObjectBuilder Rizadavu()
    {
        Stand(840, Chair());
        var figure = Bystander(850, 650, Regulars.Rizadavu, pose: Pose.Seated, name: "GFX_RIZADAVU_BEDROOM")
            .Does(
                StandardMoves.SitDown with
                {
                    Name = "sit_down",
                },
                StandardMoves.StandUp with
                {
                    Name = "stand_up",
                },
                new Move("envelop_take", 1, Pose.Idle, Pose.Reach, Pose.Reading),
                new Move("envelop_give", .6f, Pose.Reading, Pose.Reach)
            )
            .Speaks()
            .UsedFrom(1030, 680);
        var talk = new ep6_bedroom_actor_rizadavu_Component
        {
            RIZADAVU_MENTOR_FT = Text(620, 230, 40, "FT_BEDSIDE", autohide: true),
            RIZADAVU_MENTOR_PHRASES = ["BEDSIDE_1", "BEDSIDE_2", "BEDSIDE_3", "BEDSIDE_4", "BEDSIDE_5"],
        };
        Group(
            "RIZADAVU_BEDROOM",
            figure,
            figure.Talks("ACT_RIZADAVU_BEDROOM", "ep6_rizadavu_bedroom", talk),
            figure.AcceptsItems("CMB_RIZADAVU_BEDROOM", ("INV_TEAPOT", "TEAPOT_RIZADAVU"))
        );
        return figure;
    }
}
