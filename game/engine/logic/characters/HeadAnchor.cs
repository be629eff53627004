namespace Lantern;

/// <summary>Stays over somebody's head, however small the floor makes him, and also when he kneels or sits.</summary>
public sealed class HeadAnchor : Behaviour
{
    /// <summary>Of somebody as large as he is drawn.</summary>
    public float Height { get; set; }

    protected override void LateUpdate()
    {
        var person = Object.Parent?.Get<SpriteRenderer>();
        var top = person?.Sprite?.Bounds.Max.Y ?? Height;
        // a nod or a breath does not move it
        Object.LocalPosition = new(0, (top < .85f * Height ? top : Height) * (person?.Size ?? 1), 0);
    }
}
