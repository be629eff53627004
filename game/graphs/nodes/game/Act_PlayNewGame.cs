namespace Lantern.Graphs;

/// <summary>Begins the current episode anew.</summary>
public sealed class Act_PlayNewGame : GraphLogic
{
    public void In() => GameManager.Instance.NewGame(true);
}
