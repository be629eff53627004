namespace Lantern.Graphs;

/// <summary>Takes a board that is used on its item out of the bag.</summary>
[Unplaced("the boards lay themselves on the altars", Room = typeof(Rooms.ep7_ruinedChapelAltar))]
public sealed class ep7_altar_combinable : Graph
{
    public SceneObject? Altar;
    public SceneObject? AltarPuzzle;

    public ep7_altar_combinable() => OnCombine(Take);

    async Chain Take(string other)
    {
        if (other is not ("INV_CLAPBOARD1" or "INV_CLAPBOARD2" or "INV_CLAPBOARD3" or "INV_CLAPBOARD4"))
            return;
        CutsceneStart();
        InventoryRemoveItem(other);
        CutsceneEnd();
    }
}
