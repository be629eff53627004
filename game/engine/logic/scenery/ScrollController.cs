using System.Numerics;

namespace Lantern;

/// <summary>A strip that runs past for ever: whenever it has moved by its length, it jumps back.</summary>
public sealed class ScrollController : Behaviour
{
    float displacement;

    public SpriteRenderer? sprite { get; set; }

    /// <summary>Units in a second, to the left.</summary>
    public float speed { get; set; }
    public float DisplacementMultiplier { get; set; } = 1;

    protected override void OnCreate()
    {
        var width = (sprite?.Bounds.Size.X ?? 0) * DisplacementMultiplier;
        displacement = speed > 0 ? -width : width;
    }

    protected override void Update()
    {
        if (displacement != 0)
            Object.Position = Object.Position with { X = (Object.Position.X - speed * World.Current.Step) % displacement };
    }
}
