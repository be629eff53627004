namespace Lantern.Graphs;

[Unplaced("The hall has the manor's usual music.", Room = typeof(Rooms.ep6_hall))]
public sealed class hall : MusicZone
{
    protected override void Choose()
    {
        if (IsPlayingMusic())
            return;
        if (HasPlaylist)
            ResumeSong(immediate: false, restart: false);
        else if (FlagBoolCheck("EP6_MUSIC_BASEMENT_FIRST_TIME"))
            PlaySong("PLAYLIST_MANSION_2", loop: false);
    }
}
