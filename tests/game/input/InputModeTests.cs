using System.Numerics;
using static Lantern.LogicManager;

namespace Lantern.Tests;

/// <summary>Which device is heard.</summary>
public sealed class InputModeTests : InputTestBase
{
    readonly Joystick joystick = new("Sony", motors: 2);

    [Fact]
    public void A_hand_takes_the_game_controller_where_the_mouse_was_and_a_worn_stick_does_not()
    {
        Arrive(Device.Mouse);
        Devices.Mouse.MoveTo(400, 300);
        Devices.Pad.Plug(joystick);
        Devices.Pad.Lean(PadAxis.LeftX, .2f);
        Player.Rest(.1f);
        Assert.Equal(InputMode.Mouse, Controller.CurrentInputMode);

        Push("Icon Revealer");
        Assert.Equal((InputMode.Gamepad, new Vector2(400, 300)), (Controller.CurrentInputMode, Cursor));
    }

    [Fact]
    public void The_cross_moves_the_cursor_at_its_first_push()
    {
        Arrive(Device.Mouse);
        Devices.Pad.Plug(joystick);
        var clock = PlaceOf("INT_CLOCK");
        Devices.Mouse.MoveTo(clock.X, clock.Y);
        Player.Rest(.1f);
        Push("Swap Choice Right");
        Assert.True(Cursor.X > clock.X + 20);
    }

    [Fact]
    public void A_game_controller_pauses_at_its_first_push()
    {
        Arrive(Device.Mouse);
        Devices.Pad.Plug(joystick);
        Player.Rest(.1f);
        Push("Pause");
        Assert.True(Game.Logic.IsPaused);
    }

    [Theory]
    [InlineData("Back")]
    [InlineData("Swap Choice Left")]
    [InlineData("Generic Interaction")]
    public void A_click_brings_the_mouse_back_until_the_game_controller_is_used(string button)
    {
        Arrive(Device.Pad);
        Click(PlaceOf("INT_CLOCK"));
        Assert.Equal(InputMode.Mouse, Controller.CurrentInputMode);
        Player.Rest(6);
        Assert.Equal(LogicStates.ThinkSkip, Game.Logic.CurrentState);

        Push(button);
        Assert.Equal(InputMode.Gamepad, Controller.CurrentInputMode);
    }

    [Fact]
    public void The_first_touch_counts_and_brings_the_pause_button()
    {
        Arrive(Device.Mouse);
        new FingerHand(World.Current.Frame).Tap(PlaceOf("INT_CLOCK"));
        Assert.Equal((InputMode.Touch, 1), (Controller.CurrentInputMode, Hub.mobile.Get<CanvasGroup>()!.Alpha));
        Player.Rest(6);
        Assert.Equal(LogicStates.ThinkSkip, Game.Logic.CurrentState);
    }

    [Fact]
    public void After_a_touch_a_click_brings_the_mouse_back_but_not_the_echo_of_a_tap()
    {
        Arrive(Device.Mouse);
        new FingerHand(World.Current.Frame).Tap(new(600, 500));
        Click(new(600, 500));
        Assert.Equal(InputMode.Touch, Controller.CurrentInputMode);

        Player.Rest(2);
        Click(PlaceOf("INT_CLOCK"));
        Assert.Equal((InputMode.Mouse, 0), (Controller.CurrentInputMode, Hub.mobile.Get<CanvasGroup>()!.Alpha));
        Player.Rest(6);
        Assert.Equal(LogicStates.ThinkSkip, Game.Logic.CurrentState);
    }

    [Fact]
    public void The_right_button_puts_down_what_is_held_unless_input_is_switched_off()
    {
        Arrive(Device.Mouse);
        Click(Frames.InventoryFrame.Items[0].Get<Rectangle>()!.OnScreen);
        Controller.InputEnabled = false;
        Click(new(600, 500), MouseButton.Right);
        Assert.Equal(LogicStates.Combining, Game.Logic.CurrentState);

        Controller.InputEnabled = true;
        Click(new(600, 500), MouseButton.Right);
        Assert.Equal(LogicStates.Interactive, Game.Logic.CurrentState);
    }

    [Fact]
    public void The_options_know_at_once_of_a_game_controller_that_comes_or_goes()
    {
        Arrive(Device.Mouse);
        Player.Pause();
        Player.Press("Options");
        var (row, pictures) = (Hub.gamepadInput.MappingOption.Object, Hub.gamepadInput.FrameMapping);
        Assert.False(row.Active);

        Devices.Pad.Plug(joystick);
        Player.Rest(.1f);
        Assert.Equal((true, true), (row.Active, pictures.MappingPs4.Active));

        pictures.MappingButton_Click();
        Devices.Pad.Unplug(joystick);
        Player.Rest(.5f);
        Assert.Equal((false, false), (row.Active, Hub.gamepadInput.FrameMappingCanvasGroup.Interactable));
    }

    [Fact]
    public void Only_who_asked_last_hears_of_escape_and_only_once()
    {
        Arrive(Device.Mouse);
        List<string> heard = [];
        Hub.StartCheckEscapeButtons(() => heard.Add("first"));
        Hub.StartCheckEscapeButtons(() => heard.Add("second"));
        for (var press = 0; press < 2; press++)
        {
            Player.Rest(.2f);
            new MouseHand(World.Current.Frame).Pause();
        }
        Assert.Equal(["second"], heard);
    }

    static void Click(Vector2 place, MouseButton button = MouseButton.Left)
    {
        Devices.Mouse.MoveTo(place.X, place.Y);
        Devices.Mouse.Press(button);
        Devices.Mouse.Release(button);
        World.Current.Run(.1f);
    }
}
