namespace Lantern.Graphs;

/// <summary>The singer's tomb, between the yard and the bookstore's street.</summary>
public sealed class ep3_room_mausoleum : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_mausoleum() => OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), async () => RoomStartDone(), ExitAtOnce, GiveDebugItems);
}
