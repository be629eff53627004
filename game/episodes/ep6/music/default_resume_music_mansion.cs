namespace Lantern.Graphs;

/// <summary>Takes up what was paused in the house, or else begins what fits the story so far.</summary>
public sealed class default_resume_music_mansion : MusicZone
{
    protected override void Choose()
    {
        if (IsPlayingMusic())
            return;
        if (HasPlaylist && CurrentPlaylist != "PLAYLIST_GRAVEYARD")
            ResumeSong(immediate: false, restart: true);
        else if (FlagBoolCheck("GUESTROOM_VISIT"))
            PlaySong("SILENCE", loop: false);
        else if (FlagBoolCheck("BIRDS_CTS_DONE"))
            PlaySong("PLAYLIST_VISITOR", loop: false);
        else if (FlagBoolCheck("EP6_MUSIC_BASEMENT_FIRST_TIME"))
            PlaySong("PLAYLIST_MANSION_2", loop: false);
        else if (FlagBoolCheck("TEAPOT_SOLVED"))
            PlaySong("PLAYLIST_PUZZLE_2", loop: false);
        else if (FlagBoolCheck("GLOBEPUZZLE_SOLVED"))
            PlaySong("PLAYLIST_PUZZLE_1", loop: false);
    }
}
