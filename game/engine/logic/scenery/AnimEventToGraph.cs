namespace Lantern;

/// <summary>Lets an animation speak to the graphs.</summary>
public sealed class AnimEventToGraph : Behaviour
{
    public void GraphEvent(string EventName) => StdSendCustomEvent.Broadcast(EventName);
}
