/*
 * The first time Once allows it, plays PLAYLIST_MANSION_2 through without looping; after that it
 * resumes the song without restarting it.
 */
namespace Lantern.Graphs;

[Unplaced("The corridor has the manor's usual music.", Room = typeof(Rooms.ep6_upCorridor))]
public sealed class upcorridor : MusicZone
{
    protected override void Choose()
    {
        if (Once("EP6_MUSIC_MENTOR_FIRST_TIME"))
            PlaySong("PLAYLIST_MANSION_2", loop: false);
        else
            ResumeSong(immediate: false, restart: false);
    }
}
