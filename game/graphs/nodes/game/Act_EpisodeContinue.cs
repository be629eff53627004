/*
 * Fades out, then switches to an episode and continues it; the name waits in a field because Go
 * runs after the fade and takes no argument.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Continue game on episode")]
public sealed class Act_EpisodeContinue : FadingOutNode
{
    string episode = "";

    public void In(string Episode)
    {
        episode = Episode;
        FadeOut();
    }

    protected override void Go() => GameManager.Instance.SwitchEpisodeAndContinueGame(episode, false);
}
