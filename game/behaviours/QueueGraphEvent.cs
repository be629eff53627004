namespace Lantern;

/// <summary>Lets an animation or a button tell the graphs something, as soon as the player can act.</summary>
public sealed class QueueGraphEvent : Behaviour
{
    public string event_name { get; set; } = "GENERIC_EVENT_NAME";

    public void EnqueueGraphEvent() => EnqueueGraphEvent(event_name);

    public void EnqueueGraphEvent(string name) => GameManager.Instance.Logic.QueueBroadcastEvent(name);
}
