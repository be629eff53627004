namespace Lantern.Rooms;

/// <summary>The titles, seen from the stage: the old scenery is flown out, the call boy goes his round, the crows come in, the bed is set down, and the doctor is let down on strings.</summary>
public sealed class ep8_opening : TitlesRoom
{
    const int Boards = 860;
    const float SecondsACall = 12;

    static readonly (int Y, int Rise)[] tiers = [(250, 230), (400, 130), (550, 30)];
    static readonly int[] minutesToGo = [35, 20, 10, 5];

    protected override void Build()
    {
        (Mood, Glare) = (Ep8BackstageMoods.Gilding, .1f);
        Backlight(960, 420, 1300, .96f);
        foreach (var (y, rise) in tiers)
            Paste(960, y, Ep8Circle.Tier(rise), .44f);
        Paste(960, 100, Ep8Circle.Tier(330), .44f);
        Paste(960, 790, Stalls(26), .72f, .62f);
        Paste(960, 840, Stalls(19), .62f, .84f);
        Murk(960, 480, 1400, .6f);
        Mass(.03f, $"-9,{Boards} 1929,{Boards} 1929,1090 -9,1090");
        Paste(960, Boards + 6, Ep8Rigging.Footlights(9, 220), .03f, .8f);
        var clock = Calls();
        Audience();
        Bed();
        Doctor();
        Scenery();
        CallBoy();
        Curtains();

        LogoCard().With(new ep8_custom_event_showimage_Component { IMAGE_TO_HIDE = clock.Object });
        var hint = Hint(1560, 36);
        var sequence = Sequence().Raises("OpeningSequence", 50, "SHOWQEV-logo");
        for (var call = 0; call < minutesToGo.Length; call++)
            sequence.Raises("OpeningSequence", 1 + call * SecondsACall, $"SHOWcall{call}");
        Runs(
            new ep8_room_opening_Component
            {
                SkipFT = hint,
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = sequence,
            }
        );
    }

    static Cut Stalls(int seats) => new Cut().Repeat(seats, (cut, i) => cut.Box((i - seats / 2f) * 124, -120, 114, 210, 44));

    /// <summary>From 0 to 1 between two moments, gently at both ends.</summary>
    static float Part(float time, float from, float to) => .5f - .5f * MathF.Cos(MathF.PI * Math.Clamp((time - from) / (to - from), 0, 1));

    /// <summary>With each call the clock is nearer to three. Returns the last of its faces.</summary>
    ObjectBuilder Calls()
    {
        ObjectBuilder? before = null;
        foreach (var (call, minutes) in minutesToGo.Index())
        {
            var face = Hang(960, 140, Ep8Circle.Clock(minutes), $"call{call}").TrueSize().Tone(.03f).Hidden().NotSaved();
            before = face.With(new ep8_custom_event_showimage_Component { IMAGE_TO_HIDE = before?.Object });
            Caption($"OPENING_{call + 1}", 3 + call * SecondsACall, (call + 1) * SecondsACall);
        }
        return before!;
    }

    void Audience()
    {
        foreach (var (i, (y, rise)) in tiers.Index())
            Cues.Add(Paste(960, y, Ep8Circle.Crows(rise, i), .12f).Cue.Seen(15 + i * 2.5f, fade: 1.5f));
        Cut[] wings = [FlyingCrow(1), FlyingCrow(.2f), FlyingCrow(-.8f), FlyingCrow(.2f)];
        for (var i = 0; i < 10; i++)
        {
            var (start, side, seat) = (12 + i * .7f, i % 2 * 2 - 1, tiers[i * 3 / 10].Y - 40);
            Cues.Add(
                Paste(960, 500, wings[0], .02f)
                    .Cue.Goes(
                        (start, 960 + side * 1200, 700 - i * 50),
                        (start + 1.6f, 960 + side * 400, 200 + i * 20),
                        (start + 3.4f, 960 - side * (90 + i * 40), seat)
                    )
                    .Grows(time => 1.5f - Part(time, start, start + 3.4f))
                    .Mirrored(_ => side > 0)
                    .Cycles(8 + i % 3, wings)
                    .Seen(start, start + 3.6f)
            );
        }
    }

    void Bed()
    {
        var bed = Ep8Rigging.Flown(Ep8Child.InBed(), 320, 1000);
        Cues.Add(Paste(700, Boards, bed, .02f, .9f).Cue.Goes(time => new(700, Boards * Part(time, 24, 31) - 20 * (1 - Part(time, 24, 25)))));
    }

    void Doctor()
    {
        var limp = Pose.Idle with { Lean = 8, Nod = 34, NearHand = new(70, 20), FarHand = new(100, -20), NearFoot = new(-30, 26) };
        var strings = new Cut().Repeat(3, (cut, i) => cut.Line(2, (-4 - i * 46, 370 - i * 30), (-10 - i * 20, 1100)));
        Cut[] waking = [.. Enumerable.Range(0, 9).Select(step => People.Zizuvuraz.Draw(Pose.Mix(limp, Pose.Idle, step / 8f)))];
        float Foot(float time) => -30 + (Boards + 30) * Part(time, 35, 41);
        Cues.Add(Paste(1260, Boards, strings, .02f).Cue.Goes(time => new(1260, Foot(time) - 900 * Part(time, 43, 46))));
        Cues.Add(
            Paste(1260, Boards, waking[0], .02f)
                .Cue.Goes(time => new(1260, Foot(time)))
                .Mirrored(_ => true)
                .Looks(time => waking[(int)(8 * Part(time, 42, 43.4f))])
        );
    }

    void Scenery()
    {
        foreach (var (i, flat) in Ep8Backstage.StruckScenery().Index())
        {
            var (x, cue) = (190 + i * 310, 2.5f + i * 5 % 6 * 1.1f);
            Cues.Add(
                Paste(960, Boards, Ep8Rigging.Flown(flat, 80, 700), .04f + i % 2 * .1f, 1.25f).Cue.Goes(time => new(x, Boards - 980 * Part(time, cue, cue + 5)))
            );
        }
    }

    /// <summary>He crosses the stage with his bell, and is gone before the bed comes.</summary>
    void CallBoy()
    {
        const float Size = .9f;
        const float Pace = 104;
        var gait = new Gait(Ep8Playwright.CallBoy, Size * .6f);
        Cues.Add(Paste(960, Boards, gait.After(0), .02f, Size).Cue.Goes(time => new(time * Pace - 200, Boards)).Looks(time => gait.After(time * Pace)));
    }

    void Curtains()
    {
        foreach (var side in new[] { -1, 1 })
            Cues.Add(Paste(960, 0, Playhouse.HouseCurtain(980, Boards), .03f).Cue.Goes(time => new(960 + side * (1360 - 886 * Part(time, 45.5f, 49.5f)), 0)));
    }
}
