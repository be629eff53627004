using System.Numerics;

namespace Lantern.Tests;

sealed class MouseHand(Action frame) : Hand(frame)
{
    public override void TakeUp() => Devices.Mouse.IsPresent = true;

    public override void Tap(Vector2 place)
    {
        Devices.Mouse.MoveTo(place.X, place.Y);
        Wait();
        TapAnywhere();
    }

    public override void Grab(Vector2 place)
    {
        Slide(place);
        Wait(1);
        Devices.Mouse.Press();
    }

    public override void Slide(Vector2 place)
    {
        Devices.Mouse.MoveTo(place.X, place.Y);
        Wait(1);
    }

    public override void LetGo()
    {
        Devices.Mouse.Release();
        Wait();
    }

    public override void TapAnywhere()
    {
        Devices.Mouse.Press();
        Devices.Mouse.Release();
        Wait();
    }

    public override void Use(Button slot, Vector2 target) => Drag(PlaceOf(slot), target);

    public override void Drag(Vector2 from, Vector2 to)
    {
        Tap(from);
        Tap(to);
    }

    public override void Fumble(Random random, Vector2 place)
    {
        var button = (MouseButton)random.Next(3);
        Reveal(random.Next(4) == 0);
        Devices.Mouse.Press(button);
        Wait(random.Next(4));
        Devices.Mouse.MoveTo(place.X, place.Y);
        Wait(random.Next(4));
        Devices.Mouse.Release(button);
        Reveal(false);
    }

    public override void Press(Button button) => Tap(PlaceOf(button));

    public override void Pause()
    {
        Devices.Keys.Press(Key.Escape);
        Devices.Keys.Release(Key.Escape);
        Wait();
    }

    public override void Reveal(bool on)
    {
        if (on)
            Devices.Keys.Press(Key.Space);
        else
            Devices.Keys.Release(Key.Space);
    }
}
