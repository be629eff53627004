namespace Lantern.Graphs;

/// <summary>The waltz stops as he comes near the cat.</summary>
public sealed class ep8_basement_trigger_cat : Graph
{
    public ep8_basement_trigger_cat() => OnTrigger(StopWaltz);

    async Chain StopWaltz(SceneObject who)
    {
        SendCustomEvent("VALS_STOP", toAll: true);
        FlagBoolSet("GRAMOPHONE_ENABLED", false);
        DisableObject(Self);
        EnableObject("INT_GRAMOPHONE_3");
        DisableObject("INT_GRAMOPHONE_2");
    }
}
