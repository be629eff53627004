namespace Lantern.Graphs;

/// <summary>The room that shows the game controller before a new game.</summary>
public sealed class mapping_disclaimer : MenuRoomGraph
{
    protected override async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
        PlaySong("MAIN_MENU", loop: true);
        SetCursorState(InputManager.CursorModes.Custom, cursor);
    }
}
