namespace Lantern.Rooms;

/// <summary>A room of the prelude or of a minisode. They are played at one sitting, and most of them with empty hands.</summary>
public abstract class ExtraRoom : RoomScene
{
    protected override bool SavesOnExit => false;

    protected override bool HasInventory => false;
}
