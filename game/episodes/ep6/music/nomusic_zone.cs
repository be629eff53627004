namespace Lantern.Graphs;

/// <summary>Silence, unless a song of the story is under way.</summary>
public sealed class nomusic_zone : MusicZone
{
    protected override void Choose()
    {
        if (HasPlaylist || !StorySongPlays)
            PauseSong(immediate: false);
    }
}
