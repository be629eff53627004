namespace Lantern.Graphs;

/// <summary>Goes on with the current episode where it was saved.</summary>
public sealed class Act_PlayContinue : GraphLogic
{
    public void In() => GameManager.Instance.ContinueGame(true);
}
