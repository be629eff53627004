namespace Lantern.Graphs;

/// <summary>Nothing can be done here, and nobody waits for it to begin.</summary>
public sealed class transitory : Graph
{
    public transitory() => OnRoom(async () => RoomAwakeDone(), Start, async () => RoomExitDone(), onOwnObject: true);

    async Chain Start()
    {
        HideMouse();
        ShowInventory(false);
        CutsceneStart();
    }
}
