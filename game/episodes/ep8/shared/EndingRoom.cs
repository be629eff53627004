using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The plan of an ending: plates that lie on one another, the first on top, and a label below them.</summary>
public abstract class EndingRoom : LastRoom
{
    const int Strip = 810;

    static readonly Cut[] wings = [FlyingCrow(1), FlyingCrow(.2f), FlyingCrow(-.8f), FlyingCrow(.2f)];

    /// <summary>It fades away as one thing, and uncovers the plate that was written before it.</summary>
    protected ObjectBuilder Plate(string name, Mood mood, Action paint) =>
        PictureGroup(name, () => LastPlate(mood, paint), new(0, 0, Scene.View, Strip)).NotSaved();

    /// <summary>What is left when all plates have gone.</summary>
    protected void LastPlate(Mood mood, Action paint) => Inset(960, Strip / 2f, 0, $"0,0 1920,0 1920,{Strip} 0,{Strip}", () =>
        {
            Mood = mood;
            paint();
        });

    /// <summary>What moves on a plate: it is written after that, and goes with it.</summary>
    protected static float SeenOn(ObjectBuilder plate) => plate.Object.Get<SpriteRenderer>()?.Color.A ?? 1;

    /// <summary>Crows leave over a plate, one behind the other, and grow smaller on their way.</summary>
    protected void CrowsLeave(ObjectBuilder plate, int birds, float size, params (float At, float X, float Y)[] way)
    {
        var (seconds, route) = (way[^1].At, Cue.Through(way));
        Always(
            seconds,
            [
                .. Enumerable
                    .Range(0, birds)
                    .Select(bird =>
                    {
                        float Since(float time) => (time + bird * seconds / birds) % seconds;
                        return Paste(way[0].X, way[0].Y, wings[0], .03f)
                            .Cue.Goes(time => route(Since(time)) + new Vector2(0, bird * 37 % 70 - 35))
                            .Grows(time => size * (1.1f - Since(time) / seconds))
                            .Cycles(7 + bird % 3, wings)
                            .Fades(time => SeenOn(plate) * (Easing.Between(Since(time), 0, .8f) - Easing.Between(Since(time), seconds - 1.5f, seconds)));
                    }),
            ]
        );
    }

    protected void Darken()
    {
        Mood = Moods.Black;
        Glare = 0;
        Haze = 0;
        Mass(0, "-9,-9 1930,-9 1930,1090 -9,1090");
    }

    protected ObjectBuilder Typewriter()
    {
        var label = ScreenText("ending_text", 960, 960, 1260, 200, 44).NotSaved();
        var typed = new LetterByLetterText { text = label.Object.Get<Label>()!, DefaultInterval = .03f };
        typed.text.Alignment = TextAnchor.UpperLeft;
        return label.With(typed).With(new LocalizeLetterByLetterText { letterByLetterTextBehavior = typed });
    }
}
