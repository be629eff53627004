namespace Lantern.Graphs;

/// <summary>He stops short of the deer, once.</summary>
public sealed class ep4_forest_trigger_deer : Graph
{
    public ep4_forest_trigger_deer() => OnTrigger(enter: Halt);

    async Chain Halt(SceneObject _)
    {
        AbortMovement("VarazaLamp");
        PlaySound("FX_MYSTERY1");
        DisableObject(Self);
    }
}
