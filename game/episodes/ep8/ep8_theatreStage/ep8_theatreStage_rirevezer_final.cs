namespace Lantern.Graphs;

public sealed class ep8_theatreStage_rirevezer_final : Graph
{
    public ep8_theatreStage_rirevezer_final() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        await PlayDialog("ep8_final_talk_rirevezer");
        ShowInventory(false);
        CutsceneEnd();
        DialogActorDone();
    }
}
