/*
 * Fades out, then begins a new game on an episode; In keeps the name in a field for Go, which runs
 * later.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Game", "GAM0 Start new game on episode")]
public sealed class Act_EpisodeNewGame : FadingOutNode
{
    string episode = "";

    public void In(string Episode)
    {
        episode = Episode;
        FadeOut();
    }

    protected override void Go() => GameManager.Instance.SwitchEpisodeAndNewGame(episode, false);
}
