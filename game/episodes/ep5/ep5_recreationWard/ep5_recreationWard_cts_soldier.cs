namespace Lantern.Graphs;

/// <summary>After his tale the soldier parts with the photograph, and the map shows where to take it.</summary>
public sealed class ep5_recreationWard_cts_soldier : Graph
{
    public async Chain In()
    {
        CutsceneStart();
        await Delay(2);
        InventoryAddItem("INV_PHOTO");
        await PlayDialog("ep5_soldier");
        FlagStringSet("MAP_RETURN_TO_ROOM", "ep5_recreationWard");
        LoadRoom("ep5_map", fadeOut: true);
    }
}
