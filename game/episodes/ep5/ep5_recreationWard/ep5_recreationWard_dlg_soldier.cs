namespace Lantern.Graphs;

public sealed class ep5_recreationWard_dlg_soldier : Graph
{
    public ep5_recreationWard_dlg_soldier() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        FlagBoolSet("MEDAL_FOUND", InventoryHasObject("INV_MEDAL"));
        FlagBoolSet("PENDANT_FOUND", InventoryHasObject("INV_PENDANT"));
        await PlayDialog("ep5_soldier");
        CutsceneEnd();
        DialogActorDone();
    }
}
