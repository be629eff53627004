namespace Lantern.Graphs;

[Unplaced("Every shadow of the episode has an area of its own kind.")]
public sealed class ep8_shadow_trigger : ShadowTalkGraph
{
    protected override async Chain Meet()
    {
        await Approach();
        await FadeOut(FadeOutDuration);
        Vanish();
        LoadRoom(FlashbackToLoad, fadeOut: false);
    }
}
