/*
 * Builds the bedside scene: the old man in his boat bed, the tin marines on the quilt and Rizadavu
 * on a stool. Mentor and Rizadavu give each figure the named moves, talk and item reactions that
 * the bedroom graphs call for. The room script and the opening cutscene are handed the same
 * doorway obstacle and the same Rizadavu figure, so both must exist before Runs.
 */
using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The old surgeon sits up in a ship's boat under a lit sail, with thirty-nine tin marines drawn up on the quilt.</summary>
public sealed class ep6_bedroom : Ep6BedroomSet
{
    /// <summary>
    /// The base of all the old man's moves: each starts from it, and the variants change only a
    /// hand or the head.
    /// </summary>
    static readonly Pose inBed = Pose.SittingOnFloor with { Rise = 196, NearHand = new(110, -34), FarHand = new(90, -40) };

    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.Sailcloth, 820, 420);
        UnderSail();
        Timbers();
        Stand(1620, Ep6Cabins.Door(), "DOOR_BEDROOM_UPCORRIDOR").NotSaved().LeadsTo<ep6_upCorridor>(Ep6Cabins.Door(open: true));
        // Spans x 1560 to 1680, centred on the door at 1620, and so bars the way out while it is
        // on.
        var doorway = Obstacle("OBSTACLE_BEDROOM_DOOR", "1560,690 1680,690 1680,722 1560,722").NotSaved();
        OnTheBed(Ep6Berth.Boat().Put(Ep6Berth.Muster(39)));
        // Kept apart from the 39 drawn into the boat, so that it can stay hidden until the tin
        // soldier is handed over.
        var fortieth = OnTheBed(Ep6Berth.Fortieth(), "GFX_FORTIETH").Hidden();
        // The march takes 1.8 of the 2 seconds, and he stands still for the rest. He starts 300 to
        // the left at 1.8 times his size and makes seven hops of 14; at .9 seconds he is 150 away,
        // at the top of a hop, at 1 + .8 * .5 = 1.4 times. From 1.8 on both formulas give his own
        // place and size.
        fortieth.State("FallsIn", 2, [fortieth.Cue.Goes(time => Marching(fortieth, time / 1.8f)).Grows(time => 1 + .8f * MathF.Max(0, 1 - time / 1.8f))]);
        Spot("440,500 720,500 720,575 440,575").UsedFrom(600, 784).Hotspot("INT_MUSTER", new ep6_bedroom_muster_inspect_Component()).AcceptsItems("CMB_MUSTER");
        Mounted(1240, 440, Ep6Aviary.Covered(0).Sized(.85f)).UsedFrom(1360, 724).Hotspot("INT_BEDROOM_CAGE");
        Mentor();
        var rizadavu = Rizadavu();
        Runs(
            new ep6_room_bedroom_Component
            {
                SpawnPoints = Spawns,
                housekeeper_spawnpoint = Point(1420, 750),
                zizuvuraz_cts_spawnpoint = Point(1090, 806),
                Obstacle = doorway,
                zorozazo = rizadavu,
            },
            new ep6_bedroom_initial_cts_Component
            {
                housekeeper_go_to_door = Point(1620, 730),
                rizadavu = rizadavu,
                Obstacle = doorway,
            },
            new ep6_bedroom_actor_mentor_tinsoldier_events_Component()
        );
    }

    /// <summary>From the old man's hand along the front rank, in hops, to the gap at its end.</summary>
    static Vector2 Marching(ObjectBuilder marine, float part) =>
        part < 1 ? new(marine.X - 300 * (1 - part), marine.Y - 14 * MathF.Abs(MathF.Sin(part * MathF.PI * 7))) : new(marine.X, marine.Y);

    /// <summary>Both men are given things from the right.</summary>
    void Mentor()
    {
        // The lower-case idle is a short move of its own: it ends after .3 seconds, so that a
        // graph can await it, and then goes over to Idle. The other names are asked for by the
        // graphs as well and must match them exactly.
        var mentor = Bystander(300, BedY - 2, Regulars.Rururi, pose: inBed, name: "GFX_MENTOR")
            .Does(
                Move.Habit(7, inBed, inBed with { NearHand = new(132, -26) }, inBed with { NearHand = new(150, -20) }, inBed with { NearHand = new(166, -24) }),
                new Move("idle", .3f, inBed) { Then = "Idle" },
                new Move("look-right", .5f, inBed, inBed with { Nod = -8 }),
                new Move("take-tin-soldier", 1.2f, inBed, inBed with { NearHand = new(132, 10) }, inBed)
            )
            .Speaks()
            .UsedFrom(500, 784);
        mentor.Talks("ACT_MENTOR", "ep6_mentor_default", new ep6_bedroom_actor_mentor_Component());
        mentor.AcceptsItems(
            "CMB_MENTOR",
            ("INV_ENVELOP", "ENVELOP_MENTOR"),
            ("INV_TEAPOT", "TEAPOT_MENTOR"),
            ("INV_CLOTH", "CLOTH_MENTOR"),
            ("INV_KNOB", "KNOB_WITH_MENTOR")
        );
    }

    ObjectBuilder Rizadavu()
    {
        At(930, 736, Stool()).Size(.9f);
        // Seated he faces left, towards the bed; standing up turns him right, to where the player
        // talks to him from x 1110. The two standard moves are renamed because the tin soldier
        // graph asks for stand_up and sit_down.
        var figure = Bystander(920, 738, Regulars.Rizadavu, Facing.Left, Pose.Seated, name: "GFX_RIZADAVU_BEDROOM")
            .Does(
                StandardMoves.SitDown with
                {
                    Name = "sit_down",
                    Facing = Facing.Left,
                },
                StandardMoves.StandUp with
                {
                    Name = "stand_up",
                    Facing = Facing.Right,
                },
                new Move("envelop_take", 1, Pose.Idle, Pose.Reach, Pose.Reading) { Facing = Facing.Right },
                new Move("envelop_give", .6f, Pose.Reading, Pose.Reach) { Facing = Facing.Right }
            )
            .Speaks()
            .UsedFrom(1110, 750);
        var talk = new ep6_bedroom_actor_rizadavu_Component
        {
            // under the boat, since the sail is too pale to read against
            RIZADAVU_MENTOR_FT = Text(620, 812, 42, "FT_BEDSIDE", autohide: true),
            FT_PAUSE = 9,
            RIZADAVU_MENTOR_PHRASES = ["BEDSIDE_1", "BEDSIDE_2", "BEDSIDE_3", "BEDSIDE_4", "BEDSIDE_5"],
        };
        // Figure, talk and item reactions share one group, so they can be switched on or off
        // together.
        Group(
            "RIZADAVU_BEDROOM",
            figure,
            figure.Talks("ACT_RIZADAVU_BEDROOM", "ep6_rizadavu_bedroom", talk),
            figure.AcceptsItems("CMB_RIZADAVU_BEDROOM", ("INV_TEAPOT", "TEAPOT_RIZADAVU"), ("INV_CLOTH", "CLOTH_WITH_RIZADAVU"))
        );
        // Returned because two of the graphs in Build hold on to this same figure.
        return figure;
    }
}
