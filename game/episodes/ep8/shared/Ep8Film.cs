namespace Lantern.Rooms;

/// <summary>A room that is watched or read, and has no use for the bag.</summary>
public abstract class Ep8Film : RoomScene
{
    protected override bool HasInventory => false;
}
