namespace Lantern.Graphs;

/// <summary>Begins the current episode anew.</summary>
[Palette("_QEV/Game", "GAM0 Start new game")]
public sealed class Act_PlayNewGame : GraphLogic
{
    public void In() => GameManager.Instance.NewGame(true);
}
