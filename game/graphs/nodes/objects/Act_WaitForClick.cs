namespace Lantern.Graphs;

/// <summary>Waits for the player's tap. Only the latest wait is answered.</summary>
[Palette("_QEV/Scene", "SCN0 Wait for click")]
public sealed class Act_WaitForClick : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In() => GameManager.Instance.Logic.StartCustomWaitForClick(() => Finish(Finished));
}
