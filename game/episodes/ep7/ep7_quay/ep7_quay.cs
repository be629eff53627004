/*
 * Paints the lake first and the jetty over it, then adds the exits, people and things to use. Much
 * of what can be used lies outside the walkable strip, so those objects name a point on the jetty
 * to be used from. The room graph receives the arrival points, the messenger's route and the
 * boat's sound source.
 */
namespace Lantern.Rooms;

/// <summary>A jetty across a lake that doubles the whole sky; a stage crane dangles a star over the drowned church.</summary>
public sealed class ep7_quay : StreetRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Ep7StreetMoods.Landing, 2600);
        Depth(back: 660, far: .58f, near: .68f, tone: .06f);
        Lake();
        Landing();

        Spawn<ep7_map>(2330, 700, Left);
        LeftEdge.UsedFrom(320, 700).LeadsTo<ep7_schoolSt>();
        RightEdge.UsedFrom(2330, 700).LeadsTo<ep7_wellSt>();
        Walk = "30,670 2570,670 2570,728 30,728";

        // He sits at y 786, below the strip that ends at 728, so he is talked to from (1260, 690).
        Bystander(1040, 786, Ep7Cast.Boatman).Does(Ep7Habits.FeelsTheWater).Flat().UsedFrom(1260, 690).Talks("ACT_BOATMAN", "ep7_boatman_again");
        At(1040, 800, Ep7Streets.Ferry(), "GFX_BOAT_ANIMATION").Flat();
        // The outline follows the post and the arm, leaving out the empty air below the arm: a
        // click at (1800, 500) misses. It begins at x 1720, which keeps it clear of the star at
        // 1644.
        Paste(2060, 666, Ep7Streets.FlyingDerrick(), .06f, .66f)
            .UsedFrom(1910, 690)
            .Hotspot("INT_DERRICK")
            .Refuses(("INV_SCREW", "SCREW_WITH_DERRICK"))
            .Within("1720,60 2240,60 2240,666 1960,666 1960,400 1720,340");
        var star = Hang(1644, 66, Ep7Streets.TinselStar(), "GFX_TINSEL_STAR").NotSaved().UsedFrom(1530, 690).Hotspot("INT_TINSEL_STAR");
        // One full swing of 4 degrees to either side takes exactly the 6 seconds of the loop, so
        // it repeats without a jerk.
        Always(6, star.Cue.Turns(time => 4 * MathF.Sin(time * MathF.Tau / 6)));
        Group(
            "QUAY_CHARACTERS",
            At(1700, 668, Ep7Villagers.FlymanStandingBy(), "INT_FLYMAN").Flat().UsedFrom(1590, 690).Hotspot(),
            At(630, 668, Ep7Villagers.Dresser.Draw(Pose.Idle), "INT_DRESSER").Flat().UsedFrom(730, 694).Hotspot()
        );

        // the bottle floats beyond his arm; the double stands where he uses it from
        var bottle = At(1130, 790, Ep7Streets.Ripples(260).Put(Ep7VillageItems.CorkedBottle(), 30, -4, turn: 50), "INT_BOTTLE_QUAY")
            .Flat()
            .UsedFrom(1000, 722)
            .Hotspot(new ep7_quay_bottle_react_Component { DoLookAt = true, SENTENCE = "BOTTLE_OUT_OF_REACH" });
        // The bottle and its item target are hidden as one group, so showing "BOTTLE_QUAY" brings
        // both back together. Both chain items lead to the same answer.
        Group(
                "BOTTLE_QUAY",
                bottle,
                bottle.AcceptsItems(
                    "CMB_BOTTLE_QUAY",
                    ("INV_BRACE", "BOTTLE_WITH_BRACE"),
                    ("INV_CHAINBROKEN", "BOTTLE_WITH_CHAIN"),
                    ("INV_CHAINFIXED", "BOTTLE_WITH_CHAIN")
                )
            )
            .Hidden();
        var fishing = Pose.Crouch with
        {
            Lean = 44,
            NearHand = new(70, -116),
            Holds = new(Ep7VillageItems.HookWithBottle) { Swings = true },
        };
        // Reuses what the fishing pose holds, so the bottle stays on the hook when he straightens
        // up.
        var landed = Pose.Reach with { Holds = fishing.Holds };
        var stooping = Pose.Idle with { Holds = new(Ep7VillageItems.Hook) };
        // Stands at (1000, 722), the point the bottle is used from. He stoops with the bare hook,
        // and from the second pose on the bottle hangs from it; the repeated last pose holds the
        // catch in view.
        Double(1000, 722, Regulars.Zizuvuraz, "GFX_FAKE_ZIZUVURAZ_BOTTLE", Facing.Right, new Move("Catch_bottle", 2, stooping, fishing, landed, landed));

        // the messenger runs after him, and stops an arm's length before him
        Point(1480, 690, "arrival_cutscene_waypoint");

        // The messenger starts at the edge of the room and stops 140 short of the matching arrival
        // point: 460 against 320 on the school side, 2190 against 2330 on the well side. Move each
        // pair together.
        Runs(
            new ep7_room_quay_Component
            {
                Arrival = Spawn<ep7_arrival>(1260, 690, Left),
                SpawnPoints = Spawns,
                ep7_school = Spawn<ep7_map>(320, 700),
                ep7_wellSt = Spawn<ep7_map>(2330, 700, Left),
                MessengerSP_SchoolSt = Point(40, 694),
                MessengerSP_wellSt = Point(2560, 694),
                MESSENGER_WAYPOINT_SCHOOL_ST = Point(460, 700),
                MESSENGER_WAYPOINT_WELL_ST = Point(2190, 700),
                BOAT_AUDIO_SOURCE = SoundSource(1150, 630, "audio"),
            }
        );
    }

    /// <summary>
    /// Works from the sky forward: sun, clouds, far shores, then water from y 520 down. The
    /// weathercock comes after its ripples so that it stands out of them.
    /// </summary>
    void Lake()
    {
        Heavens(1240, 500, .5f, .93f);
        Sun(1240, 410, 130);
        Billows(.48f, "200,420 420,330 560,200 760,230 860,330 1060,400 900,440", low: .72f, puff: 46);
        Billows(.3f, "-60,-40 900,-40 820,60 600,110 460,240 -60,300", low: .46f, puff: 56);
        Billows(.38f, "1560,430 1760,350 1900,220 2140,190 2300,60 2660,20 2660,450", low: .68f, puff: 52);
        Mass(.48f, "-9,520 -9,400 ~400,430 ~760,490 1060,520");
        Mass(.46f, "1480,520 ~1800,480 ~2200,420 2609,390 2609,520");
        Water(520, 7);
        Paste(830, 570, Ep7Streets.Ripples(300), .3f, .62f);
        Paste(830, 570, Ep7Streets.Weathercock(), .24f, .62f).UsedFrom(920, 686).Hotspot("INT_QUAY_WEATHERCOCK");
    }

    /// <summary>
    /// Frames both ends of the jetty. The last argument of Overhang is positive on the left and
    /// negative on the right, which mirrors the two sides; the right lantern is flipped for the
    /// same reason.
    /// </summary>
    void Landing()
    {
        Overhang(250, 664, 1, 1, .24f, .4f);
        Overhang(2420, 664, 1, 2, .28f, -.42f);
        Overhang(80, 670, 2, 8, .06f, .56f);
        Overhang(2540, 670, 2, 1, .06f, -.58f);
        Boardwalk(662, 732, 774);
        Paste(90, 330, BracketLantern(), .04f, .55f);
        Paste(2530, 330, BracketLantern(red: true), .04f, .55f).Flip();
    }
}
