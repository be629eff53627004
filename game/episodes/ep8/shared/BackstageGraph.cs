namespace Lantern.Graphs;

/// <summary>A room behind the scenes, whose sounds run on from the room before.</summary>
public abstract class BackstageGraph : Season2RoomGraph
{
    protected static void KeepPlaying([Names(Named.Sound)] string sound)
    {
        if (!SoundPlaying(sound))
            PlaySound(sound, loop: true);
    }
}
