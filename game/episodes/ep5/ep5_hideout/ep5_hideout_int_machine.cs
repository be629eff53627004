/*
 * Chooses the thought by the machine's state at that moment; while it is still stopping, the
 * running one is given.
 */
namespace Lantern.Graphs;

public sealed class ep5_hideout_int_machine : Graph
{
    public ep5_hideout_int_machine() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await ThinkInCutscene(GetState("SCN_MACHINE") == "stopped" ? "INT_MACHINE_STOPPED" : "INT_MACHINE_RUNNING");
        InspectDone();
    }
}
