namespace Lantern.Graphs;

/// <summary>The same in the manor, into which the town's song does not follow.</summary>
public sealed class mansion_nomusic_zone : MusicZone
{
    protected override void Choose()
    {
        if (HasPlaylist || !StorySongPlays || CurrentSong == "NIGHT")
            PauseSong(immediate: false);
    }
}
