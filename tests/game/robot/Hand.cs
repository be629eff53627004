using System.Numerics;

namespace Lantern.Tests;

/// <summary>Moves the real devices as a player does. Places are pixels of the screen from its lower left.</summary>
/// <param name="frame">Lets one frame of the game pass.</param>
abstract class Hand(Action frame)
{
    public static Hand Of(Device device, Action frame) =>
        device switch
        {
            Device.Mouse => new MouseHand(frame),
            Device.Touch => new FingerHand(frame),
            _ => new PadHand(frame),
        };

    protected static Devices Devices => World.Current.Devices;

    /// <summary>Before the game starts: the device is there.</summary>
    public abstract void TakeUp();

    /// <summary>Over something first, so that it can be seen what lies there.</summary>
    public abstract void Tap(Vector2 place);

    /// <summary>Presses there, and does not let go.</summary>
    public abstract void Grab(Vector2 place);

    /// <summary>Moves there while it is pressed.</summary>
    public abstract void Slide(Vector2 place);

    public abstract void LetGo();

    /// <summary>Whatever is on the screen: a text has been read.</summary>
    public abstract void TapAnywhere();

    /// <summary>Takes an item out of the bar and uses it there.</summary>
    public abstract void Use(Button slot, Vector2 target);

    /// <summary>The same on another item.</summary>
    public virtual void Use(Button slot, Button other) => Use(slot, PlaceOf(other));

    public abstract void Press(Button button);

    /// <summary>To the next page of the episode menu.</summary>
    public virtual void TurnPage(Button arrow) => Press(arrow);

    public abstract void Pause();

    /// <summary>Asks for everything that can be used.</summary>
    public abstract void Reveal(bool on);

    /// <summary>A tap that is aimed there, and happens wherever it gets to.</summary>
    public virtual void Poke(Vector2 place) => Tap(place);

    /// <summary>Like <see cref="Use(Button, Vector2)"/>, but whatever comes between, it does not complain.</summary>
    public virtual void UseHastily(Button slot, Vector2 target) => Use(slot, target);

    /// <summary>As one does with an item, whether or not there is one.</summary>
    public abstract void Drag(Vector2 from, Vector2 to);

    /// <summary>Something else that the device can do.</summary>
    public abstract void Fumble(Random random, Vector2 place);

    protected static Vector2 PlaceOf(Button button) => button.Get<Rectangle>()!.OnScreen;

    protected void Wait(int frames = 2)
    {
        for (; frames > 0; frames--)
            frame();
    }
}
