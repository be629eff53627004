namespace Lantern.Graphs;

/// <summary>The cuckoo's own little door: nobody in, somebody in, or left for good.</summary>
public sealed class ep4_cuckooClock_door_inspect : Graph
{
    public ep4_cuckooClock_door_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await ThinkInCutscene(
            FlagBoolCheck("CUCKOO_LAUNCHED") ? "CUCKOO_DOOR_LEFT"
            : FlagBoolCheck("CUCKOO_PUT") ? "CUCKOO_DOOR_TENANT"
            : "CUCKOO_DOOR_VACANT"
        );
        InspectDone();
    }
}
