namespace Lantern;

/// <summary>The monster's grasp.</summary>
public sealed class EP6MonsterChaseColliderHandler : Behaviour
{
    public string EventName { get; set; } = "";

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Hero")
            return;
        GameManager.Instance.Logic.QueueBroadcastEvent(EventName);
        Object.SendUp(nameof(MonsterBehavior.OnPlayerReached));
    }
}
