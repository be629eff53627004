namespace Lantern.Graphs;

/// <summary>Does nothing, and nothing follows it.</summary>
public sealed class Act_SwitchEpisodeAndContinue : GraphLogic
{
    public void In(string episode, string Room, bool fadeOut) { }
}
