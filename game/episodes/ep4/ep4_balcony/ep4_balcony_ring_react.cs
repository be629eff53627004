/*
 * Between the two halves of the gesture INV_RING is added and scn_ring vanishes, as if his hand
 * closed on it; Self then goes off, so the ring is taken once.
 */
namespace Lantern.Graphs;

/// <summary>Takes the ring from the parapet.</summary>
public sealed class ep4_balcony_ring_react : Graph
{
    public ep4_balcony_ring_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await Think("RING_DESC");
        await PlayCharacterAnimation("Varaza", PickPing);
        InventoryAddItem("INV_RING");
        DisableObject("scn_ring");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
