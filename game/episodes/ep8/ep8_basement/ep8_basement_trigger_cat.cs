namespace Lantern.Graphs;

/// <summary>The waltz stops as he comes near the cat.</summary>
public sealed class ep8_basement_trigger_cat : Graph
{
    public ep8_basement_trigger_cat() => OnTriggerOnce(StopWaltz);

    async Chain StopWaltz()
    {
        SendCustomEvent("VALS_STOP", toAll: true);
        FlagBoolSet("GRAMOPHONE_ENABLED", false);
        EnableObject("INT_GRAMOPHONE_3");
        DisableObject("INT_GRAMOPHONE_2");
    }
}
