namespace Lantern.Graphs;

/// <summary>Goes on with the current episode where it was saved.</summary>
[Palette("_QEV/Game", "GAM0 Continue game")]
public sealed class Act_PlayContinue : GraphLogic
{
    public void In() => GameManager.Instance.ContinueGame(true);
}
