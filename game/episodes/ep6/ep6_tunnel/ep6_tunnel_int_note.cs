namespace Lantern.Graphs;

public sealed class ep6_tunnel_int_note : Graph
{
    public ep6_tunnel_int_note() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await ShowPaperUI("NOTE_CONTENT", PaperSound.Passing);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        InspectDone();
    }
}
