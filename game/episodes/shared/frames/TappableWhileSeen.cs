namespace Lantern;

/// <summary>Keeps the collider off while the picture is hidden or more than half transparent.</summary>
public sealed class TappableWhileSeen : Behaviour
{
    protected override void LateUpdate() => Get<Collider>()!.Enabled = Get<SpriteRenderer>() is { Enabled: true, Color.A: >= .5f };
}
