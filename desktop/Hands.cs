/*
 * Polls the mouse, touch panel, keyboard and controllers on each call of Feed and passes what it
 * finds to Devices; typed text comes separately, through the window's TextInput event. The mouse
 * is compared with the state kept from the call before, so just the differences are passed on,
 * while keys and controller buttons are passed on as pressed or released in each call. Plug keeps
 * the joysticks in step with the connected controllers, and FeedPad reads the motor levels back
 * from them. Mouse and touch heights are flipped, because the system counts them from the top and
 * the world from the bottom.
 */
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Microsoft.Xna.Framework.Input.Touch;
using Joystick = Lantern.Platform.Joystick;
using Key = Lantern.Platform.Key;
using Keys = Microsoft.Xna.Framework.Input.Keys;
using Mouse = Microsoft.Xna.Framework.Input.Mouse;

namespace Lantern.Desktop;

/// <summary>Tells the world what the player does with the machine's mouse, screen, keys and game controllers.</summary>
sealed class Hands
{
    /// <summary>
    /// FeedKeys asks only for the keys listed here, so a key without a row never reaches Devices as
    /// a key.
    /// </summary>
    static readonly (Keys Theirs, Key Ours)[] keys =
    [
        (Keys.Escape, Key.Escape),
        (Keys.Space, Key.Space),
        (Keys.Back, Key.Backspace),
        (Keys.Enter, Key.Enter),
        (Keys.Delete, Key.Delete),
        (Keys.Left, Key.Left),
        (Keys.Right, Key.Right),
        (Keys.Up, Key.Up),
        (Keys.Down, Key.Down),
        (Keys.F1, Key.F1),
        (Keys.F2, Key.F2),
        (Keys.F3, Key.F3),
        (Keys.F4, Key.F4),
        (Keys.F10, Key.F10),
        (Keys.D1, Key.Digit1),
        (Keys.D2, Key.Digit2),
        (Keys.NumPad1, Key.Keypad1),
        (Keys.NumPad2, Key.Keypad2),
    ];

    /// <summary>
    /// The triggers count as plain buttons; only the sticks are passed on as axes.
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
    /// <summary>
    /// The index is the controller's number, and null means that none is plugged in there.
    /// </summary>
    readonly Joystick?[] joysticks = new Joystick?[GamePad.MaximumGamePadCount];
    /// <summary>
    /// Starts with all buttons released, so a button already held at the first Feed is passed on as
    /// a press.
    /// </summary>
    MouseState before;

    public Hands(Devices devices, GameWindow window)
    {
        this.devices = devices;
        // Control characters such as Backspace are dropped, because FeedKeys already reports those
        // keys and they are no text.
        window.TextInput += (_, typed) =>
        {
            if (!char.IsControl(typed.Character))
                devices.Keys.Type(typed.Character.ToString());
        };
    }

    public void Feed()
    {
        FeedMouse();
        FeedTouches();
        FeedKeys();
        for (var i = 0; i < joysticks.Length; i++)
            FeedPad(i);
    }

    void FeedMouse()
    {
        var now = Mouse.GetState();
        var mouse = devices.Mouse;
        if (now.Position != before.Position)
            mouse.MoveTo(now.X, Screen.Height - now.Y);
        Turn(now.LeftButton, before.LeftButton, MouseButton.Left);
        Turn(now.RightButton, before.RightButton, MouseButton.Right);
        Turn(now.MiddleButton, before.MiddleButton, MouseButton.Middle);
        // The wheel value is a running total with 120 to a notch: from 240 to 180 gives -0.5, half
        // a notch back.
        if (now.ScrollWheelValue != before.ScrollWheelValue)
            mouse.Roll((now.ScrollWheelValue - before.ScrollWheelValue) / 120f);
        // Stored last, since everything above compares with the older state.
        before = now;

        void Turn(ButtonState button, ButtonState last, MouseButton which)
        {
            if (button == last)
                return;
            if (button == ButtonState.Pressed)
                mouse.Press(which);
            else
                mouse.Release(which);
        }
    }

    void FeedTouches()
    {
        foreach (var touch in TouchPanel.GetState())
        {
            var (x, y) = (touch.Position.X, Screen.Height - touch.Position.Y);
            // Set only once a touch has really come, before the world hears of it.
            devices.Touches.AreSupported = true;
            switch (touch.State)
            {
                case TouchLocationState.Pressed:
                    devices.Touches.Begin(touch.Id, x, y);
                    break;
                case TouchLocationState.Moved:
                    devices.Touches.Move(touch.Id, x, y);
                    break;
                case TouchLocationState.Released:
                    devices.Touches.End(touch.Id);
                    break;
            }
        }
    }

    void FeedKeys()
    {
        var now = Keyboard.GetState();
        // The state is passed on and not the change: a key held for ten calls is pressed ten
        // times.
        foreach (var (theirs, ours) in keys)
        {
            if (now.IsKeyDown(theirs))
                devices.Keys.Press(ours);
            else
                devices.Keys.Release(ours);
        }
    }

    void FeedPad(int index)
    {
        // Without a dead zone the sticks' raw values go on, small drift included.
        var state = GamePad.GetState(index, GamePadDeadZone.None);
        // Differs just when a controller has come or gone since the last call.
        if (state.IsConnected != (joysticks[index] != null))
            Plug(index, state.IsConnected);
        if (joysticks[index] is not { } joystick)
            return;
        foreach (var (theirs, ours) in buttons)
        {
            if (state.IsButtonDown(theirs))
                devices.Pad.Press(ours);
            else
                devices.Pad.Release(ours);
        }
        devices.Pad.Lean(PadAxis.LeftX, state.ThumbSticks.Left.X);
        devices.Pad.Lean(PadAxis.LeftY, state.ThumbSticks.Left.Y);
        devices.Pad.Lean(PadAxis.RightX, state.ThumbSticks.Right.X);
        devices.Pad.Lean(PadAxis.RightY, state.ThumbSticks.Right.Y);
        GamePad.SetVibration(index, joystick.Level(0), joystick.Level(1));
    }

    void Plug(int index, bool isThere)
    {
        // The old joystick is unplugged before its slot is overwritten, for afterwards nothing
        // here refers to it.
        if (joysticks[index] is { } gone)
            devices.Pad.Unplug(gone);
        // Two motors, to match the levels 0 and 1 that FeedPad sends to the vibration.
        joysticks[index] = isThere ? new(GamePad.GetCapabilities(index).DisplayName ?? "", motors: 2) : null;
        if (joysticks[index] is { } come)
            devices.Pad.Plug(come);
    }
}
