namespace Lantern.Graphs;

public sealed class ep7_playRoom_actor_lord : Graph
{
    public ep7_playRoom_actor_lord() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        await PlayDialog("ep7_lord_playroom");
        CutsceneEnd();
        DialogActorDone();
    }
}
