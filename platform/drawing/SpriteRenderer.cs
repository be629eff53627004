using System.Numerics;

namespace Lantern.Platform;

/// <summary>Shows a picture at its object's place.</summary>
public class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }

    /// <summary>With a line of light round it: it can be touched now.</summary>
    public bool Lit { get; set; }

    /// <summary>Somebody on the room's floor: the farther back, the smaller.</summary>
    public bool Stands { get; set; }

    /// <summary>Only who stands on a floor throws one.</summary>
    public bool ThrowsShadow { get; set; } = true;

    /// <summary>How large the floor makes it.</summary>
    public float Size => Stands ? World.Current.Find<Backdrop>()?.SizeAt(Object.Position.Y) ?? 1 : 1;

    /// <summary>How large it was in the last picture.</summary>
    internal float Seen { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var box = Sprite?.Bounds ?? default;
            var size = Size;
            var side = FlipX ? -size : size;
            return Bounds.Around([Corner(box.Min.X, box.Min.Y), Corner(box.Max.X, box.Min.Y), Corner(box.Max.X, box.Max.Y), Corner(box.Min.X, box.Max.Y)]);

            Vector2 Corner(float x, float y)
            {
                var place = Object.PointToWorld(new(x * side, y * size, 0));
                return new(place.X, place.Y);
            }
        }
    }
}
