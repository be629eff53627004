namespace Lantern;

/// <summary>The monster stops at the light.</summary>
public sealed class EP6MonsterCollideWithLantern : Behaviour
{
    SceneObject? TargetSceneObject;

    public string LanternSceneObject { get; set; } = "";
    public string EventName { get; set; } = "";

    protected override void Start() => TargetSceneObject = World.Current.Find(LanternSceneObject);

    protected override void OnTriggerEnter(Collider other)
    {
        if (TargetSceneObject == null || other.Object != TargetSceneObject)
            return;
        GameManager.Instance.Logic.QueueBroadcastEvent(EventName);
        Object.SendUp(nameof(MonsterBehavior.OnPlayerReached));
    }
}
