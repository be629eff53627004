namespace Lantern.Graphs;

/// <summary>A step of Rirevezer's rehearsal, which is told in stage directions on black.</summary>
public abstract class RehearsalGraph : Graph
{
    /// <summary>The picture stays black afterwards.</summary>
    protected async Chain Direct([Names(Named.Title)] string title)
    {
        await FadeOut(0.3f);
        await ShowTitleUI(title);
        ShowInventory(false);
    }
}
