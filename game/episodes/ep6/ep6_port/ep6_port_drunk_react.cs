namespace Lantern.Graphs;

/// <summary>The first talk here ends with his telescope.</summary>
public sealed class ep6_port_drunk_react : Graph
{
    public ep6_port_drunk_react() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        await PlayDialog("ep6_drunk_port");
        if (Once("HAS_TELESCOPE"))
            InventoryAddItem("INV_TELESCOPE");
        CutsceneEnd();
        DialogActorDone();
    }
}
