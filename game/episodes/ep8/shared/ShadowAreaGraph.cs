namespace Lantern.Graphs;

/// <summary>A piece of floor before a shadow. Whoever steps on it is drawn into a memory, and a second step does not begin it again.</summary>
public abstract class ShadowAreaGraph : Graph
{
    public required SceneObject Cutscene_Waypoint;
    public required SceneObject ShadowObjetct;

    bool met;

    protected ShadowAreaGraph() => OnTrigger(Enter);

    /// <summary>Runs in a cutscene, and ends by loading the memory.</summary>
    protected abstract Chain Meet();

    protected void RemoveShadow()
    {
        DisableObject(Self);
        DisableObject(ShadowObjetct);
    }

    async Chain Enter(SceneObject other)
    {
        if (met)
            return;
        met = true;
        CutsceneStart();
        LogicClearPendants();
        _ = SetAnimatorState(ShadowObjetct, "Notices");
        await Meet();
    }
}
