namespace Lantern.Graphs;

public sealed class graveyard : MusicZone
{
    protected override void Choose()
    {
        if (CurrentPlaylist == "PLAYLIST_GRAVEYARD")
            ResumeSong(immediate: false, restart: true);
        else if (!StorySongPlays)
            PlaySong("PLAYLIST_GRAVEYARD", loop: false);
    }
}
