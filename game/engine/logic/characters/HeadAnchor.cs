namespace Lantern;

/// <summary>Stays over somebody's head, however small the floor makes him.</summary>
public sealed class HeadAnchor : Behaviour
{
    /// <summary>Of somebody as large as he is drawn.</summary>
    public float Height { get; set; }

    protected override void LateUpdate() => Object.LocalPosition = new(0, Height * (Object.Parent?.Get<SpriteRenderer>()?.Size ?? 1), 0);
}
