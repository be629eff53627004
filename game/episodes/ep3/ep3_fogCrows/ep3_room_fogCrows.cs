namespace Lantern.Graphs;

/// <summary>One of the three later rooms of the maze; its name says nothing of the right sound.</summary>
public sealed class ep3_room_fogCrows : LaterMazeRoomGraph
{
    /// <summary>For whoever tries the room by itself.</summary>
    public string NEXT_RIGHT_SOUND = "";

    protected override async Chain Debug()
    {
        await GiveDebugItems();
        FlagStringSet("NEXT_RIGHT_SOUND", NEXT_RIGHT_SOUND);
    }
}
