namespace Lantern.Graphs;

/// <summary>Its hush goes along to the map and comes back with him.</summary>
public sealed class ep6_room_church : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        Nested<church>().In();
    }

    protected override Chain Exit() => NextRoomIs("ep6_map") ? ExitAtOnce() : ExitStopping(1, "AMB_CHURCH");
}
