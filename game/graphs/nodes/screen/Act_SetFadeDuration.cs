namespace Lantern.Graphs;

/// <summary>For the next fade of a room only.</summary>
[Palette("_QEV/UI", "FAD0 Set Fade Duration")]
public sealed class Act_SetFadeDuration : GraphLogic
{
    public bool Out => true;

    public void In(float Duration) => GameManager.Instance.SetFadeDuration(Duration);
}
