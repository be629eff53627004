namespace Lantern.Graphs;

public sealed class ep6_pub_actor_waitress : Graph
{
    public ep6_pub_actor_waitress() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        await PlayDialog("ep6_waitress");
        CutsceneEnd();
        DialogActorDone();
    }
}
