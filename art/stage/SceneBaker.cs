using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lantern.Art;

/// <summary>Draws a scene into the few pictures that the game lays over one another, on all processors.</summary>
public static class SceneBaker
{
    /// <summary>The backs are drawn in as many strips.</summary>
    const int Parts = 12;

    /// <summary>Pixels of the plan: a thing that fills more is drawn in strips too, or everybody would wait for it.</summary>
    const int Large = Scene.View * Scene.Height / 3;

    /// <summary>Out of focus and cheap: how much smaller front and air are drawn.</summary>
    const int FrontPart = 3;
    const int AirPart = 6;

    /// <param name="height">How high the picture is on the screen: drawn at its own size, it is sharp and costs least.</param>
    public static Baked Bake(Scene scene, int height = Scene.Height)
    {
        var size = height / (float)Scene.Height;
        var rows = height - (int)MathF.Round(scene.Top * size);
        var looks = scene.Looks.ToArray(); // a running animation adds to them
        var props = scene.Drawings.OfType<Prop>().Where(prop => prop.Layer == Layer.Stage || prop.Movable).Concat(looks).ToArray();
        var sprites = new Shot[props.Length];
        (SKImage[] Backs, SKImage Air) behind = ([], null!);
        SKImage front = null!;
        SKImage veil = null!;

        // the longest jobs first
        Run([
            () => behind = BacksAndAir(scene, rows, size),
            () => veil = Paper.Veil(height),
            .. props.Index().OrderBy(one => one.Item.Papers == null).Select(one => (Action)(() => sprites[one.Index] = Shoot(scene, one.Item, size))),
            () => front = Front(scene),
        ]);

        var standing = sprites[..^looks.Length].OrderBy(sprite => Order(sprite.Prop, scene));
        return new(scene, size, behind.Backs, [.. standing], behind.Air, front) { Veil = veil, Looks = sprites[^looks.Length..] };
    }

    static (SKImage[] Backs, SKImage Air) BacksAndAir(Scene scene, int rows, float size)
    {
        var sheets = Enumerable.Range(0, scene.Distances.Count).Append(Drawing.Room).Select(sheet => Record(scene, sheet)).ToArray();
        var backs = sheets.Select((_, sheet) => Blank((int)MathF.Ceiling(scene.WidthOf(sheet) * size), rows, farthest: sheet == 0)).ToArray();
        SKImage air = null!;
        List<Action> jobs = [() => air = Air(scene, sheets)];
        for (var i = 0; i < sheets.Length * Parts; i++)
        {
            var (sheet, strip) = (i / Parts, i % Parts);
            jobs.Add(() => ParallelStrips.Draw(sheets[sheet], backs[sheet], strip, Parts, sheet == 0 ? scene.Mood[0] : SKColors.Empty, size));
        }
        Run(jobs);
        foreach (var sheet in sheets)
            sheet.Dispose();
        return ([.. backs.Select(ParallelStrips.Freeze)], air);
    }

    static void Run(List<Action> jobs) =>
        Parallel.ForEach(Partitioner.Create(jobs, EnumerablePartitionerOptions.NoBuffering), ParallelStrips.CallersCores, job => job());

    /// <summary>Skia's fastest routines serve only the platform's own order of colours.</summary>
    static SKImageInfo Info(int width, int height) => new(Math.Max(1, width), Math.Max(1, height), SKImageInfo.PlatformColorType, SKAlphaType.Premul);

    /// <summary>Nothing is seen through the farthest sheet.</summary>
    static SKBitmap Blank(int width, int height, bool farthest) =>
        ParallelStrips.Blank(Info(width, height).WithAlphaType(farthest ? SKAlphaType.Opaque : SKAlphaType.Premul));

    static (Layer, bool, float) Order(Prop prop, Scene scene) =>
        (prop.CoversPeople ? Layer.Stage : prop.Layer, prop.CoversPeople, prop.Layer == Layer.Stage ? prop.Foot(scene) : 0);

    static SKPicture Record(Scene scene, int sheet)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(scene.Bounds.Size));
        canvas.Translate(0, -scene.Top);
        foreach (var drawing in scene.Drawings.Where(drawing => drawing.IsFixed(Layer.Back) && drawing.Sheet == sheet))
            drawing.Draw(canvas, scene);
        if (sheet == Drawing.Room)
            DrawPools(canvas, scene);
        return recorder.EndRecording();
    }

    /// <summary>One thing alone, as it lies in the picture.</summary>
    public static Shot Shoot(Scene scene, Prop prop, float size) =>
        new(prop, Shoot(scene, prop, size, lit: false), prop.Touchable ? Shoot(scene, prop, size, lit: true) : null);

    static Print Shoot(Scene scene, Prop prop, float size, bool lit)
    {
        var bounds = prop.Bounds(scene, lit);
        bounds.Intersect(scene.Bounds);
        var box = SKRectI.Ceiling(SKMatrix.CreateScale(size, size).MapRect(bounds));
        return new(Paint(scene, prop, size, box, lit), box.Left, box.Top);
    }

    static SKImage Paint(Scene scene, Prop prop, float size, SKRectI box, bool lit)
    {
        var info = Info(box.Width, box.Height);
        if (box.Width * box.Height > Large * size * size)
            return ParallelStrips.Paint(info, Draw);
        using var surface = SKSurface.Create(info);
        Draw(surface.Canvas);
        return surface.Snapshot();

        void Draw(SKCanvas canvas)
        {
            canvas.Translate(-box.Left, -box.Top);
            canvas.Scale(size);
            prop.Draw(canvas, scene, lit);
            if (prop.Layer == Layer.Back && !prop.CoversPeople)
                DrawPapersOn(canvas, scene, prop);
        }
    }

    /// <summary>Papers written after a thing lie on it.</summary>
    static void DrawPapersOn(SKCanvas canvas, Scene scene, Prop prop)
    {
        using var atop = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        canvas.ClipRect(prop.Body(scene));
        canvas.SaveLayer(atop);
        foreach (var later in scene.Drawings.SkipWhile(any => any != prop).Where(later => later.IsFixed(Layer.Back) && later.Sheet == prop.Sheet))
            later.Draw(canvas, scene);
        canvas.Restore();
    }

    static SKImage Front(Scene scene)
    {
        using var surface = SKSurface.Create(Info(scene.Width / FrontPart, scene.Bounds.Height / FrontPart));
        surface.Canvas.Scale(1f / FrontPart);
        surface.Canvas.Translate(0, -scene.Top);
        foreach (var drawing in scene.Drawings.Where(drawing => drawing.IsFixed(Layer.Front)))
            drawing.Draw(surface.Canvas, scene);
        return surface.Snapshot();
    }

    /// <summary>Light in the air, laid over stage and people: the glow of the lamps, and what spills over from the bright paper behind.</summary>
    static SKImage Air(Scene scene, SKPicture[] sheets)
    {
        var info = Info(scene.Width / AirPart, scene.Bounds.Height / AirPart);
        using var behind = SKSurface.Create(info);
        behind.Canvas.Scale(1f / AirPart);
        foreach (var sheet in sheets)
            behind.Canvas.DrawPicture(sheet);
        using var shot = behind.Snapshot();

        using var surface = SKSurface.Create(info);
        surface.Canvas.Clear(SKColors.Black);
        using (var bright = Bright(scene.Mood, scene.Glare))
            surface.Canvas.DrawImage(shot, 0, 0, SKSamplingOptions.Default, bright);
        surface.Canvas.Scale(1f / AirPart);
        surface.Canvas.Translate(0, -scene.Top);
        foreach (var prop in scene.Drawings.OfType<Prop>().Where(prop => prop is { Layer: not Layer.Front, Movable: false }))
        {
            foreach (var lamp in prop.Lamps(scene))
                Prop.Glow(surface.Canvas, scene.Mood.FlameColor, lamp, SKBlendMode.Screen);
        }
        return Luminous(surface);
    }

    /// <summary>On black it is light; laid over a picture, it hides as much of it as it is bright.</summary>
    static SKImage Luminous(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        foreach (ref var pixel in MemoryMarshal.Cast<byte, (byte First, byte Second, byte Third, byte Alpha)>(pixels.GetPixelSpan<byte>()))
        {
            var power = Math.Max(pixel.First, Math.Max(pixel.Second, pixel.Third));
            pixel = (Paler(pixel.First), Paler(pixel.Second), Paler(pixel.Third), power);

            byte Paler(byte part) => (byte)(part + (power - part) / 3);
        }
        return surface.Snapshot();
    }

    /// <summary>Keeps the brightest paper only. By brightness, not by channel: else the glow turns red on black paper.</summary>
    static SKPaint Bright(Mood mood, float glare)
    {
        const float red = .48f;
        const float green = .95f;
        const float blue = .17f;
        const float least = -.96f;
        using var tint = SKColorFilter.CreateBlendMode(OkLab.Mix(SKColors.Black, mood[.96f], glare), SKBlendMode.Modulate);
        using var brightness = SKColorFilter.CreateColorMatrix([
            red,
            green,
            blue,
            0,
            least,
            red,
            green,
            blue,
            0,
            least,
            red,
            green,
            blue,
            0,
            least,
            0,
            0,
            0,
            1,
            0,
        ]);
        return new() { ColorFilter = SKColorFilter.CreateCompose(tint, brightness), ImageFilter = SKImageFilter.CreateBlur(5, 5) };
    }

    static void DrawPools(SKCanvas canvas, Scene scene)
    {
        foreach (var prop in scene.Drawings.OfType<Prop>().Where(prop => !prop.Movable))
            prop.DrawPools(canvas, scene);
    }
}
