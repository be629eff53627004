namespace Lantern.Graphs;

/// <summary>A menu has no steps of its own: it only says what is seen and heard.</summary>
public abstract class MenuRoomGraph : Graph
{
    public Texture2D? cursor;

    protected MenuRoomGraph() => OnRoom(async () => RoomAwakeDone(), Start, async () => RoomExitDone());

    protected virtual async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
        SetCursorState(InputManager.CursorModes.Custom, cursor);
    }
}
