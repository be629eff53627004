namespace Lantern.Graphs;

public sealed class Node_CondIsPlayingMusic : GraphLogic
{
    public bool True { get; private set; }
    public bool False => !True;

    public void In() => True = GameManager.Instance.Audio.IsPlayingMusic;
}
