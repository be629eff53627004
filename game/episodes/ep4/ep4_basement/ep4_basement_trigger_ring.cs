namespace Lantern.Graphs;

/// <summary>Once he has the ring, somebody is heard behind the cellar's wall.</summary>
public sealed class ep4_basement_trigger_ring : Graph
{
    public ep4_basement_trigger_ring() => OnTrigger(enter: Hearken);

    async Chain Hearken(SceneObject _)
    {
        if (!InventoryHasObject("INV_RING") || !Once("trigger_ring_first_time"))
            return;
        var errand = Errand;
        CutsceneStart();
        AbortMovement("VarazaLamp");
        await PlaySoundToEnd("FX_BASEMENT_SOUND");
        await Think("RIREVEZER_TRIGGER");
        CutsceneEnd();
        GoOnTo(errand);
    }
}
