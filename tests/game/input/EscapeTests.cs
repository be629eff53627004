using static Lantern.InputManager;
using static Lantern.LogicManager;

namespace Lantern.Tests;

public sealed class EscapeTests
{
    static GameManager Game => GameManager.Instance;

    /// <summary>Both can fall into one frame.</summary>
    [Fact]
    public void A_cutscene_that_ends_behind_the_pause_menu_has_ended()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.AwaitControl();

        Game.Logic.StartCutscene();
        Game.Logic.Pause();
        Game.Logic.EndCutscene();
        Assert.Equal((LogicStates.Pause, CursorModes.Custom), (Game.Logic.CurrentState, Game.Input.CurrentCursorMode));
        player.Press("Continue");

        Assert.Equal((LogicStates.Interactive, CursorModes.Normal), (Game.Logic.CurrentState, Game.Input.CurrentCursorMode));
    }

    /// <summary>Somebody hammers on the key, more or less quickly, while the trunk is opened, and clicks away what he thinks of it.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(16)]
    [InlineData(40)]
    public void Escape_again_and_again_loses_nothing(int frames)
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.Tap("INT_TRUNK");
        player.Tap("INT_KEY");
        player.Use("INV_KEY", "CMB_TRUNK");
        World.Current.Devices.Mouse.MoveTo(300, 900);

        for (var frame = 0; frame < 60 * 20; frame++)
        {
            if (frame % frames == 0)
                PressEscape();
            if (frame % 50 == 0)
                Click();
            player.Rest(World.FrameSeconds);
        }
        player.Rest(1);
        if (Game.Logic.IsPaused)
            player.Press("Continue");

        player.Tap("INT_TRUNK_OPEN");
        Assert.True(player.Has("INV_BELL"));
        player.Pause();
    }

    /// <summary>Whoever presses on while the screen is still dark does not ask for a menu when it clears.</summary>
    [Fact]
    public void Impatience_opens_no_menu()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("house_hall", furnish: Guesthouse.Build);
        while (Game.CurrentRoom?.CurrState != Room.RoomStates.PLAYING)
            player.Rest(.1f);
        for (var press = 0; press < 20; press++)
        {
            PressEscape();
            player.Rest(.3f);
            Assert.False(Game.Logic.IsPaused);
        }
        player.Rest(1);
        player.Pause();
    }

    static void PressEscape()
    {
        World.Current.Devices.Keys.Press(Key.Escape);
        World.Current.Devices.Keys.Release(Key.Escape);
    }

    static void Click()
    {
        World.Current.Devices.Mouse.Press();
        World.Current.Devices.Mouse.Release();
    }
}
