/*
 * Swaps two copies of the hanging meat as he enters and leaves the area, turning one off before
 * the other on, so that one copy shows.
 */
namespace Lantern.Graphs;

/// <summary>The meat covers him, unless he walks before it.</summary>
public sealed class ep3_butcherShop_trigger_meat : Graph
{
    public ep3_butcherShop_trigger_meat() => OnTrigger(enter: HangBehindHim, exit: HangBeforeHim);

    async Chain HangBehindHim(SceneObject other)
    {
        DisableObject("meat-foreground_AP");
        EnableObject("meat-foreground_BP");
    }

    async Chain HangBeforeHim(SceneObject other)
    {
        DisableObject("meat-foreground_BP");
        EnableObject("meat-foreground_AP");
    }
}
