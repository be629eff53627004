namespace Lantern.Platform;

/// <summary>Shows a part of what is higher than its rectangle. It is drawn along, or moved by its bar.</summary>
public sealed class ScrollView : Behaviour
{
    /// <summary>How far one notch of the wheel moves it.</summary>
    const float Notch = 90;

    float position = 1;
    float? heldAt;

    /// <summary>Hangs from the upper edge.</summary>
    public required Rectangle? Content { get; set; }
    public ScrollBar? Bar { get; set; }

    public event Action? Changed;

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public float Position
    {
        get => position;
        set
        {
            var wanted = Math.Clamp(value, 0, 1);
            if (wanted == position)
                return;
            position = wanted;
            Place();
            Changed?.Invoke();
        }
    }

    float Hidden => MathF.Max(0, (Content?.Size.Y ?? 0) - (Get<Rectangle>()?.Size.Y ?? 0));

    bool IsUnderPointer => World.Current.Pointers.Over?.GetAbove<ScrollView>() == this;

    protected internal override void Start() => Place();

    protected internal override void Update()
    {
        if (Bar.OrNull() is { } bar && bar.Value != position && heldAt == null)
            Position = bar.Value;
        if (World.Current.Devices.Mouse.Wheel is not 0 and var notches && Hidden > 0 && IsUnderPointer)
            Position += notches * Notch / Hidden;
        if (heldAt is not { } from || Hidden == 0)
            return;
        var y = World.Current.Pointers.Position.Y / View.Scale;
        (Position, heldAt) = (position - (y - from) / Hidden, y);
    }

    protected internal override void OnPointerDown() => heldAt = World.Current.Pointers.Position.Y / View.Scale;

    protected internal override void OnPointerUp() => heldAt = null;

    void Place()
    {
        if (Bar.OrNull() is { } bar)
            bar.Value = position;
        if (Content != null && Get<Rectangle>() is { } box)
            Content.At = Content.At with { Y = box.Size.Y * (1 - box.Pivot.Y) + Hidden * (1 - position) };
    }
}
