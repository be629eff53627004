namespace Lantern.Graphs;

public sealed class library : MusicZone
{
    protected override void Choose()
    {
        if (FlagBoolCheck("GLOBEPUZZLE_SOLVED") && Once("EP6_MUSIC_MAP_PUZZLE_SOLVED"))
            PlaySong("PLAYLIST_PUZZLE_1", loop: false);
        else
            Nested<default_resume_music_mansion>().In();
    }
}
