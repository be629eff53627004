/*
 * Builds the tea scene from back to front and starts the room graph that runs its conversation.
 * The painting, books, clock and tea all pass through Topic, which ties a look at a thing to a
 * flag. The repeating events at the end of Build reach the graph by name, so both sides must spell
 * them alike.
 */
namespace Lantern.Rooms;

/// <summary>Two men take tea before an enormous painting of the lake, in a dark room that the rain gets into.</summary>
public sealed class ep7_parlour : VillageRoom
{
    static readonly Pose puffing = Pose.Seated with { NearHand = new(78, -22), Holds = Ep7Parlour.Pipe };
    /// <summary>
    /// The hand rises from (78, -22) to (96, -50) in the third pose only, and the first and last
    /// poses are equal, so the loop joins without a jump.
    /// </summary>
    static readonly Move smoking = new("Smoking", 5, puffing, puffing, puffing with { Nod = -8, NearHand = new(96, -50) }, puffing)
    {
        Loops = true,
        Facing = Facing.Left,
    };

    protected override bool HasInventory => false;

    public override IReadOnlyList<CharacterTemplate> Cast => [Regulars.Lord.Knowing(smoking)];

    protected override void Build()
    {
        Mood = Ep7Parlour.Damson;
        Depth(back: 720, far: 1, near: 1.14f, tone: .08f);
        Backlight(960, 520, 1300, .6f);
        Mass(.3f, "-9,-9 1929,-9 1929,720 -9,720", low: .62f, Cover.Stripes);
        Paving(Ground.Boards, "-9,720 1929,720 1929,1090 -9,1090", .5f, .2f);
        Mass(.2f, "-9,690 1929,690 1929,722 -9,722");
        Mass(.56f, "520,752 1400,752 1520,870 400,870", low: .4f);
        Gleam(960, 720, 1300, 420, .6f, warm: true);
        Murk(960, 500, 1200, .85f);
        Inset(960, 350, 0, "480,90 1440,90 1440,610 480,610", () => Outside(Ep7Parlour.Oils, PaintLake));
        Paste(960, 610, Ep7Parlour.Frame(960, 520), .1f);
        Topic(Spot("790,130 1130,130 1130,490 790,490"), "PAINTING");
        Topic(Stand(240, Ep7Parlour.Novels().Sized(.88f)), "BOOKS");
        Topic(Stand(1700, Ep7Parlour.TiedClock().Sized(.92f)), "CLOCK");
        Leak(1540, 800);

        At(640, 796, Ep7Parlour.WingChair()).Flat();
        Bystander(640, 800, Regulars.Zizuvuraz, Facing.Right, Pose.Seated).Speaks();
        At(1290, 796, new Cut().Put(Ep7Parlour.Brolly(), -100, 250, turn: -22).Put(Ep7Parlour.WingChair())).Flip().Flat();
        Spot("1170,380 1400,380 1400,810 1170,810").Talks("ACT_LORD_PARLOUR", "ep7_parlour_questions", new ep7_parlour_actor_lord_Component()).WithoutWalking();
        Topic(At(960, 806, Ep7Parlour.TeaTable()), "TEA");
        Particles(1190, 490, Weather.Smoke(220));
        Spawn<ep7_yard>(660, 820);

        // These three names are the events ep7_room_parlour listens for. The periods are primes,
        // so sounds started together seldom meet again: 17 and 29 coincide only every 493.
        Every(17, "PLAYSFX");
        Every(29, "SFX_TEACUP");
        Every(43, "SFX_TEACUP_2");
        Runs(new ep7_room_parlour_Component { LordSpawnPoint = Point(1286, 800), pause_duration = 1.5f });
    }

    void PaintLake()
    {
        Heavens(1000, 290, .7f, 1);
        Billows(.9f, "470,200 600,150 760,190 840,260 470,280", low: .82f, puff: 34);
        Mass(.64f, "470,290 ~620,220 ~820,276 ~1040,280 ~1280,190 1450,230 1450,300 470,300");
        Mass(.86f, "470,296 1450,296 1450,620 470,620", low: .6f);
        Paste(960, 500, Ep7Parlour.SunkenRoof(), .62f, .95f);
        // The remainders stagger the ends of the ripples so they do not line up. For y = 330 the
        // left end is 700 + 2310 % 130 = 800 and the right end is 1130 + 990 % 110 = 1130.
        foreach (var y in new[] { 330, 384, 420, 452, 480, 496 })
            Mass(.76f, $"{700 + y * 7 % 130},{y} ~960,{y - 4} {1130 + y * 3 % 110},{y} ~960,{y + 4}");
    }

    void Leak(float x, float floor)
    {
        At(x, floor, Ep7Parlour.Basin()).Flat();
        // The square of the time makes the drop speed up as it falls, and Min stops it 34 above
        // the floor. With floor 800 it gets to 766 after about 1.02 seconds, just within the 1.05
        // given to Seen.
        Always(2.6f, Hang(x, 30, Ep7Parlour.Drop()).Cue.Seen(0, 1.05f, .05f).Goes(time => new(x, MathF.Min(floor - 34, time * time * 740))));
    }

    /// <summary>
    /// One name yields three keys: "TEA" gives INT_PARLOUR_TEA, the sentence PARLOUR_TEA and the
    /// flag PARLOUR_TEA_SEEN, which is set once the words are over. Renaming a topic therefore
    /// changes all three.
    /// </summary>
    static void Topic(ObjectBuilder thing, string name) =>
        thing
            .Hotspot(
                $"INT_PARLOUR_{name}",
                new ep7_parlour_inspect_activate_questions_Component { SENTENCE = $"PARLOUR_{name}", OPTION_FLAG_NAME = $"PARLOUR_{name}_SEEN" }
            )
            .WithoutWalking();
}
