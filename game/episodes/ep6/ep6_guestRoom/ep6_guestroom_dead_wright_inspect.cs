namespace Lantern.Graphs;

public sealed class ep6_guestroom_dead_wright_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string SENTENCE = "";
    public bool DoLookAt;

    public ep6_guestroom_dead_wright_inspect() => OnInspect(Examine);

    async Chain Examine()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        if (DoLookAt)
            LookAtObject(Self);
        await Think(SENTENCE);
        await PlayCharacterAnimation("", RiseUp);
        CutsceneEnd();
        InspectDone();
    }
}
