namespace Lantern.Rooms;

/// <summary>Darkness, from which a new game goes on to the cold open.</summary>
public sealed class ep7_startoptions : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Runs(new ep7_startoptions_Component());
    }
}
