namespace Lantern.Graphs;

/// <summary>She has no more use for the salts.</summary>
public sealed class ep5_opiumDen_actor_reanimatingWoman : Graph
{
    public ep5_opiumDen_actor_reanimatingWoman() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        if (FlagBoolCheck("OPIUMWIFE_AFTER_DIALOG"))
        {
            await Think("OPIUMWIFE_AFTER_DIALOG");
        }
        else
        {
            SendCustomEvent("STOP_FT_OPIUMWIFE", toAll: true);
            await PlayDialog("ep5_opiumwife");
            InventoryAddItem("INV_SALTS");
            FlagBoolSet("OPIUMWIFE_AFTER_DIALOG", true);
        }
        CutsceneEnd();
        DialogActorDone();
    }
}
