namespace Lantern.Rooms;

/// <summary>Where a new game begins: in the dark, and only for a moment.</summary>
public sealed class ep1_startoptions : RoomScene
{
    protected override void Build()
    {
        DarkBelow(0, 0);
        Runs(new ep1_room_start_Component());
    }
}
