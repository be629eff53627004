namespace Lantern;

/// <summary>The monster stops at the light.</summary>
public sealed class EP6MonsterCollideWithLantern : Behaviour
{
    SceneObject? lantern;

    public string LanternSceneObject { get; set; } = "";
    public string EventName { get; set; } = "";

    protected override void Start() => lantern = World.Current.Find(LanternSceneObject);

    protected override void OnTriggerEnter(Collider other)
    {
        if (lantern == null || other.Object != lantern)
            return;
        GameManager.Instance.Logic.QueueBroadcastEvent(EventName);
        Object.SendUp(nameof(MonsterBehavior.OnPlayerReached));
    }
}
