using Lantern.Platform;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>
/// Lays draw commands in the window. Whatever stands still behind all that moves is laid together into one layer, and what stands still before it
/// into another. Where the processor has to do a graphics card's work, only those places are drawn again where something has changed.
/// </summary>
sealed class Compositor(GraphicsDevice device) : IDisposable
{
    /// <summary>So many more still draw commands are worth laying together anew.</summary>
    const int Worth = 4;

    readonly Textures textures = new(device);
    readonly QuadBatch batch = new(device);
    readonly RollingMinimum head = new();
    readonly RollingMinimum tail = new();
    readonly BackBufferProbe keeping = new(device);
    CachedLayers? layers;

    /// <summary>How many draw commands lie on the layer below, and how many on those above.</summary>
    int below;
    int above;

    /// <summary>Whether it looks different from the picture in the window.</summary>
    public bool HasChanged(IReadOnlyList<DrawCommand> commands, int width, int height)
    {
        if (layers?.Whole.Size != new SKSizeI(width, height))
        {
            layers?.Dispose();
            layers = new(device, width, height);
        }
        layers.Changes.Find(commands);
        return layers.Changes.Any;
    }

    /// <inheritdoc cref="Textures.TakeOver"/>
    public SKImage TakeOver(SKImage picture) => textures.TakeOver(picture);

    /// <summary>The window has lost its picture.</summary>
    public void Forget() => layers?.Changes.Forget();

    public void Draw(IReadOnlyList<DrawCommand> commands)
    {
        textures.Turn(commands);
        LayTogether(commands);
        var places = keeping.IsPreserved ? layers!.Changes.Places : layers!.Everywhere;
        var (first, end) = (Lowest(commands, commands.Count), commands.Count - above);
        On(null);
        if (first < below)
        {
            Copy(layers.Below, BlendState.Opaque, places);
            first = below;
        }
        if (above < 2 || first > end)
            end = commands.Count;
        Lay(commands, first, end, places);
        if (end < commands.Count)
            Copy(layers.Above, BlendState.AlphaBlend, places);
        keeping.Mark(batch);
        batch.Finish();
    }

    /// <summary>After the window has shown what was drawn.</summary>
    public void Shown() => keeping.Look();

    /// <summary>What has just been drawn, as a player will see it.</summary>
    public void Save(string file)
    {
        var info = new SKImageInfo(layers!.Whole.Width, layers.Whole.Height, SKColorType.Rgb888x, SKAlphaType.Opaque);
        var pixels = new byte[info.BytesSize];
        device.GetBackBufferData(pixels);
        using var picture = SKImage.FromPixelCopy(info, pixels);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        layers?.Dispose();
        keeping.Dispose();
        textures.Dispose();
        batch.Dispose();
    }

    /// <param name="layer">None is the window.</param>
    void On(RenderTarget2D? layer)
    {
        device.SetRenderTarget(layer);
        device.Viewport = new(0, 0, layers!.Whole.Width, layers.Whole.Height);
        batch.Begin(layers.Whole.Width, layers.Whole.Height);
    }

    void LayTogether(IReadOnlyList<DrawCommand> commands)
    {
        var changes = layers!.Changes;
        if (HasTurned(ref below, changes.Head, head.Least(changes.Head)))
            LayOn(layers.Below, commands, 0, below);
        if (HasTurned(ref above, changes.Tail, tail.Least(changes.Tail)))
            LayOn(layers.Above, commands, commands.Count - above, commands.Count);
    }

    /// <summary>Whether a layer has to be laid anew, since some draw command on it has changed, or since many more have come to rest.</summary>
    static bool HasTurned(ref int laid, int still, int calm)
    {
        if (laid <= still && calm < laid + Worth)
            return false;
        laid = calm;
        return laid > 0;
    }

    void LayOn(RenderTarget2D layer, IReadOnlyList<DrawCommand> commands, int first, int end)
    {
        On(layer);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        Lay(commands, Math.Max(first, Lowest(commands, end)), end, layers!.Everywhere);
        batch.Finish();
    }

    void Copy(RenderTarget2D layer, BlendState how, IReadOnlyList<SKRectI> places)
    {
        var whole = Quad.Of(layers!.Whole);
        batch.SetTexture(layer, how, soft: false, default);
        for (var i = 0; i < places.Count; i++)
            batch.Add(whole, whole, layers.Whole, places[i], Color.White);
    }

    void Lay(IReadOnlyList<DrawCommand> commands, int first, int end, IReadOnlyList<SKRectI> places)
    {
        for (var i = first; i < end; i++)
        {
            var (command, touched) = (commands[i], commands[i].Touched);
            for (var j = 0; j < places.Count; j++)
            {
                if (touched.IntersectsWith(places[j]))
                    Lay(command, SKRectI.Intersect(touched, places[j]));
            }
        }
    }

    void Lay(in DrawCommand command, SKRectI place)
    {
        var (texture, corner, parts) = textures.Find(command.Picture);
        batch.SetTexture(texture, command.IsOpaque ? BlendState.Opaque : BlendState.AlphaBlend, command.Soft, command.Glow);
        foreach (var part in parts)
            batch.Add(command.From, command.To, part, place, command.Tint, corner);
    }

    /// <summary>What lies below a paper that covers the whole window need not be drawn.</summary>
    int Lowest(IReadOnlyList<DrawCommand> commands, int end)
    {
        for (var i = end - 1; i > 0; i--)
        {
            if (commands[i].Covers(layers!.Whole))
                return i;
        }
        return 0;
    }
}
