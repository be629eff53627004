namespace Lantern.Graphs;

/// <summary>A piece of work that is begun before the player's eyes and ends in the dark, under an entry of his log.</summary>
public abstract class Ep6LoggedWorkGraph : Graph
{
    readonly string entry;

    protected Ep6LoggedWorkGraph([Names(Named.Title)] string entry)
    {
        this.entry = entry;
        OnReact(Work);
    }

    protected abstract Chain Begin();

    protected abstract void Change();

    async Chain Work()
    {
        CutsceneStart();
        await Begin();
        await FadeOut(.6f);
        await ShowTitleUI(entry);
        DisableObject(Self);
        Change();
        await FadeIn(.6f);
        CutsceneEnd();
        ReactDone();
    }
}
