namespace Lantern.Graphs;

public sealed class ep6_room_endbeta : Graph
{
    public ep6_room_endbeta() => OnRoom(async () => RoomAwakeDone(), async () => LoadRoom("ep6_credits", fadeOut: false), ExitAtOnce);
}
