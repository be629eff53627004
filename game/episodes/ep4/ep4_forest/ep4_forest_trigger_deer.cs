namespace Lantern.Graphs;

/// <summary>He stops short of the deer, once, also if he meant to look at it.</summary>
public sealed class ep4_forest_trigger_deer : Graph
{
    public ep4_forest_trigger_deer() => OnTrigger(enter: Halt);

    async Chain Halt(SceneObject _)
    {
        var errand = Errand;
        AbortMovement("VarazaLamp");
        PlaySound("FX_MYSTERY1");
        DisableObject(Self);
        if (errand?.Target?.Object.Name != "INT_DEER")
            return;
        CutsceneStart();
        await Delay(1);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
