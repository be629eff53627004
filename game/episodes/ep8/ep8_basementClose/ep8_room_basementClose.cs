namespace Lantern.Graphs;

public sealed class ep8_room_basementClose : CloseUpGraph
{
    protected override void Begin()
    {
        if (!SoundPlaying("SFX_DEVIL_BREATH"))
            PlaySound("SFX_DEVIL_BREATH", loop: true);
    }
}
