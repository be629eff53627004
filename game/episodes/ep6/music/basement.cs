namespace Lantern.Graphs;

[Unplaced("In the basement it is the match that begins the music.", Room = typeof(Rooms.ep6_basement))]
public sealed class basement : MusicZone
{
    protected override void Choose()
    {
        if (Once("EP6_MUSIC_BASEMENT_FIRST_TIME"))
            PlaySong("PLAYLIST_MANSION_2", loop: false);
        else
            Nested<default_resume_music_mansion>().In();
    }
}
