namespace Lantern.Graphs;

public sealed class ep8_room_basementClose : CloseUpGraph
{
    public required SceneObject Voice;

    protected override void Begin()
    {
        KeepLooping("SFX_DEVIL_BREATH");
        _ = Call();
    }

    /// <summary>It can just be heard that he is wanted closer.</summary>
    async Chain Call()
    {
        for (var silence = 2.5f; ; silence = 12)
        {
            await Delay(silence);
            await PlayerIsFree();
            await ShowFloatingText(Voice, "BASEMENT_SHADOW_CALLS", 4);
        }
    }
}
