using System.Numerics;

namespace Lantern.Rooms;

/// <summary>Cut-outs one after another, a fade, a way, or what other things do meanwhile.</summary>
public sealed record Animation(float Seconds)
{
    public IReadOnlyList<Cut> Frames { get; init; } = [];
    public (float From, float To)? Opacity { get; init; }

    /// <summary>From its own place, in world units; it stays where the way ends.</summary>
    public (Vector2 From, Vector2 To)? Way { get; init; }
    public IReadOnlyList<Cue> Cues { get; init; } = [];

    /// <summary>Never plays while it can be touched.</summary>
    public bool IsOutOfReach { get; init; }

    /// <summary>Begins anew at its end.</summary>
    public bool Loops { get; init; }

    /// <summary>The state that follows by itself when this one has ended.</summary>
    public string? Then { get; init; }

    /// <summary>What it tells the behaviours of its object on the way.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>What it moves besides: a turn, a colour, a number of some behaviour.</summary>
    public IReadOnlyList<Track> Also { get; init; } = [];

    internal AnimationClip Clip(string name, ObjectBuilder of) =>
        new(name, Seconds)
        {
            Loops = Loops,
            Events = [.. Events],
            Tracks = [.. Tracks(of), .. Also],
        };

    /// <summary>Of whatever is seen there: a picture, particles, or a text of either kind.</summary>
    internal static void SetAlpha(SceneObject thing, float alpha)
    {
        if (thing.Get<Renderer>() is { } picture)
            picture.Color = picture.Color with { A = alpha };
        if (thing.Get<Graphic>() is { } written)
            written.Color = written.Color with { A = alpha };
        if (thing.Get<FloatingText>() is { } text)
            (text.TextColor, text.ShadowColor) = (text.TextColor with { A = alpha }, text.ShadowColor with { A = alpha * .8f });
    }

    IEnumerable<Track> Tracks(ObjectBuilder of)
    {
        if (Frames.Count > 0)
            yield return Track.Steps<SpriteRenderer, Sprite>(
                static (picture, sprite) => picture.Sprite = sprite,
                [.. Frames.Select((frame, i) => (i * Seconds / Frames.Count, of.SpriteOf(frame, IsOutOfReach)))]
            );
        if (Opacity is var (from, to))
            yield return Track.Numbers<SceneObject>(SetAlpha, (0, from), (Seconds, to));
        // what begins with an empty look was invisible
        else if (Frames.Count > 0 && of.Prop!.Opacity == 0)
            yield return Track.Numbers<SceneObject>(SetAlpha, (0, 1));
        if (Way is var (start, end))
        {
            var place = of.Object.LocalPosition;
            yield return Track.Vectors<SceneObject>(
                static (thing, at) => thing.LocalPosition = at,
                (0, place + new Vector3(start, 0)),
                (Seconds, place + new Vector3(end, 0))
            );
        }
        foreach (var cue in Cues)
            yield return cue.Track(Seconds);
    }
}
