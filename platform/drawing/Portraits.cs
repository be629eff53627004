using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Pictures of those who move about: each pose is drawn when it is first seen, in the room's colours, and kept as long as people use it.</summary>
sealed class Portraits : IDisposable
{
    /// <summary>Sizes differ by so small a part that nobody sees the step; each is drawn for itself, and so always sharp.</summary>
    const int Sizes = 48;

    /// <summary>From how many sides somebody can be lit.</summary>
    const int Sides = 4;

    /// <summary>What was not seen for so many frames goes.</summary>
    const int Memory = 900;

    readonly Dictionary<Pose, Kept> pictures = [];
    readonly Dictionary<Shade, Kept> shadows = [];

    int frame;

    readonly record struct Pose(Sprite Sprite, Mood Mood, int Size, int Pixels, int Side, bool Mirrored, bool Person);

    readonly record struct Shade(Sprite Sprite, Mood Mood, int Size, int Pixels);

    sealed class Kept(Portrait portrait)
    {
        public Portrait Portrait => portrait;
        public int Seen { get; set; }
    }

    public static float Rounded(float size) => MathF.Max(1, MathF.Round(size * Sizes)) / Sizes;

    /// <param name="place">Where he stands in the plan.</param>
    public Portrait Find(Sprite sprite, Scene scene, SKPoint place, float size, int height, bool mirrored, bool person)
    {
        var light = scene.LightFrom(new(place.X, place.Y - 200 * size));
        var side = (int)MathF.Round(light.X * Sides);
        var pose = new Pose(sprite, scene.Mood, (int)MathF.Round(size * Sizes), height, side, mirrored, person);
        if (!pictures.TryGetValue(pose, out var kept))
        {
            var x = side / (float)Sides;
            var from = new SKPoint(mirrored ? -x : x, MathF.Max(MathF.Sqrt(1 - x * x), .25f));
            var tone = scene.ToneAt(place.Y);
            var look = person ? Look.OfPerson(scene.Mood, tone, from) : new Look(scene.Mood, tone, from, 1.5f) { Mist = scene.Mist * (1 - tone) };
            pictures.Add(pose, kept = new(Portrait.Draw(sprite.Cut!.Value, look, size, height / (float)Scene.Height)));
        }
        kept.Seen = frame;
        return kept.Portrait;
    }

    public Portrait FindShadow(Sprite sprite, Scene scene, float size, int height)
    {
        var shade = new Shade(sprite, scene.Mood, (int)MathF.Round(size * Sizes), height);
        if (!shadows.TryGetValue(shade, out var kept))
            shadows.Add(shade, kept = new(Portrait.DrawShadow(sprite.Cut!.Value, scene, size, height / (float)Scene.Height)));
        kept.Seen = frame;
        return kept.Portrait;
    }

    public void Turn()
    {
        frame++;
        Forget(pictures, frame - Memory);
        Forget(shadows, frame - Memory);
    }

    public void Dispose()
    {
        Forget(pictures, int.MaxValue);
        Forget(shadows, int.MaxValue);
    }

    static void Forget<TKey>(Dictionary<TKey, Kept> album, int before)
        where TKey : notnull
    {
        foreach (var (key, kept) in album)
        {
            if (kept.Seen >= before)
                continue;
            album.Remove(key);
            kept.Portrait.Dispose();
        }
    }
}
