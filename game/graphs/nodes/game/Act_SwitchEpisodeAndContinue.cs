namespace Lantern.Graphs;

/// <summary>Does nothing, and nothing follows it.</summary>
[Palette("_QEV/Scene", "SCN0 Switch Episode and Load Room")]
public sealed class Act_SwitchEpisodeAndContinue : GraphLogic
{
    public void In(string episode, string Room, bool fadeOut) { }
}
