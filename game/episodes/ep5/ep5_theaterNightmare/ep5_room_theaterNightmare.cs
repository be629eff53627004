namespace Lantern.Graphs;

public sealed class ep5_room_theaterNightmare : Ep5RoomGraph
{
    protected override async Chain Start()
    {
        await Nested<ep5_theaterNightmare_cts>().In();
        LoadRoom("ep5_escapeTheRoom", true);
    }
}
