using System.Numerics;

namespace Lantern.Platform;

/// <summary>Small pictures that rise, fall or drift from its object's place, and fade.</summary>
public sealed class ParticleEmitter : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Switched off, no new ones come, and those in the air live on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>New ones in a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>How long each is seen.</summary>
    public float Seconds { get; set; } = 2;

    /// <summary>How far round the place they begin.</summary>
    public Vector2 Spread { get; set; }

    /// <summary>Units in a second.</summary>
    public Vector2 Speed { get; set; } = new(0, 1);

    /// <summary>How much the speed of one differs from that of another.</summary>
    public Vector2 Scatter { get; set; } = new(.2f, .2f);

    /// <summary>What is added to the speed in a second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>How large they are when they come and when they go.</summary>
    public (float From, float To) Size { get; set; } = (1, 1);

    public override Bounds Bounds => new(new(Object.Position.X, Object.Position.Y), new(Object.Position.X, Object.Position.Y));

    public void Stop() => Emits = false;
}
