namespace Lantern.Graphs;

/// <summary>A piece of floor before a shadow. Whoever steps on it is drawn into a memory.</summary>
public abstract class ShadowAreaGraph : Graph
{
    public required SceneObject Cutscene_Waypoint;
    public required SceneObject ShadowObjetct;

    protected ShadowAreaGraph() => OnTriggerOnce(Enter);

    /// <summary>Runs in a cutscene, and ends by loading the memory.</summary>
    protected abstract Chain Meet();

    protected void RemoveShadow() => DisableObject(ShadowObjetct);

    async Chain Enter()
    {
        CutsceneStart();
        LogicClearPendants();
        _ = SetAnimatorState(ShadowObjetct, "Notices");
        await Meet();
    }
}
