namespace Lantern.Graphs;

/// <summary>An empty room that asks for a translation.</summary>
public sealed class general_room_testloc : Graph
{
    public general_room_testloc() => OnRoom(async () => RoomAwakeDone(), Start, async () => RoomExitDone());

    async Chain Start()
    {
        new Act_DebugTestLocUrl().In();
        ShowInventory(false);
        RoomStartDone();
    }
}
