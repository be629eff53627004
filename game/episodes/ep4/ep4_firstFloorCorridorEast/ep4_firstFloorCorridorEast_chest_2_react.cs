/*
 * Plays the search of the chest: its own hotspot goes off first, the hook is gained between
 * reaching in and withdrawing, and INT_CHEST_3 appears only once the list is read.
 */
namespace Lantern.Graphs;

/// <summary>He takes the hook, and reads the list under it.</summary>
public sealed class ep4_firstFloorCorridorEast_chest_2_react : OpenChestGraph
{
    public ep4_firstFloorCorridorEast_chest_2_react() => OnReact(Search);

    async Chain Search()
    {
        DisableObject(Self);
        CutsceneStart();
        await Think("CHEST_TAKEHOOK");
        await ReachIn();
        InventoryAddItem("INV_HOOK");
        await Withdraw();
        await Delay(1);
        await ReadList();
        StatBoolSet("NOTE_4_3", true);
        EnableObject("INT_CHEST_3");
        CutsceneEnd();
        ReactDone();
    }
}
