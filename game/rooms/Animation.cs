using System.Numerics;

namespace Lantern.Rooms;

/// <summary>Cut-outs one after another, a fade, a way, or things that come and go.</summary>
public sealed record Animation(float Seconds)
{
    /// <summary>What comes and goes does so no faster than this.</summary>
    const float Fade = .4f;

    public IReadOnlyList<Cut> Frames { get; init; } = [];
    public (float From, float To)? Opacity { get; init; }

    /// <summary>From its own place, in world units; it stays where the way ends.</summary>
    public (Vector2 From, Vector2 To)? Way { get; init; }
    public IReadOnlyList<(SceneObject What, float From, float To)> Shows { get; init; } = [];

    internal AnimationClip Clip(string name, Thing of) => new(name, Seconds) { Tracks = [.. Tracks(of)] };

    static void SetAlpha(SpriteRenderer picture, float alpha) => picture.Color = picture.Color with { A = alpha };

    IEnumerable<Track> Tracks(Thing of)
    {
        if (Frames.Count > 0)
            yield return Track.Steps<SpriteRenderer, Sprite>(
                static (picture, sprite) => picture.Sprite = sprite,
                [.. Frames.Select((frame, i) => (i * Seconds / Frames.Count, of.SpriteOf(of.Prop!.Copy(frame))))]
            );
        if (Opacity is var (from, to))
            yield return Track.Numbers<SpriteRenderer>(SetAlpha, (0, from), (Seconds, to));
        // what begins with an empty look was invisible
        else if (Frames.Count > 0 && of.Prop!.Opacity == 0)
            yield return Track.Numbers<SpriteRenderer>(SetAlpha, (0, 1));
        if (Way is var (start, end))
        {
            var place = of.Object.LocalPosition;
            yield return Track.Vectors<SceneObject>(
                static (thing, at) => thing.LocalPosition = at,
                (0, place + new Vector3(start, 0)),
                (Seconds, place + new Vector3(end, 0))
            );
        }
        foreach (var (what, shown, gone) in Shows)
        {
            var fade = MathF.Min(Fade, (gone - shown) / 4);
            yield return Track.Numbers<SpriteRenderer>(SetAlpha, (shown, 0), (shown + fade, 1), (gone - fade, 1), (gone, 0)).On(what);
        }
    }
}
