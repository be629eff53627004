using SkiaSharp;

namespace Lantern.Tests;

static class Sight
{
    /// <summary>What the player sees, on a screen of that size.</summary>
    public static SKBitmap Take(int width, int height)
    {
        (World.Current.Display.Width, World.Current.Display.Height) = (width, height);
        World.Current.Frame();
        using var baker = new TextureBaker { Height = height };
        baker.Wait(World.Current);
        var drawList = new DrawList(baker);
        drawList.Take(World.Current, width, height);
        var picture = new SKBitmap(width, height);
        using var canvas = new SKCanvas(picture);
        CanvasRenderer.Lay(canvas, drawList.Commands);
        return picture;
    }

    /// <summary>Of the lightest point in that part of it.</summary>
    public static byte Brightest(SKRectI part)
    {
        using var picture = Take(480, 270);
        return (from x in Enumerable.Range(part.Left, part.Width) from y in Enumerable.Range(part.Top, part.Height) select picture.GetPixel(x, y).Red).Max();
    }
}
