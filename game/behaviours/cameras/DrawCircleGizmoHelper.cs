namespace Lantern;

/// <summary>A circle round its object, which only the drawn plan of the room shows.</summary>
public sealed class DrawCircleGizmoHelper : Behaviour
{
    public float radius { get; set; } = 1;
}
