namespace Lantern.Graphs;

public sealed class ep8_schoolMirror_shadow_trigger : MirrorShadowGraph
{
    protected override async Chain Meet()
    {
        await Approach();
        CharacterLookAtDirection("", Left);
        await Delay(.8f);
        await Think("SHADOW_INSPECT_1");
        await Think("SHADOW_INSPECT_2");
        await GoDark();
        FlagBoolSet("RORO_SHADE_2_DONE", true);
        LoadRoom("ep8_f2LivingRoom", true);
    }
}
