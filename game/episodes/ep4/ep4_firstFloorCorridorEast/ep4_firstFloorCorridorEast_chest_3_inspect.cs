/*
 * Shows the list again through the inherited ReadList, held in a cutscene, and sets no flag
 * itself.
 */
namespace Lantern.Graphs;

public sealed class ep4_firstFloorCorridorEast_chest_3_inspect : OpenChestGraph
{
    public ep4_firstFloorCorridorEast_chest_3_inspect() => OnInspect(ReadAgain);

    async Chain ReadAgain()
    {
        CutsceneStart();
        await ReadList();
        CutsceneEnd();
        InspectDone();
    }
}
