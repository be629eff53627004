namespace Lantern.Graphs;

public sealed class ep6_square_pub_door_locked : Ep6SquareDoorGraph
{
    protected override Chain Remark() => Think("DOOR_LOCKED");
}
