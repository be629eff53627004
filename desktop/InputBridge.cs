/*
 * Passes input on to Devices in two ways: Hear turns SDL messages for keys, mouse and fingers into
 * calls as they arrive, and Feed polls the controllers, which are merged into one pad. Feed also
 * asks for the pointer's position for a number of frames after the start and after each message
 * that moves the window. Plug keeps the joysticks in step with the connected controllers. Dispose
 * has to be called to stop hearing messages.
 */
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Joystick = Lantern.Platform.Joystick;

namespace Lantern.Desktop;

/// <summary>Copies mouse, touch, keyboard and game controller input into the world's devices.</summary>
sealed class InputBridge : IDisposable
{
    /// <summary>
    /// Looked up by the key code of a message; a code that is missing here is ignored. Two codes
    /// may give the same key, as 40 and 88 do for Enter.
    /// </summary>
    static readonly Dictionary<int, Key> keys = new()
    {
        [41] = Key.Escape,
        [44] = Key.Space,
        [42] = Key.Backspace,
        [40] = Key.Enter,
        [88] = Key.Enter,
        [76] = Key.Delete,
        [80] = Key.Left,
        [79] = Key.Right,
        [82] = Key.Up,
        [81] = Key.Down,
        [58] = Key.F1,
        [59] = Key.F2,
        [60] = Key.F3,
        [61] = Key.F4,
        [67] = Key.F10,
        [30] = Key.Digit1,
        [31] = Key.Digit2,
        [89] = Key.Keypad1,
        [90] = Key.Keypad2,
    };

    /// <summary>Frames in which the mouse is looked for when the window has moved: the system takes a while to say where the window is.</summary>
    const int Searches = 30;

    /// <summary>
    /// The triggers count as plain buttons; FeedPads passes on only the sticks as axes.
    /// </summary>
    static readonly (Buttons Theirs, PadButton Ours)[] buttons =
    [
        (Buttons.A, PadButton.A),
        (Buttons.B, PadButton.B),
        (Buttons.X, PadButton.X),
        (Buttons.Y, PadButton.Y),
        (Buttons.LeftShoulder, PadButton.LeftShoulder),
        (Buttons.RightShoulder, PadButton.RightShoulder),
        (Buttons.LeftTrigger, PadButton.LeftTrigger),
        (Buttons.RightTrigger, PadButton.RightTrigger),
        (Buttons.Start, PadButton.Start),
        (Buttons.Back, PadButton.Select),
        (Buttons.DPadUp, PadButton.Up),
        (Buttons.DPadDown, PadButton.Down),
        (Buttons.DPadLeft, PadButton.Left),
        (Buttons.DPadRight, PadButton.Right),
    ];

    readonly Devices devices;
    readonly nint handle;
    /// <summary>
    /// Starts full, so that the pointer is also looked for in the first frames and not just after a
    /// move.
    /// </summary>
    int searches = Searches;
    readonly Joystick?[] joysticks = new Joystick?[GamePad.MaximumGamePadCount];
    /// <summary>
    /// The states of this frame, under the same index as the joysticks. FeedPads fills them all
    /// before IsDown and Farthest compare them.
    /// </summary>
    readonly GamePadState[] pads = new GamePadState[GamePad.MaximumGamePadCount];

    public InputBridge(Devices devices, GameWindow window)
    {
        (this.devices, handle) = (devices, window.Handle);
        // Subscribed before Listen is called, so that no message can come in between unheard.
        SdlEvents.Received += Hear;
        SdlEvents.Listen();
        window.TextInput += (_, typed) =>
        {
            // Control characters such as Backspace are no text; Hear reports those keys by their
            // codes.
            if (!char.IsControl(typed.Character))
                devices.Keys.Type(typed.Character.ToString());
        };
    }

    /// <summary>Once a frame, for what says nothing by itself.</summary>
    public void Feed()
    {
        FeedPads();
        if (searches > 0)
            FindMouse();
    }

    /// <summary>
    /// The event is static and would otherwise keep this object alive and feeding Devices.
    /// </summary>
    public void Dispose() => SdlEvents.Received -= Hear;

    /// <summary>
    /// A message whose guard fails, such as an unknown key or mouse button, matches no other case
    /// and is dropped.
    /// </summary>
    void Hear(SdlEvents.Message message)
    {
        switch (message.Kind)
        {
            case SdlEvents.Kind.KeyDown when keys.TryGetValue(message.Key, out var key):
                devices.Keys.Press(key);
                break;
            case SdlEvents.Kind.KeyUp when keys.TryGetValue(message.Key, out var key):
                devices.Keys.Release(key);
                break;
            case SdlEvents.Kind.Window when message.MovesWindow:
                // Starts the count anew, even in the middle of a search.
                searches = Searches;
                break;
            case SdlEvents.Kind.MouseMove:
                devices.Mouse.MoveTo(message.X, Screen.Height - message.Y);
                break;
            case SdlEvents.Kind.ButtonDown when ButtonOf(message) is { } button:
                // Moved first, so that the press lands where the click was, even if no move was
                // heard before it.
                devices.Mouse.MoveTo(message.X, Screen.Height - message.Y);
                devices.Mouse.Press(button);
                break;
            case SdlEvents.Kind.ButtonUp when ButtonOf(message) is { } button:
                devices.Mouse.Release(button);
                break;
            case SdlEvents.Kind.Wheel:
                devices.Mouse.Roll(message.Notches);
                break;
            case SdlEvents.Kind.FingerDown:
                devices.Touches.AreSupported = true;
                // Fingers come as fractions of the window, counted from the top: with a screen of
                // 800 by 600, (.25, .25) becomes (200, 450).
                devices.Touches.Begin(message.Finger, message.FingerX * Screen.Width, (1 - message.FingerY) * Screen.Height);
                break;
            case SdlEvents.Kind.FingerMove:
                devices.Touches.Move(message.Finger, message.FingerX * Screen.Width, (1 - message.FingerY) * Screen.Height);
                break;
            case SdlEvents.Kind.FingerUp:
                devices.Touches.End(message.Finger);
                break;
        }
    }

    void FindMouse()
    {
        // Counts down even when the position isn't used below, so a search ends after 30 calls at
        // the latest unless the window moves again.
        searches--;
        var (x, y) = Sdl.PointerIn(handle);
        if (devices.Mouse.Hovers)
            devices.Mouse.MoveTo(x, Screen.Height - y);
    }

    /// <summary>
    /// Null makes the guards in Hear fail, so other buttons do nothing.
    /// </summary>
    static MouseButton? ButtonOf(SdlEvents.Message message) =>
        message.Button switch
        {
            1 => MouseButton.Left,
            2 => MouseButton.Middle,
            3 => MouseButton.Right,
            _ => null,
        };

    /// <summary>Two of them are one to the game, and many a controller is there twice: what any of them does counts.</summary>
    void FeedPads()
    {
        // All controllers are read before any button is passed on, because the merging below needs
        // every state. Each one vibrates by its own joystick's levels.
        for (var i = 0; i < joysticks.Length; i++)
        {
            pads[i] = GamePad.GetState(i, GamePadDeadZone.None);
            if (pads[i].IsConnected != (joysticks[i] != null))
                Plug(i, pads[i].IsConnected);
            if (joysticks[i] is { } joystick)
                GamePad.SetVibration(i, joystick.Level(0), joystick.Level(1));
        }
        // With no controller plugged in, the pad gets no presses, releases or leans from here.
        if (!Array.Exists(joysticks, static joystick => joystick != null))
            return;
        foreach (var (theirs, ours) in buttons)
        {
            // Asked of all controllers at once: if A is held on one and not on another, passing
            // them on in turn would press and release it in the same frame.
            if (IsDown(theirs))
                devices.Pad.Press(ours);
            else
                devices.Pad.Release(ours);
        }
        devices.Pad.Lean(PadAxis.LeftX, Farthest(static pad => pad.ThumbSticks.Left.X));
        devices.Pad.Lean(PadAxis.LeftY, Farthest(static pad => pad.ThumbSticks.Left.Y));
        devices.Pad.Lean(PadAxis.RightX, Farthest(static pad => pad.ThumbSticks.Right.X));
        devices.Pad.Lean(PadAxis.RightY, Farthest(static pad => pad.ThumbSticks.Right.Y));
    }

    bool IsDown(Buttons button)
    {
        foreach (var pad in pads)
            if (pad.IsButtonDown(button))
                return true;
        return false;
    }

    /// <summary>
    /// Gives the value farthest from the middle with its sign kept: of .02, -.7 and .5 it is -.7.
    /// So a controller lying idle doesn't hold back the one in use. With all at rest it is 0.
    /// </summary>
    float Farthest(Func<GamePadState, float> axis)
    {
        var farthest = 0f;
        foreach (var pad in pads)
            if (MathF.Abs(axis(pad)) > MathF.Abs(farthest))
                farthest = axis(pad);
        return farthest;
    }

    void Plug(int index, bool isThere)
    {
        // The old joystick has to be unplugged while the slot still holds it.
        if (joysticks[index] is { } gone)
            devices.Pad.Unplug(gone);
        // A controller without a name gets an empty one, and the two motors match the levels 0 and
        // 1 read in FeedPads.
        joysticks[index] = isThere ? new(GamePad.GetCapabilities(index).DisplayName ?? "", motors: 2) : null;
        if (joysticks[index] is { } come)
            devices.Pad.Plug(come);
    }
}
