/*
 * Turns a press on the bar into a value from 0 to 1: while it is held, Update reads the pointer,
 * and the setter clamps the result and moves the knob.
 */
namespace Lantern.Platform;

/// <summary>How far a scroll view has come: 1 is the top.</summary>
public sealed class ScrollBar : Behaviour
{
    float value = 1;
    bool isHeld;

    /// <summary>Stands where the value is.</summary>
    public Rectangle? Knob { get; set; }

    public float Value
    {
        get => value;
        set
        {
            // With a box 400 high and a knob 40 high, 1 puts the knob at 180, 0 at -180.
            this.value = Math.Clamp(value, 0, 1);
            if (Knob != null && Get<Rectangle>() is { } box)
                Knob.At = Knob.At with { Y = (box.Size.Y - Knob.Size.Y) * (this.value - .5f) };
        }
    }

    protected internal override void Update()
    {
        if (!isHeld || Get<Rectangle>() is not { } box)
            return;
        var place = Interface.PlaceOf(box);
        Value = (place.Bottom - View.Flip(World.Current.Pointers.Position).Y) / place.Height;
    }

    protected internal override void OnPointerDown() => isHeld = true;

    protected internal override void OnPointerUp() => isHeld = false;
}
