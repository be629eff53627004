namespace Lantern.Graphs;

[Unplaced("It digs without setting the chase going.", Room = typeof(Rooms.ep7_graveyard))]
public sealed class ep7_buried_mirror_react : Graph
{
    public ep7_buried_mirror_react() => OnReact(Dig);

    async Chain Dig()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        SetInteractiveState("INT_DECO_BURIED_MIRROR", Act_SetInteractiveState.InteractiveState.Inspect);
        CutsceneEnd();
        ReactDone();
        _ = SetState("INT_DECO_BURIED_MIRROR", "mirror");
    }
}
