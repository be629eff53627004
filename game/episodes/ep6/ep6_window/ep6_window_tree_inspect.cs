namespace Lantern.Graphs;

/// <summary>A look at the oak tells him under which root to dig.</summary>
public sealed class ep6_window_tree_inspect : Graph
{
    public ep6_window_tree_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Think(Once("TREE_WATCHED") ? "TREE_POINTS" : "TREE_INSPECT");
        ShowInventory(false);
        CutsceneEnd();
        InspectDone();
    }
}
