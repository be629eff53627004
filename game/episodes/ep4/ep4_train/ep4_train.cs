namespace Lantern.Rooms;

/// <summary>Two men knee to knee before one wide window, while the rust-coloured country is drawn past behind them.</summary>
public sealed class ep4_train : RoomScene
{
    const float Round = 24;

    /// <summary>From full speed to a stand.</summary>
    const float BrakingSeconds = 9;

    float speed = 1;
    float seen;

    /// <summary>In seconds at full speed.</summary>
    float way;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep4OutdoorMoods.Rust;
        Depth(back: 760, far: 1.1f, near: 1.2f, tone: .1f);
        Glare = .15f;
        Heavens(1060, 520, .66f, 1);
        Paste(1060, 440, new Cut().Pale.Oval(0, 0, 70), 0);
        Billows(.8f, "300,520 700,480 1000,520 1300,490 1700,510 1700,700 300,700", low: .7f, puff: 26);
        Mass(.02f, "-9,-9 1929,-9 1929,30 -9,30");
        Cue[] country =
        [
            .. Enumerable.Range(0, 5).Select(i => Passing(Crowned(i), .68f, .5f, i / 5f, 1)),
            .. Enumerable.Range(0, 2).Select(i => Passing(Crowned(i + 7), .5f, .95f, i * .4f, 4)),
            Passing(Ep4Railway.TelegraphPole(), .36f, 1, .3f, 10),
        ];

        // whatever jolts is in this group
        PictureGroup("Background", Compartment).NotSaved().Moves("BackgroundBounce", .25f, 0, 8, back: true);
        Bystander(610, 800, Regulars.Varaza, Facing.Right, Pose.Seated).Speaks();
        Bystander(1310, 790, Ep4Cast.clockmaker, Facing.Left, Ep4Moves.AtWatch).Does(Ep4Moves.WindsWatch).Speaks();
        Always(Round, [.. country, .. Enumerable.Range(0, 3).Select(Dangling)]);

        ThroughEyelids();
        Runs(new ep4_room_train_Component());
    }

    /// <summary>Before he opens his eyes: the low sun, and what passes before it.</summary>
    void ThroughEyelids()
    {
        var sun = OverTheDark("GFX_THROUGH_EYELIDS", new Cut().Accent.Oval(0, 0, 60));
        sun.State("Flickers", 3, [Ring(sun, 0), .. Enumerable.Range(1, 13).Select(ring => Ring(OverTheDark("", new Cut().Accent.Oval(0, 0, 60)), ring))]);

        static Cue Ring(ObjectBuilder light, int ring) =>
            light
                .Cue.Fades(time =>
                    .022f * Easing.Between(time, .2f, 1) * (1 - Easing.Between(time, 2, 2.8f)) * (.55f + .45f * MathF.Sin(time * 11 + MathF.Sin(time * 5) * 2))
                )
                .Goes(_ => new(1000, 430))
                .Grows(_ => 1 + ring * ring * .09f + ring * .5f);
    }

    static Cut Crowned(int seed) => Tree(300, seed + 2).Put(Ep4Grounds.Leaves(300, 190, 170, seed), 0, 230);

    Cue Passing(Cut thing, float tone, float size, float start, int times) =>
        Paste(960, 630, thing, tone, size).Cue.Goes(time => new(1760 - (start + Way(time) / Round * times) % 1 * 1600, 630));

    /// <summary>The train stops while the clockmaker says that it does.</summary>
    float Way(float time)
    {
        var passed = (time - seen + Round) % Round;
        seen = time;
        if (GameManager.Instance.Flags.GetFlagBool("TRAIN_BRAKES"))
            speed = MathF.Max(0, speed - passed / BrakingSeconds);
        return way += passed * speed;
    }

    Cue Dangling(int watch) =>
        Paste(1030 + watch * 36, 136, Ep4Railway.Watch(40 + watch * 47 % 100), .04f).Cue.Turns(time => 9 * MathF.Sin(time / Round * MathF.Tau * (14 + watch)));

    void Compartment()
    {
        const string Window = "1420,130 1500,130 1500,560 1460,600 460,600 420,560 420,130";
        Mass(.2f, $"-9,-9 -9,1090 1929,1090 1929,-9 1420,-9 {Window} 1420,130 1420,-9", low: .5f, Cover.Planks);
        Paste(600, 134, Ep4Railway.Blind(210), .46f);
        Paste(1320, 134, Ep4Railway.Blind(300), .46f);
        Paste(0, 0, new Cut().Line(22, Upright(Window + " 1420,130")).Box(770, -600, 18, 470).Box(1132, -600, 18, 470).Box(400, -628, 1120, 24), .07f);
        Paste(960, 720, new Cut().Box(-16, 0, 32, 110, 8).Repeat(3, (cut, i) => cut.Flame.Oval(0, 22 + i * 26, 4)), .1f);
        Paving(Ground.Boards, "-9,760 1929,760 1929,1090 -9,1090", .4f, .12f);
        Ray("790,760 1130,760 1150,900 560,900", .5f, 0);
        Murk(960, 420, 1500, .95f);
        Paste(590, 800, Ep4Railway.Seat(), .06f, 1.12f);
        Paste(1330, 800, Ep4Railway.Seat(), .06f, 1.12f).Flip();
        Paste(380, 230, Ep4Railway.Rack(), .04f);
        Paste(1540, 230, Ep4Railway.Rack(), .04f).Flip();
        Paste(540, 222, Suitcase(), .12f, .9f);
        Paste(1390, 222, Ep4Railway.MantelClock(), .2f);
    }

    /// <summary>An outline of the picture, as one of a cut-out that hangs in its upper left corner.</summary>
    static string Upright(string outline) => outline.Replace(",", ",-");
}
