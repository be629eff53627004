using System.Numerics;

namespace Lantern;

/// <summary>A hint that is there while the pointer moves, and for a while after.</summary>
public sealed class ShowOnMouseMoving : Behaviour
{
    SpriteRenderer? sprite;
    FloatingText? ft;
    Collider? _collider2D;
    Vector2 lastMousePosition;
    float alpha;
    float coolDownTimeLeft;

    /// <summary>Pixels, squared, that count as moving.</summary>
    public float MouseThreshold { get; set; } = 20;

    /// <summary>In a second.</summary>
    public float FadeInSpeed { get; set; } = 1;
    public float FadeOutSpeed { get; set; } = 1;
    public float CoolDownTime { get; set; } = 4;

    /// <summary>Set while the cursor of a game controller moves.</summary>
    public bool CursorMoved { get; set; }

    protected override void OnCreate()
    {
        (sprite, ft, _collider2D) = (Get<SpriteRenderer>(), Get<FloatingText>(), Get<Collider>());
        lastMousePosition = World.Current.Devices.Mouse.Position;
        Show();
    }

    protected override void Update()
    {
        var position = World.Current.Devices.Mouse.Position;
        var mouseVisible = Vector2.DistanceSquared(position, lastMousePosition) > MouseThreshold;
        lastMousePosition = position;
        coolDownTimeLeft = mouseVisible || CursorMoved ? CoolDownTime : coolDownTimeLeft - World.Current.Step;
        alpha = Math.Clamp(alpha + (coolDownTimeLeft > 0 ? FadeInSpeed : -FadeOutSpeed) * World.Current.Step, 0, 1);
        Show();
    }

    /// <summary>It can be touched as soon as it can be seen well.</summary>
    void Show()
    {
        if (_collider2D != null)
            _collider2D.Enabled = alpha > .75f;
        if (sprite != null)
            sprite.Color = sprite.Color with { A = alpha };
        if (ft != null)
            ft.TextColor = ft.TextColor with { A = alpha };
    }
}
