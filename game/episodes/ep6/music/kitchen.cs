namespace Lantern.Graphs;

public sealed class kitchen : MusicZone
{
    protected override void Choose()
    {
        if (FlagBoolCheck("RIZADAVU_GET_ILL") && Once("EP6_MUSIC_RIZADAVU_ILL"))
            PlaySong("MAZE", loop: false);
        else
            ResumeSong(immediate: false, restart: false);
    }
}
