namespace Lantern.Rooms;

/// <summary>Where the altar would lead: darkness, and on to the credits.</summary>
public sealed class ep6_endbeta : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Runs(new ep6_room_endbeta_Component());
    }
}
