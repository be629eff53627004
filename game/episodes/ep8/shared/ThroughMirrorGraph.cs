namespace Lantern.Graphs;

/// <summary>He puts his hand to the glass, and is on its other side.</summary>
public abstract class ThroughMirrorGraph : Graph
{
    protected ThroughMirrorGraph(Orientation facing, [Names(Named.Room)] string room) => OnDoorOpen(() => StepThrough(facing, room));

    async Chain StepThrough(Orientation facing, string room)
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, facing);
        LoadRoom(room, true);
    }
}
