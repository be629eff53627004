namespace Lantern.Graphs;

public sealed class ep8_mazeMirror_shadow_trigger : MirrorShadowGraph
{
    protected override async Chain Meet()
    {
        PlaySound("SFX_GIANT_PUPPET", loop: true);
        DisableObject(Self);
        await Approach();
        await Delay(.8f);
        await Think("DESC_SPIDER_SHADOW");
        await Think("DESC_SPIDER_SHADOW_2");
        _ = SetAnimatorState("GFX_SPIDER_SHADOW", "Comes");
        await GoDark();
        LoadRoom("ep8_f2Ending", true);
    }
}
