using SkiaSharp;

namespace Lantern.Art;

// What its lamps do to the air and to the floor.
public sealed partial class Prop
{
    /// <summary>Its lamps, in pixels of the picture.</summary>
    public IEnumerable<Lamp> Lamps(Scene scene)
    {
        var size = SizeIn(scene);
        foreach (var lamp in Cut.Lamps)
        {
            var at = Place(new(lamp.X, lamp.Y), scene);
            yield return new(at.X, at.Y, lamp.Radius * size, lamp.Power);
        }
    }

    public static void Glow(SKCanvas canvas, SKColor flame, in Lamp lamp, SKBlendMode blend, float power = 1)
    {
        var alpha = Math.Clamp(lamp.Power, 0, 1) * 150 * power;
        SKColor[] colors = [flame.WithAlpha((byte)alpha), flame.WithAlpha((byte)(alpha * .38f)), flame.WithAlpha((byte)(alpha * .1f)), flame.WithAlpha(0)];
        using var paint = new SKPaint { BlendMode = blend, Shader = Gradient.Round(new(lamp.X, lamp.Y), lamp.Radius, colors, [0, .22f, .6f, 1]) };
        canvas.DrawCircle(lamp.X, lamp.Y, lamp.Radius, paint);
    }

    /// <summary>Every strong lamp lays a pool of light on the floor below it.</summary>
    internal void DrawPools(SKCanvas canvas, Scene scene)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, scene.WallFoot, scene.Width, Scene.Height));
        foreach (var lamp in StrongLamps(scene))
            DrawPool(canvas, scene, lamp, MathF.Max(y, scene.WallFoot));
        canvas.Restore();
    }

    IEnumerable<Lamp> StrongLamps(Scene scene) => Layer == Layer.Stage ? Lamps(scene).Where(lamp => lamp.Power >= .6f) : [];

    SKRect PoolBounds(in Lamp lamp, Scene scene)
    {
        var (floor, depth) = (MathF.Max(y, scene.WallFoot), lamp.Radius * .3f);
        return new(lamp.X - lamp.Radius, floor - depth, lamp.X + lamp.Radius, floor + MathF.Max(depth, scene.Wet ? 250 : 0));
    }

    static void DrawPool(SKCanvas canvas, Scene scene, Lamp lamp, float y)
    {
        var flame = scene.Mood.FlameColor;
        var radius = lamp.Radius * .9f;
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.Save();
        canvas.Translate(lamp.X, y);
        canvas.Scale(1, .30f);
        paint.Shader = Gradient.Round(default, radius, [flame.WithAlpha(80), flame.WithAlpha(34), flame.WithAlpha(0)], [0, .45f, 1]);
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
        if (!scene.Wet)
            return;
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6);
        paint.Shader = Gradient.Down(y, y + 230, [flame.WithAlpha(0), flame.WithAlpha(120), flame.WithAlpha(0)], [0, .35f, 1]);
        canvas.DrawRoundRect(lamp.X - 15, y, 30, 230, 15, 15, paint);
    }
}
