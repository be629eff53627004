using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The titles: the inspector walks on a great wheel that brings the episode round to him, while an old man hangs on the minute hand to keep it from three.</summary>
public sealed class ep4_opening : TitlesRoom
{
    const float Radius = 1500;
    const float DegreesASecond = 3.2f;
    const float ToothDegrees = 2;
    const float ToothHeight = 22;
    const float MinuteHand = 250;

    /// <summary>From then on he lets the wheel carry him off.</summary>
    const float GivesUp = 35;

    /// <summary>The wheel stands still, with the title on top.</summary>
    const float Stops = 50;

    static readonly Vector2 axle = new(760, 720 + Radius);
    static readonly Vector2 dial = new(1560, 320);

    /// <summary>Degrees short of the hour: three times the hand nearly gets there. Then it jumps at two strokes of the bell, and he holds back the third.</summary>
    static readonly Func<float, Vector2> minutes = Cue.Through(
        (0, 80, 0),
        (19, 8, 0),
        (25, 70, 0),
        (33, 6, 0),
        (37, 56, 0),
        (46, 3, 0),
        (Stops, 30, 0),
        (51.6f, 30, 0),
        (52, 14, 0),
        (53.2f, 14, 0),
        (53.6f, 1, 0),
        (54.8f, 1, 0),
        (57.4f, 26, 0)
    );

    protected override void Build()
    {
        (Mood, Glare) = (Ep4OutdoorMoods.LastLight, .2f);
        Heavens(760, 720, .14f, .86f, stars: 500);
        Gleam(760, 680, 1500, 800, .9f, warm: true);
        Works();
        Riders();
        Title();
        GreatWheel();
        Inspector();
        Caption("OPENING_1", 6, 16);
        Caption("OPENING_2", 20, 30);
        Caption("OPENING_3", 34, 44);
        Runs(
            new ep4_room_opening_Component
            {
                SkipFT = Hint(x: 1430),
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = Sequence(),
            }
        );
    }

    /// <summary>Degrees that the wheel has turned; it slows down over its last four seconds.</summary>
    static float Turned(float time)
    {
        var braking = Math.Clamp(time - (Stops - 4), 0, 4);
        return DegreesASecond * (MathF.Min(time, Stops - 4) + braking - braking * braking / 8);
    }

    /// <param name="degrees">From straight up, against the clock.</param>
    static Vector2 Round(Vector2 middle, float radius, float degrees) =>
        middle - radius * new Vector2(MathF.Sin(float.DegreesToRadians(degrees)), MathF.Cos(float.DegreesToRadians(degrees)));

    static Cue OnRim(ObjectBuilder thing, Func<float, float> degrees, float above = 0) =>
        thing.Cue.Goes(time => Round(axle, Radius + above, degrees(time))).Turns(degrees);

    void Works()
    {
        foreach (var (x, y, teeth, way) in new[] { (110, 330, 72, 1), (470, 130, 48, -1), (1200, 180, 40, 1), (1800, 720, 60, -1) })
            Cues.Add(Paste(960, 540, Clockwork.Wheel(teeth), .26f + y / 2400f).Cue.Goes(_ => new(x, y)).Turns(time => way * Turned(time) * 200 / teeth));
        Paste(dial.X, dial.Y, Ep4House.Dial(250).Put(Ep4House.Hand(150), turn: -87), .06f);
        Cues.Add(Paste(dial.X, dial.Y, Ep4House.Hand(MinuteHand), .02f).Cue.Turns(time => minutes(time).X));

        var hanging = People.Rirevezer.Draw(Pose.Idle with { Nod = -24, NearHand = new(16, 136), FarHand = new(24, 132), NearFoot = new(-40, 24) });
        Cues.Add(
            Paste(960, 400, new Cut().Put(hanging, -20, -hanging.Bounds().Bottom + 6), .02f, .46f)
                .Cue.Goes(time => Round(dial, MinuteHand * .8f, minutes(time).X))
                .Turns(time => 7 * MathF.Sin(time * 2))
        );
    }

    void Riders()
    {
        (Cut Thing, float Size)[] riders =
        [
            (Ep4Grounds.EmptyLanternPost(), .5f),
            (Tree(420, 4).Put(Ep4Grounds.Leaves(440, 260, 240, 1, red: true), 0, 330), .9f),
            (Stag(), .5f),
            (Ep4Glasshouse.FromOutside(), .3f),
            (Ep4House.Afar(), .44f),
            (Ep4Grounds.Well(), .42f),
            (Wheelchair(), .66f),
            (Gramophone(), .56f),
            (RockingHorse(), .7f),
            (Ep4Grave.Stone(), .5f),
        ];
        foreach (var (i, (thing, size)) in riders.Index())
            Ride(Paste(960, 700, thing, .34f, size), i * 14 - 14);
    }

    void Title()
    {
        var along = -590f;
        foreach (var word in new[] { "Lantern", "House" })
        {
            foreach (var letter in word.Select(letter => Lettering($"{letter}", 124, dark: true).Raised(ToothHeight + 6)))
            {
                var width = letter.Bounds().Width;
                Ride(Paste(960, 700, letter, .08f), Turned(Stops) + float.RadiansToDegrees((along + width / 2) / Radius));
                along += width + 8;
            }
            along += 60;
        }
    }

    /// <param name="behind">How far the wheel has to turn to bring it to the top.</param>
    void Ride(ObjectBuilder thing, float behind) => Cues.Add(OnRim(thing, time => Math.Clamp(Turned(time) - behind, -70, 70)));

    /// <summary>Only the teeth move, and by one tooth they are where they were.</summary>
    void GreatWheel()
    {
        var teeth = new Cut().Repeat(11, (cut, i) => cut.Put(new Cut().Shape("-17,1490 17,1490 10,1524 -10,1524"), turn: (i - 5) * ToothDegrees));
        for (var arc = -2; arc <= 2; arc++)
        {
            var middle = arc * 11 * ToothDegrees;
            Cues.Add(OnRim(Paste(960, 540, teeth.Raised(-Radius), .03f), time => middle + Turned(time) % ToothDegrees));
        }
        Cues.Add(Paste(axle.X, axle.Y, new Cut().Oval(0, 0, Radius).Flame.Ring(0, 0, Radius - 36, 3).Slit.Ring(0, 0, Radius - 50, 2), .03f).Cue);
    }

    void Inspector()
    {
        const float Size = .6f;
        var (gait, standing) = (new Gait(People.Varaza, Size), People.Varaza.Draw(Pose.Idle with { Nod = -16 }));
        Cues.Add(
            OnRim(Paste(960, 700, standing, .02f, Size), time => MathF.Max(0, Turned(time) - Turned(GivesUp)), ToothHeight)
                .Looks(time => time < GivesUp ? gait.After(float.DegreesToRadians(Turned(time)) * Radius) : standing)
        );
    }
}
