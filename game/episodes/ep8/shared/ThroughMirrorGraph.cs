namespace Lantern.Graphs;

/// <summary>He puts his hand to the glass, and is on its other side.</summary>
public abstract class ThroughMirrorGraph : Graph
{
    protected ThroughMirrorGraph(Orientation facing, [Names(Named.Room)] string room) => OnDoorOpen(() => StepThrough(facing, room));

    /// <summary>What sounds on this side only, or on the other.</summary>
    protected virtual void ChangeSides() { }

    async Chain StepThrough(Orientation facing, string room)
    {
        CutsceneStart();
        if (IsAtDoor)
            await PlayCharacterAnimation("", PickPing, facing);
        ChangeSides();
        LoadRoom(room, true);
    }
}
