using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Pictures of those who move about: each pose is drawn when it is first seen, in the room's colours, and kept as long as people use it.</summary>
sealed class PoseCache : IDisposable
{
    /// <summary>How far from the side light can fall on somebody; else it comes from above.</summary>
    const float Aside = .8f;

    /// <summary>A shadow is soft, so it is drawn that much smaller.</summary>
    const int Soft = 3;

    readonly ImageCache<Pose, CharacterPicture> pictures = new(static pose => pose.Picture);

    /// <param name="Side">From which the light falls; none for his shadow.</param>
    readonly record struct Pose(Sprite Sprite, Mood Mood, int Height, float Size = 1, int? Side = null, bool Person = false, bool Lit = false);

    /// <summary>
    /// The size in which to draw somebody: as large as he is, and so quite sharp; but who walks towards the viewer makes do with the few
    /// drawings of a row, each a little larger than the last.
    /// </summary>
    public static float SizeFor(float size, bool changes) => changes ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(size) * 4) / 4) : MathF.Round(size * 256) / 256;

    /// <param name="place">Where he stands in the plan.</param>
    /// <param name="mirrored">The picture will be turned round, and the light must then fall from its own side.</param>
    public CharacterPicture Find(Sprite sprite, Scene scene, SKPoint place, float size, int height, bool mirrored, bool person, bool lit)
    {
        var light = scene.LightFrom(new(place.X, place.Y - 200 * size));
        var side = (int)MathF.Round(light.X / Aside);
        var pose = new Pose(sprite, scene.Mood, height, size, mirrored ? -side : side, person, lit);
        return pictures.Has(pose, out var kept) ? kept : pictures.Add(pose, Draw(pose, scene, scene.ToneAt(place.Y)));
    }

    /// <summary>In the size of the drawing, and smaller by a part that is told with it.</summary>
    public (CharacterPicture Portrait, float Part) FindShadow(Sprite sprite, Scene scene, int height)
    {
        var shade = new Pose(sprite, scene.Mood, height);
        if (!pictures.Has(shade, out var kept))
            kept = pictures.Add(shade, CharacterPicture.DrawShadow(sprite.Cut!.Value, scene, 1, height / (float)Scene.Height / Soft));
        return (kept, Soft);
    }

    public void Turn() => pictures.Turn();

    public void Dispose() => pictures.Dispose();

    static CharacterPicture Draw(in Pose pose, Scene scene, float tone)
    {
        var light = pose.Side == 0 ? new SKPoint(0, 1) : new SKPoint(pose.Side!.Value * Aside, .6f);
        var look = pose.Person ? Lighting.OfPerson(pose.Mood, tone, light) : new Lighting(pose.Mood, tone, light, 1.5f) { Mist = scene.Mist * (1 - tone) };
        if (pose.Lit)
            look = look.Lit;
        return CharacterPicture.Draw(pose.Sprite.Cut!.Value, look, pose.Size, pose.Height / (float)Scene.Height);
    }
}
