using System.Numerics;

namespace Lantern.Platform;

/// <summary>A value that is drawn along its rectangle.</summary>
public sealed class Slider : Behaviour
{
    float value;
    bool isHeld;

    public float Minimum { get; set; }
    public float Maximum { get; set; } = 1;
    public bool WholeNumbers { get; set; }

    /// <summary>Stands where the value is.</summary>
    public Rectangle? Knob { get; set; }

    /// <summary>Reaches from the start to the knob.</summary>
    public Rectangle? Filled { get; set; }

    /// <summary>What the scene binds to it.</summary>
    public Action<float>? Change { get; init; }

    /// <summary>The value is another now, whoever has changed it.</summary>
    public event Action<float>? ValueChanged;

    /// <summary>Kept in its range, and whole where it must be.</summary>
    public float Value
    {
        get => value;
        set
        {
            var wanted = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Minimum, Maximum);
            if (wanted == this.value)
                return;
            this.value = wanted;
            Place();
            Change?.Invoke(wanted);
            ValueChanged?.Invoke(wanted);
        }
    }

    float Share => Maximum > Minimum ? (value - Minimum) / (Maximum - Minimum) : 0;

    protected internal override void OnCreate() => Place();

    protected internal override void Update()
    {
        if (!isHeld)
            return;
        if (CanvasGroup.Allows(Object))
            Value = Minimum + (Maximum - Minimum) * ShareAt(World.Current.Pointers.Position);
        else
            isHeld = false;
    }

    protected internal override void OnPointerDown() => isHeld = true;

    protected internal override void OnPointerUp() => isHeld = false;

    float ShareAt(Vector2 point)
    {
        var place = Interface.PlaceOf(Get<Rectangle>()!);
        return Math.Clamp((point.X - place.Left) / place.Width, 0, 1);
    }

    void Place()
    {
        if (Get<Rectangle>() is not { } box)
            return;
        var start = -box.Size.X * box.Pivot.X;
        if (Knob != null)
            Knob.At = Knob.At with { X = start + box.Size.X * Share };
        if (Filled != null)
            Filled.Size = Filled.Size with { X = box.Size.X * Share };
    }
}
