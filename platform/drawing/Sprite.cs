using System.Numerics;
using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A picture of the world. It is made when it is first seen; where nothing is drawn it is never made, but its size is known.</summary>
public sealed class Sprite
{
    /// <summary>Pixels of a plan in one world unit.</summary>
    public const float Unit = 108;

    readonly Lazy<Bounds> bounds;

    /// <summary>A cut-out, in the colours of the room where it is seen. It stands on its 0,0.</summary>
    public Sprite(Cut cut)
        : this(() => cut) { }

    /// <summary>A cut-out that is only cut when somebody asks for it.</summary>
    public Sprite(Func<Cut> cut)
    {
        Cut = new(cut);
        bounds = new(() => BoundsOf(Cut.Value));
    }

    /// <summary>A finished picture, centred.</summary>
    public Sprite(SKImage image, float unit = Unit)
    {
        Image = image;
        var half = new Vector2(image.Width, image.Height) / (2 * unit);
        bounds = new(new Bounds(-half, half));
    }

    /// <summary>A thing of a room's own picture, as it lies there.</summary>
    /// <param name="place">Where its object stands, in pixels of the plan.</param>
    public Sprite(Prop prop, Scene scene, SKPoint place)
    {
        (Prop, Scene, Place) = (prop, scene, place);
        bounds = new(() =>
        {
            var body = prop.Body(scene);
            return new(new Vector2(body.Left - place.X, place.Y - body.Bottom) / Unit, new Vector2(body.Right - place.X, place.Y - body.Top) / Unit);
        });
    }

    /// <summary>For the log.</summary>
    public string Name { get; init; } = "";

    /// <summary>Each of its pixels is seen, however large it is shown.</summary>
    public bool IsCoarse { get; init; }

    public Lazy<Cut>? Cut { get; }
    public SKImage? Image { get; }
    public Prop? Prop { get; }
    public Scene? Scene { get; }
    public SKPoint Place { get; }

    /// <summary>The box that it fills round its object's place, in world units.</summary>
    public Bounds Bounds => bounds.Value;

    static Bounds BoundsOf(Cut cut)
    {
        var box = cut.Bounds();
        return new(new Vector2(box.Left, box.Top) / Unit, new Vector2(box.Right, box.Bottom) / Unit);
    }
}
