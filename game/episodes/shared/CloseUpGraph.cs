namespace Lantern.Graphs;

/// <summary>A close-up has nobody in it, and no use for what is carried.</summary>
public abstract class CloseUpGraph : Graph
{
    protected CloseUpGraph() => OnRoom(async () => RoomAwakeDone(), Open, async () => RoomExitDone(), Debug);

    protected virtual void Begin() { }

    /// <summary>The story so far, for whoever tries the room by itself.</summary>
    protected virtual async Chain Debug() { }

    async Chain Open()
    {
        ShowInventory(false);
        Begin();
        RoomStartDone();
    }
}
