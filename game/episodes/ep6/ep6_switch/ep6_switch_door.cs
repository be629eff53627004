namespace Lantern.Graphs;

public sealed class ep6_switch_door : Graph
{
    public ep6_switch_door() => OnDoorOpen(async () => LoadRoom(FlagStringGet("SWITCH_ROOM_LAST"), true));
}
