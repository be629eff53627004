using System.Numerics;
using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

// Single pictures: things of the room, people, meshes, particles.
public sealed partial class DrawList
{
    static readonly Scene nowhere = new();

    Scene Scene => room?.Scene ?? nowhere;

    void Take(SpriteRenderer renderer, Sprite sprite)
    {
        var (tint, glow) = ColoursOf(renderer);
        if (tint.A <= 0)
            return;
        if (renderer.Material.Texture is { } other)
            sprite = other;
        if (sprite.Prop is { } prop && room != null)
            TakeThing(renderer, sprite, prop, tint, glow);
        else if (sprite.Cut != null)
        {
            TakePerson(renderer, sprite, tint, glow);
            LayLamps(renderer, sprite.Cut.Value, tint.A);
        }
        else if (sprite.Image is { } image)
            LayLocal(renderer, image, sprite.Bounds, tint, glow, mirrored: renderer.FlipX, soft: !sprite.IsCoarse);
    }

    /// <summary>A thing of the plan lies where it was baked, as long as nobody moves it.</summary>
    void TakeThing(SpriteRenderer renderer, Sprite sprite, Prop prop, Color tint, Color glow)
    {
        var (picture, x, y) = baker.Find(sprite.Scene!).Shot(prop).Find(renderer.Lit);
        var nearer = prop.Layer == Layer.Front ? new Vector2(FrontShift(sprite.Place.X), 0) : default;
        var toWorld = renderer.Object.ToWorld;
        if (Fits && !renderer.FlipX && toWorld.M11 > 0 && IsUpright(toWorld, out var size) && size == 1)
        {
            var place = Round(eye.See(renderer.Object.Position) - ViewCorner + From * eye.Pixels - new Vector2(sprite.Place.X, sprite.Place.Y) * eye.Pixels);
            place += corner + nearer + new Vector2(x, y);
            Lay(new(picture, All(picture), Box(place, picture), clip, tint, glow, Soft: false));
            return;
        }
        var unit = Sprite.Unit * room!.Size;
        var left = x / unit - sprite.Place.X / Sprite.Unit;
        var top = sprite.Place.Y / Sprite.Unit - y / unit;
        LayLocal(renderer, picture, new(new(left, top - picture.Height / unit), new(left + picture.Width / unit, top)), tint, glow, renderer.FlipX);
    }

    void TakePerson(SpriteRenderer renderer, Sprite sprite, Color tint, Color glow)
    {
        var position = renderer.Object.Position;
        var place = PlanPlace(position);
        var toWorld = renderer.Object.ToWorld;
        var upright = IsUpright(toWorld, out var stretch);
        var mirrored = renderer.FlipX != toWorld.M11 < 0;
        var size = renderer.Size * MathF.Abs(stretch) * eye.Pixels / baker.Pixels;
        var drawn = PoseCache.SizeFor(size, changes: !upright || renderer.Seen != size);
        renderer.Seen = size;
        if (renderer is { Stands: true, ThrowsShadow: true } && Scene.Deep)
            LayShadow(sprite, eye.See(position), Scene.LeanAt(place.X), mirrored ? -size : size, tint.A);

        var pose = baker.Poses.Find(sprite, Scene, place, drawn, baker.Height, mirrored, renderer.Stands, renderer.Lit);
        if (!upright)
        {
            var unit = Sprite.Unit * baker.Pixels * drawn / renderer.Size;
            var corner = new Vector2(pose.Left, -pose.Top - pose.Picture.Height) / unit;
            var box = new Bounds(corner, corner + new Vector2(pose.Picture.Width, pose.Picture.Height) / unit);
            LayLocal(renderer, pose.Picture, box, tint, glow, renderer.FlipX);
            return;
        }
        var part = size / drawn;
        var fits = MathF.Abs(part - 1) < .004f;
        var foot = fits ? Round(eye.See(position)) : eye.See(position);
        Lay(new(pose.Picture, All(pose.Picture), Around(pose, foot, fits ? 1 : part, mirrored, lean: 0), clip, tint, glow, Soft: !fits));
    }

    void LayLamps(SpriteRenderer renderer, Cut cut, float alpha)
    {
        foreach (var lamp in cut.Lamps)
        {
            var (flame, unit) = (Scene.Mood.FlameColor, renderer.Size / Sprite.Unit);
            var (middle, reach) = (new Vector2(lamp.X, lamp.Y) * unit, new Vector2(lamp.Radius * unit));
            var tint = new Color(flame.Red / 255f, flame.Green / 255f, flame.Blue / 255f, alpha * Math.Clamp(lamp.Power, 0, 1));
            LayLocal(renderer, CharacterPicture.Glow, new(middle - reach, middle + reach), tint, default, renderer.FlipX);
        }
    }

    void LayShadow(Sprite sprite, Vector2 foot, float lean, float size, float alpha)
    {
        var (shadow, part) = baker.Poses.FindShadow(sprite, Scene, baker.Height);
        var place = Around(shadow, foot, part * MathF.Abs(size), size < 0, lean);
        Lay(new(shadow.Picture, All(shadow.Picture), place, clip, Color.White with { A = alpha }));
    }

    /// <summary>Where a pose lies round a foot.</summary>
    /// <param name="lean">How far it runs to the right for each pixel down.</param>
    static Quad Around(CharacterPicture pose, Vector2 foot, float size, bool mirrored, float lean)
    {
        var side = mirrored ? -size : size;
        var (left, right) = (pose.Left * side, (pose.Left + pose.Picture.Width) * side);
        var (top, bottom) = (pose.Top * size, (pose.Top + pose.Picture.Height) * size);
        return new(At(left, top), At(right, top), At(right, bottom), At(left, bottom));

        Vector2 At(float x, float y) => foot + new Vector2(x + lean * y, y);
    }

    /// <summary>A picture that fills a box round its object, however that is turned.</summary>
    void LayLocal(Renderer renderer, SKImage picture, Bounds box, Color tint, Color glow, bool mirrored, bool soft = true)
    {
        var toWorld = renderer.Object.ToWorld;
        var (left, right) = mirrored ? (-box.Min.X, -box.Max.X) : (box.Min.X, box.Max.X);
        var place = new Quad(At(left, box.Max.Y), At(right, box.Max.Y), At(right, box.Min.Y), At(left, box.Min.Y));
        Lay(new(picture, All(picture), place, clip, tint, glow, Soft: soft));

        Vector2 At(float x, float y) => eye.See(Vector3.Transform(new Vector3(x, y, 0), toWorld));
    }

    void Take(MeshRenderer renderer)
    {
        if (renderer.Material.Texture is not { } texture || PictureOf(texture, renderer) is not { } picture)
            return;
        var (tint, glow) = ColoursOf(renderer);
        var mesh = renderer.Mesh;
        var toWorld = renderer.Object.ToWorld;
        for (var i = 0; i + 2 < mesh.Triangles.Length; i += 3)
        {
            var (a, b, c) = (mesh.Triangles[i], mesh.Triangles[i + 1], mesh.Triangles[i + 2]);
            Lay(new(picture, new(From(a), From(b), From(c), From(c)), new(To(a), To(b), To(c), To(c)), clip, tint, glow));
        }

        Vector2 From(int vertex) =>
            new Vector2(mesh.TextureCoordinates[vertex].X, 1 - mesh.TextureCoordinates[vertex].Y) * new Vector2(picture.Width, picture.Height);

        Vector2 To(int vertex) => eye.See(Vector3.Transform(mesh.Vertices[vertex], toWorld));
    }

    void Take(ParticleEmitter emitter)
    {
        if (emitter.Sprite is not { } sprite || PictureOf(sprite, emitter) is not { } picture)
            return;
        var (tint, glow) = ColoursOf(emitter);
        var half = sprite.Bounds.Size / 2 * eye.Unit;
        foreach (var particle in emitter.Particles)
        {
            var middle = eye.See(particle.Place);
            var reach = half * emitter.SizeOf(particle);
            var place = Quad.Of(middle.X - reach.X, middle.Y - reach.Y, middle.X + reach.X, middle.Y + reach.Y);
            Lay(new(picture, All(picture), place, clip, tint with { A = tint.A * emitter.AlphaOf(particle) }, glow));
        }
    }

    /// <summary>The whole picture of a sprite, as a texture.</summary>
    SKImage? PictureOf(Sprite sprite, Renderer renderer)
    {
        if (sprite.Prop is { } prop)
            return room == null ? null : baker.Find(sprite.Scene!).Shot(prop).Plain.Picture;
        if (sprite.Cut == null)
            return sprite.Image;
        return baker.Poses.Find(sprite, Scene, PlanPlace(renderer.Object.Position), 1, baker.Height, mirrored: false, person: true, lit: false).Picture;
    }

    SKPoint PlanPlace(Vector3 world)
    {
        var from = backdrop?.Object.Position ?? default;
        return new(Scene.View / 2 + (world.X - from.X) * Sprite.Unit, Scene.Height / 2 - (world.Y - from.Y) * Sprite.Unit);
    }

    static Quad Box(Vector2 place, SKImage picture) => Quad.Of(place.X, place.Y, place.X + picture.Width, place.Y + picture.Height);

    /// <summary>Neither turned nor stretched to one side only.</summary>
    static bool IsUpright(in Matrix4x4 toWorld, out float size)
    {
        size = toWorld.M22;
        return MathF.Abs(toWorld.M12) < 1e-5f && MathF.Abs(toWorld.M21) < 1e-5f && MathF.Abs(MathF.Abs(toWorld.M11) - toWorld.M22) < 1e-5f;
    }

    static (Color Tint, Color Glow) ColoursOf(Renderer renderer)
    {
        var material = renderer.Material;
        var tint = renderer.Color * material.Color;
        if (!material.Has("_Multiplycolor"))
            return (tint, default);
        var replaced = Math.Clamp(material.GetFloat("_Replace"), 0, 1);
        var multiplied = tint * material.GetColor("_Multiplycolor");
        var glow = Color.Mix(material.GetColor("_Additivecolor"), material.GetColor("_Replacecolor"), replaced);
        return (Color.Mix(multiplied, Color.Black, replaced) with { A = multiplied.A }, glow with { A = 0 });
    }
}
