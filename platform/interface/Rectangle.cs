using System.Numerics;

namespace Lantern.Platform;

/// <summary>How much room a control takes, in pixels of a picture 1080 high.</summary>
public sealed class Rectangle : Behaviour
{
    public Vector2 Size { get; set; }

    /// <summary>The point of the rectangle that lies where its object is, in fractions of the size from the lower left.</summary>
    public Vector2 Pivot { get; set; } = new(.5f);

    /// <summary>From the place of the parent, y up.</summary>
    public Vector2 At
    {
        get => new Vector2(Object.LocalPosition.X, Object.LocalPosition.Y) * Sprite.Unit;
        set => Object.LocalPosition = new(value / Sprite.Unit, Object.LocalPosition.Z);
    }

    /// <summary>Its middle on the screen, from the lower left.</summary>
    public Vector2 OnScreen
    {
        get
        {
            var place = Interface.PlaceOf(this);
            return new(place.MidX, Screen.Height - place.MidY);
        }
    }

    /// <summary>Whether a point of the screen, from its lower left, lies inside.</summary>
    public bool Contains(Vector2 point)
    {
        var (place, at) = (Interface.PlaceOf(this), View.Flip(point));
        return at.X >= place.Left && at.X <= place.Right && at.Y >= place.Top && at.Y <= place.Bottom;
    }
}
