namespace Lantern;

/// <summary>Is always where something else is.</summary>
public sealed class FollowObject2D : Behaviour
{
    public SceneObject? target { get; set; }

    protected override void Start()
    {
        if (target != null)
            StartRoutine(Follow(target));
    }

    IEnumerator<Wait?> Follow(SceneObject followed)
    {
        while (!followed.IsDestroyed)
        {
            Object.Position = followed.Position with { Z = Object.Position.Z };
            yield return Wait.Frame;
        }
    }
}
