using System.Numerics;
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>
/// What one thing does while an animation runs: times are seconds from its beginning, places are pixels of the picture.
/// In the plan the thing has to lie whole within the picture, and be written after the papers that it passes.
/// </summary>
public sealed class Cue
{
    readonly ObjectBuilder thing;
    readonly List<Action<float>> doings = [];

    public Cue(ObjectBuilder thing)
    {
        this.thing = thing;
        if (thing.Prop is { } prop)
            prop.Movable = true;
    }

    SceneObject Object => thing.Object;

    /// <summary>One after another, round and round.</summary>
    public static Cut InTurn(IReadOnlyList<Cut> looks, float step) => looks[(int)step % looks.Count];

    /// <summary>A curve through these places, each reached at its time.</summary>
    public static Func<float, Vector2> Through(params (float At, float X, float Y)[] keys)
    {
        return time =>
        {
            var to = 0;
            while (to < keys.Length && keys[to].At <= time)
                to++;
            if (to == 0 || to == keys.Length)
                return Place(Math.Max(0, to - 1));
            var span = keys[to].At - keys[to - 1].At;
            var part = (time - keys[to - 1].At) / span;
            var bend = Speed(to - 1) * (1 - part) - Speed(to) * part;
            return Vector2.Lerp(Place(to - 1), Place(to), Easing.Between(part, 0, 1)) + bend * span * part * (1 - part);
        };

        Vector2 Place(int key) => new(keys[key].X, keys[key].Y);

        Vector2 Speed(int key)
        {
            var (before, after) = (Math.Max(key - 1, 0), Math.Min(key + 1, keys.Length - 1));
            return (Place(after) - Place(before)) / (keys[after].At - keys[before].At);
        }
    }

    /// <summary>A picture or a text; it is not seen before the animation runs.</summary>
    public Cue Seen(float from, float to = 9999, float fade = .4f) =>
        Fades(time => Easing.Between(time, from, from + fade) - Easing.Between(time, to - fade, to));

    /// <inheritdoc cref="Seen"/>
    public Cue Fades(Func<float, float> opacity)
    {
        if (thing.Prop is { } prop)
            prop.Opacity = 0;
        Animation.SetAlpha(Object, 0);
        return Does(time => Animation.SetAlpha(Object, opacity(time)));
    }

    /// <summary>As clearly as the other one.</summary>
    public Cue SeenWith(ObjectBuilder other) => Fades(_ => Opacity(other));

    /// <summary>How clearly that one is seen at the moment.</summary>
    public static float Opacity(ObjectBuilder thing) => thing.Object.Get<Renderer>() is { Enabled: true } picture ? picture.Color.A : 0;

    /// <summary>It is there until the animation runs, or until so many seconds into it.</summary>
    public Cue Vanishes(float at = 0) => Does(time => Animation.SetAlpha(Object, time < at ? 1 : 0));

    public Cue Goes(Func<float, Vector2> way) =>
        Does(time =>
        {
            var place = way(time);
            Object.Position = new(RoomScene.ToWorld(new SKPoint(place.X, place.Y)), Object.Position.Z);
        });

    /// <inheritdoc cref="Through"/>
    public Cue Goes(params (float At, float X, float Y)[] keys) => Goes(Through(keys));

    /// <summary>Round its foot or its nail, against the clock.</summary>
    public Cue Turns(Func<float, float> degrees) => Does(time => Object.LocalRotation = new(0, 0, degrees(time)));

    public Cue Grows(Func<float, float> size) => Does(time => Object.LocalScale = new(size(time), size(time), 1));

    /// <summary>Grows sideways only: what swings towards the viewer and away.</summary>
    public Cue Widens(Func<float, float> width) => Does(time => Object.LocalScale = new(width(time), 1, 1));

    /// <summary>On hinges at that x, towards the viewer or away from him: it is as narrow as the function says.</summary>
    public Cue Swings(float hinge, Func<float, float> width)
    {
        var (x, y) = (thing.X, thing.Y);
        return Widens(width).Goes(time => new(hinge + (x - hinge) * width(time), y));
    }

    public Cue Mirrored(Func<float, bool> mirrored) => Does(time => Object.Get<SpriteRenderer>()!.FlipX = mirrored(time));

    /// <param name="look">Chooses among a few cut-outs; each is drawn once.</param>
    public Cue Looks(Func<float, Cut> look) => Does(time => Object.Get<SpriteRenderer>()!.Sprite = thing.SpriteOf(look(time)));

    public Cue Cycles(float inSecond, params Cut[] looks) => Looks(time => InTurn(looks, time * inSecond));

    internal Track Track(float seconds) => Platform.Track.Numbers<SceneObject>((_, time) => Play(time), (0, 0), (seconds, seconds)).On(Object);

    Cue Does(Action<float> doing)
    {
        doings.Add(doing);
        return this;
    }

    void Play(float time)
    {
        foreach (var doing in doings)
            doing(time);
    }
}
