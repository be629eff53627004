namespace Lantern.Graphs;

public sealed class ep5_recreationWard_dlg_soldier : Graph
{
    public ep5_recreationWard_dlg_soldier() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        await PlayDialog("ep5_soldier");
        CutsceneEnd();
        DialogActorDone();
    }
}
