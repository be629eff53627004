namespace Lantern.Graphs;

/// <summary>The season has no next episode: the ticket leads to its extras, or to the next season's menu.</summary>
public sealed class ep4_credits_next_episode : Graph
{
    public ep4_credits_next_episode() => OnReact(Leave);

    /// <summary>An edition may set this flag; the story never does.</summary>
    internal static bool LeadsToNextSeason => GameManager.Instance.Flags.GetFlagBool("KORVATH_EDITION_CREDITS");

    async Chain Leave()
    {
        CutsceneStart();
        SetStringStat("LAST_EPISODE_PLAYED_SEASON1", "EP4");
        // the switch clears the flags
        var toNextSeason = LeadsToNextSeason;
        SwitchEpisode("General");
        LoadRoom(toNextSeason ? "general_start" : "general_extras_season1", fadeOut: true);
        PlaySound("CLICK");
    }
}
