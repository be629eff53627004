namespace Lantern.Graphs;

/// <summary>Square and port are silent, but for one song when the bell has found its man.</summary>
public sealed class square : MusicZone
{
    protected override void Choose()
    {
        if (FlagBoolCheck("BELL_GIVEN") && Once("EP6_MUSIC_DRUNK"))
            PlaySong("NIGHT", loop: false);
        else
            Nested<nomusic_zone>().In();
    }
}
