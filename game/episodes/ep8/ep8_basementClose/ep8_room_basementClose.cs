namespace Lantern.Graphs;

public sealed class ep8_room_basementClose : CloseUpGraph
{
    protected override void Begin() => KeepLooping("SFX_DEVIL_BREATH");
}
