namespace Lantern;

/// <summary>What runs a menu room beside its graph.</summary>
public abstract class Menu : Behaviour
{
    const float Refresh = .5f;

    /// <summary>The key that leads back, as it looks for fingers and mice, on one console, and on a game controller.</summary>
    public SceneObject? backButton { get; set; }
    public SceneObject? backButtonPs4 { get; set; }
    public SceneObject? backButtonOtherConsoles { get; set; }

    /// <summary>The way to the options, and back.</summary>
    public SceneObject? optionsButton { get; set; }

    protected static GameManager Game => GameManager.Instance;

    /// <summary>The game has started up, and no other room is on its way.</summary>
    protected static bool IsFree => Game.Ready && Game.RoomBeingLoaded == "";
    protected static bool IsPlayed => Game.CurrentRoom is { CurrState: Room.RoomStates.PLAYING };
    protected static bool HasGameController => World.Current.Devices.Pad.Joysticks is [{ Name: not "" }, ..];

    protected static void Click() => Game.Audio.PlaySfx("CLICK");

    protected static void Go(string room)
    {
        Click();
        Game.LoadRoom(room, true);
    }

    /// <summary>A game controller begins with the button that comes first. The others follow it as before, round the end.</summary>
    protected void BeginWithOptions()
    {
        foreach (var next in optionsButton?.Parent?.Children.SkipWhile(child => child != optionsButton).Reverse().ToArray() ?? [])
            next.LieLowest();
    }

    /// <summary>From here on the player can pause the episode that begins.</summary>
    protected static void WatchForPause()
    {
        if (World.Current.Find<Controller>() is { } controller)
            EscapeWatcher.Install(controller.DoTogglePause);
    }

    /// <summary>What is kept of the menus themselves belongs to them, whatever episode the build begins with.</summary>
    protected static void SaveMenus()
    {
        if (Game.CurrentEpisodePrefix == "GENERAL")
            Game.Savegame.SaveEpisode(Game.CurrentEpisodePrefix);
    }

    protected IEnumerator<Wait?> checkBackButtons()
    {
        while (true)
        {
            backButton?.Active = !HasGameController;
            backButtonOtherConsoles?.Active = HasGameController;
            backButtonPs4?.Active = false;
            yield return Wait.Seconds(Refresh);
        }
    }

    /// <summary>The player can see the room, and use it.</summary>
    protected static Wait UntilOpen() => Wait.For(() => IsPlayed && !Game.WaitingForFinishFade);
}
