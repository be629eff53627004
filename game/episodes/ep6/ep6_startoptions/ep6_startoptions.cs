namespace Lantern.Rooms;

/// <summary>The dark before the cold open.</summary>
public sealed class ep6_startoptions : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Black;
        Runs(new ep6_startoptions_Component());
    }
}
