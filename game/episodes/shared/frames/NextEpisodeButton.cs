namespace Lantern.Graphs;

/// <summary>Goes on to the next episode of the season: continued when it was begun and not finished, else anew. Not offered when the build has none.</summary>
public abstract class NextEpisodeButton : Graph
{
    readonly string episode;
    readonly AchievementIds[] finished;

    /// <param name="finished">One of them is granted at that episode's end.</param>
    protected NextEpisodeButton(string episode, params AchievementIds[] finished)
    {
        (this.episode, this.finished) = (episode, finished);
        OnReact(GoOn);
        OnCustomEvent("TRANSLATE_TEXTS", Offer);
    }

    async Chain GoOn()
    {
        CutsceneStart();
        if (HasSavegameEpisode(episode) && !finished.Any(AchIsGranted))
            EpisodeContinue(episode);
        else
            EpisodeNewGame(episode);
        SetStringStat(Season.Of(episode).Statistic, episode);
        PlaySound("CLICK");
    }

    async Chain Offer()
    {
        if (!EpisodeAvailable(episode))
            DisableObject(Self);
    }
}
