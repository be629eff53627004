namespace Lantern.Graphs;

public sealed class ep5_hiddenEntrance_dlg_prayer : Graph
{
    public SceneObject? LookAtPrayer;

    public ep5_hiddenEntrance_dlg_prayer() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        LookAtObject(LookAtPrayer);
        await PlayDialog("ep5_prayer");
        FlagBoolSet("PRAYER_CONVERSATION_DONE", true);
        CutsceneEnd();
        DialogActorDone();
    }
}
