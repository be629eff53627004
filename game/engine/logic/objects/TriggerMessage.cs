namespace Lantern;

/// <summary>Raises a graph event when somebody with that tag walks in, as soon as the player can act.</summary>
public sealed class TriggerMessage : Behaviour
{
    public string MessageName { get; set; } = "";
    public string ObjectTag { get; set; } = "";

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == ObjectTag)
            GameManager.Instance.Logic.QueueBroadcastEvent(MessageName);
    }
}
