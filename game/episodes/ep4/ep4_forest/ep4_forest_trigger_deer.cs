namespace Lantern.Graphs;

/// <summary>He stops short of the deer, once, and then goes on to it if he meant to.</summary>
public sealed class ep4_forest_trigger_deer : Graph
{
    public ep4_forest_trigger_deer() => OnTriggerOnce(Halt);

    async Chain Halt()
    {
        var errand = Errand;
        AbortMovement("VarazaLamp");
        PlaySound("FX_MYSTERY1");
        if (errand?.Target?.Object.Name is not ("INT_DEER" or "CMB_DEER"))
            return;
        CutsceneStart();
        await Delay(1);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
