/*
 * Shows a thought about the cooker, lit or unlit by the flag LIGHT_COOKER, then ends the
 * inspection.
 */
namespace Lantern.Graphs;

public sealed class ep6_kitchen_cooker_inspect : Graph
{
    public ep6_kitchen_cooker_inspect() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene(FlagBoolCheck("LIGHT_COOKER") ? "COOKER_LIT_DESC" : "COOKER_DESC");
        InspectDone();
    }
}
