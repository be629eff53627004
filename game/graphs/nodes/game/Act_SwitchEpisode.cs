namespace Lantern.Graphs;

/// <summary>Changes the episode at once. The graph may lose its own room by it; what follows still runs.</summary>
[Palette("_QEV/Scene", "SCN0 Switch Episode")]
public sealed class Act_SwitchEpisode : GraphLogic
{
    public bool Out => true;

    public void In(string Episode) => GameManager.Instance.SwitchEpisode(Episode);
}
