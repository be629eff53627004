namespace Lantern.Graphs;

/// <summary>He counts the plates, with the disc or without it.</summary>
public sealed class ep1_kitchen_inspect_plates : Graph
{
    public ep1_kitchen_inspect_plates() => OnInspect(Count);

    static bool DiscIsTaken => InventoryHasObject("INV_DISC") || FlagBoolCheck("JUKEBOX_PLAYING") || FlagBoolCheck("JUKEBOX_BROKEN");

    async Chain Count()
    {
        await ThinkInCutscene(DiscIsTaken ? "PLATES_WITHOUT_DISC" : "PLATES_DESC");
        InspectDone();
    }
}
