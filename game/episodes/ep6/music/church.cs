namespace Lantern.Graphs;

public sealed class church : MusicZone
{
    protected override void Choose()
    {
        if ((HasPlaylist || !StorySongPlays) && !SoundPlaying("AMB_CHURCH"))
            PlaySound("AMB_CHURCH", loop: true);
    }
}
