using static Lantern.InputManager;
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>The game stands still behind the menu, and goes on as if there had been none.</summary>
public sealed class PauseTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);

    public PauseTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
    }

    static GameManager Game => GameManager.Instance;

    static LogicManager Logic => Game.Logic;

    public void Dispose() => guest.Dispose();

    [Fact]
    public void A_text_waits_behind_the_menu()
    {
        Logic.ThinkPhrase("CLOCK_DESC");
        guest.Rest(1);
        guest.Pause();
        guest.Rest(5);
        Assert.Equal(Pause, Logic.CurrentState);
        guest.Press("Continue");
        Assert.Equal((ThinkSkip, CursorModes.None), (Logic.CurrentState, Game.Input.CurrentCursorMode));
        guest.AwaitControl();
    }

    /// <summary>In the frame of the key a cutscene ends, or begins.</summary>
    [Theory]
    [InlineData(false, Interactive, CursorModes.Normal)]
    [InlineData(true, NoInteractive, CursorModes.None)]
    public void Who_has_control_after_the_pause_is_who_would_have_had_it(bool begins, LogicManager.LogicStates state, CursorModes cursor)
    {
        if (!begins)
            Logic.StartCutscene();
        Logic.Pause();
        if (begins)
            Logic.StartCutscene();
        else
            Logic.EndCutscene();
        Assert.Equal((Pause, CursorModes.Custom), (Logic.CurrentState, Game.Input.CurrentCursorMode));
        Logic.Resume();
        Assert.Equal((state, cursor), (Logic.CurrentState, Game.Input.CurrentCursorMode));
    }

    /// <summary>The way out is taken once, however often it is asked for.</summary>
    [Fact]
    public void The_menu_leads_out_of_the_story()
    {
        guest.Pause();
        Logic.ExitFromPause();
        Logic.ExitFromPause();
        Logic.TogglePause();
        guest.Rest(1.2f);
        Assert.Equal(("GENERAL", false, 1), (Game.CurrentEpisodePrefix, Logic.IsPaused, (int)World.Current.TimeScale));
        Assert.StartsWith("general_start", World.Current.ActiveScene);
    }

    /// <summary>The story leads on by itself in the second in which he leaves it, or in the one before.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void Who_leaves_between_two_rooms_comes_to_the_menu(bool roomComesFirst, bool fades)
    {
        if (roomComesFirst)
            Game.LoadRoom("house_pantry", doFadeOut: true);
        Logic.Pause();
        Logic.ExitFromPause();
        guest.Rest(.3f);
        Game.LoadRoom("house_pantry", fades);
        guest.Rest(4);
        Assert.StartsWith("general_start", World.Current.ActiveScene);
        guest.AwaitControl();
    }
}
