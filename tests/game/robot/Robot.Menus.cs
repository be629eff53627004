namespace Lantern.Tests;

// Buttons, and the ways from the menus into a story.
public sealed partial class Robot
{
    /// <summary>The one that he began last from the menus.</summary>
    Episode? episode;

    static bool IsInMenus => EpisodeId.Of(Here) == "general" || Here == nameof(SeasonSelector);

    /// <summary>From its season's main menu to its first room: "EP2" by its page, "MS1" by its bill.</summary>
    public void BeginEpisode(string id)
    {
        episode = new(id);
        rooms.Clear();
        Enter(episode.Season.Menu);
        if (episode.IsExtra)
            ChooseExtra(episode);
        else if (id == episode.Season.FirstEpisode)
            Press("Begin");
        else
            ChooseEpisode(episode);
        Await(static () => !IsInMenus || Here == "general_mapping" && HasControl, "the episode", reads: false, seconds: 10);
        if (IsInMenus)
            Press("I have it in hand");
        Await(static () => !IsInMenus, "the episode", reads: false, seconds: 10);
    }

    /// <summary>From its season's main menu, by its page, to where it was saved.</summary>
    public void ContinueEpisode(string id)
    {
        episode = new(id);
        rooms.Clear();
        Enter(episode.Season.Menu);
        OpenPageOf(episode);
        Press(GoOnText);
        Await(static () => !IsInMenus, "the saved game", reads: false, seconds: 10);
    }

    public void Pause()
    {
        Next();
        Await(
            static () => Game is { Ready: true, CanPause: true, CurrentRoom.CurrState: Room.RoomStates.GRAPH_START or Room.RoomStates.PLAYING },
            "a moment in which the game can be paused"
        );
        Rest(.5f);
        hand.Pause();
        Await(static () => Logic.IsPaused, "the pause menu", reads: false, seconds: 1);
        Rest(.5f);
    }

    /// <summary>Presses the button whose text begins so.</summary>
    public void Press(string text)
    {
        Next(text);
        var button = Eyes.Buttons.FirstOrDefault(button => button.Text.StartsWith(text, StringComparison.OrdinalIgnoreCase)).Button;
        if (button == null)
            throw new Stuck($"there is no such button, only {string.Join(" / ", Eyes.Buttons.Select(other => other.Text))}");
        hand.Press(button);
        Rest(.5f);
    }

    void ChooseExtra(Episode extra)
    {
        Press("Extras");
        Enter(extra.Season.Extras);
        Rest(1);
        Press(Game.Locazalization.Localize(extra.Bill));
    }

    void ChooseEpisode(Episode chosen)
    {
        OpenPageOf(chosen);
        Press("From the beginning");
        foreach (var consent in new[] { "Begin all the same", "Begin again" }.Where(text => Eyes.Buttons.Any(button => button.Text == text)))
            Press(consent);
    }

    void OpenPageOf(Episode chosen)
    {
        Press("Episodes");
        Enter(chosen.Season.Episodes);
        for (var page = 0; page < chosen.Page; page++)
        {
            hand.TurnPage(World.Current.Find<EpisodesMenu>()!.BtNext);
            Rest(1);
        }
    }
}
