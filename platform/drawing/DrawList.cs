using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>All that is seen in one frame, from back to front: the world through its cameras, and the interface over it.</summary>
public sealed partial class DrawList(TextureBaker baker) : IPainter
{
    static readonly SKImage white = MakeWhite();
    static readonly Quad whole = Quad.Of(0, 0, 1, 1);

    readonly List<DrawCommand> commands = [];
    readonly List<Camera> cameras = [];
    readonly List<Standing> standing = [];
    SKRectI screen;
    SKRectI clip;

    public IReadOnlyList<DrawCommand> Commands => commands;

    /// <summary>Looks anew.</summary>
    public void Take(World world, int width, int height)
    {
        baker.Poses.Turn();
        commands.Clear();
        clip = screen = new(0, 0, width, height);
        Fill(screen, Color.Black);
        TakeWorld(world);
        clip = screen;
        world.Paint(this);
    }

    public void Draw(SKImage picture, SKRect place, Color tint, SKRect? part = null)
    {
        var from = part ?? new SKRect(0, 0, picture.Width, picture.Height);
        var fits = from.Size == place.Size && place.Left == MathF.Round(place.Left) && place.Top == MathF.Round(place.Top);
        Lay(new(picture, Quad.Of(from), Quad.Of(place), clip, tint, Soft: !fits));
    }

    public void Fill(SKRect place, Color colour) => Lay(new(white, whole, Quad.Of(place), clip, colour, Soft: false));

    public void Clip(SKRect? place) => clip = place is { } part ? SKRectI.Intersect(SKRectI.Round(part), screen) : screen;

    void Lay(in DrawCommand command)
    {
        if (command.Tint.A > 0 && !command.Touched.IsEmpty)
            commands.Add(command);
    }

    static SKImage MakeWhite()
    {
        using var pixel = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Opaque));
        pixel.Erase(SKColors.White);
        pixel.SetImmutable();
        return SKImage.FromBitmap(pixel);
    }
}
