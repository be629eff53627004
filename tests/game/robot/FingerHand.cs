using System.Numerics;

namespace Lantern.Tests;

sealed class FingerHand(Action frame) : Hand(frame)
{
    /// <summary>Held for so long, an item comes along.</summary>
    const int HoldFrames = 40;

    const int DragFrames = 6;

    public override void TakeUp()
    {
        Devices.Mouse.IsPresent = false;
        Devices.Touches.AreSupported = true;
    }

    public override void Tap(Vector2 place)
    {
        Grab(place);
        Wait(4);
        LetGo();
    }

    public override void Grab(Vector2 place) => Devices.Touches.Begin(1, place.X, place.Y);

    public override void Slide(Vector2 place)
    {
        Devices.Touches.Move(1, place.X, place.Y);
        Wait(1);
    }

    public override void LetGo()
    {
        Devices.Touches.End(1);
        Wait(3);
    }

    public override void TapAnywhere() => Tap(new(Screen.Width / 2, Screen.Height * .6f));

    public override void Use(Button slot, Vector2 target) => Drag(PlaceOf(slot), target);

    public override void Fumble(Random random, Vector2 place)
    {
        Devices.Touches.Begin(1, place.X, place.Y);
        Wait(random.Next(1, 30));
        Devices.Touches.Begin(2, Screen.Width - place.X, place.Y);
        Wait(random.Next(1, 10));
        var first = random.Next(1, 3);
        Devices.Touches.End(first);
        Wait(random.Next(1, 10));
        Devices.Touches.End(3 - first);
        Wait(1);
    }

    public override void Drag(Vector2 from, Vector2 to)
    {
        Grab(from);
        Wait(HoldFrames);
        for (var i = 1; i <= DragFrames; i++)
            Slide(Vector2.Lerp(from, to, (float)i / DragFrames));
        LetGo();
    }

    public override void Press(Button button) => Tap(PlaceOf(button));

    /// <summary>There is a button for it on the screen while there is a finger.</summary>
    public override void Pause() => Press(World.Current.Find<FrameMobile>()!.Object.GetBelow<Button>()!);

    public override void Reveal(bool on)
    {
        for (var finger = 1; finger <= 2; finger++)
        {
            if (on)
                Devices.Touches.Begin(finger, Screen.Width * .3f * finger, Screen.Height * .9f);
            else
                Devices.Touches.End(finger);
        }
    }
}
