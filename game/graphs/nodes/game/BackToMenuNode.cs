namespace Lantern.Graphs;

/// <summary>Back to a main menu. The graph goes with its room, so the hub carries on the work.</summary>
public abstract class BackToMenuNode(string menu) : FadingOutNode
{
    public void In() => FadeOut();

    protected override void Go() => GameManager.Instance.StartRoutine(OpenMenu());

    /// <summary>The menu comes also when its episode is on already and the switch is refused.</summary>
    IEnumerator<Wait?> OpenMenu()
    {
        yield return GameManager.Instance.StartRoutine(GameManager.Instance.SwitchEpisodeRoutine("General"));
        GameManager.Instance.LoadRoom(menu, false);
    }
}
