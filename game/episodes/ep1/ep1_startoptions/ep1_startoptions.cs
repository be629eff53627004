namespace Lantern.Rooms;

/// <summary>Where a new game begins: in the dark, and only for a moment.</summary>
partial class ep1_startoptions
{
    protected override void Build()
    {
        Brink(0, 0);
        Plays(new ep1_room_start_Component());
    }
}
