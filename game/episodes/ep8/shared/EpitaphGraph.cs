namespace Lantern.Graphs;

/// <summary>The words on a statue, over its picture, until a tap.</summary>
public abstract class EpitaphGraph : Graph
{
    public required SceneObject Sprite;
    public required SceneObject Floating_Text_;

    protected EpitaphGraph() => OnInspect(Read);

    protected abstract void ShowWords();

    protected abstract void HideWords();

    async Chain Read()
    {
        CutsceneStart();
        await FadeOut(.5f);
        ShowInventory(false);
        ShowWords();
        EnableObject(Sprite);
        await FadeIn(.5f);
        await WaitForClick();
        CutsceneStart();
        await FadeOut(.5f);
        DisableObject(Sprite);
        HideWords();
        ShowInventory(true);
        await FadeIn(.5f);
        CutsceneEnd();
        InspectDone();
    }
}
