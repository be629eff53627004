using System.Numerics;

namespace Lantern.Platform;

/// <summary>What is seen of a control.</summary>
public abstract class Graphic : Behaviour
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Counts besides that of the colour, so that a text can fade and keep its colour.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>The pointer meets it; else it goes through to what is behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Where its object has no rectangle.</summary>
    internal virtual Vector2 OwnSize => default;

    protected internal abstract void Draw(ControlCanvas sketch);
}
