namespace Lantern.Graphs;

/// <summary>The music of a place. A room nests it and calls it as it starts.</summary>
public abstract class MusicZone : Graph
{
    public event GraphEventHandler? OUT;

    /// <summary>These mark a turn of the story, and are heard to their end wherever he goes.</summary>
    protected static bool StorySongPlays => IsPlayingMusic() && CurrentSong is "PRELUDE" or "AMB_MANSION_NOTE" or "NIGHT" or "MAZE" or "FINAL";

    protected static bool HasPlaylist => !string.IsNullOrEmpty(CurrentPlaylist);

    public void In()
    {
        Choose();
        Raise(OUT);
    }

    protected abstract void Choose();
}
