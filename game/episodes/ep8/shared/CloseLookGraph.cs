namespace Lantern.Graphs;

/// <summary>A look that goes through black to a picture of its own, and back.</summary>
public abstract class CloseLookGraph : Graph
{
    /// <summary>While the screen is black: what belongs to the picture comes with it, and goes with it.</summary>
    protected virtual void ShowWords() { }

    protected virtual void HideWords() { }

    protected async Chain LookUntilTap([Names(Named.Shown)] SceneObject picture)
    {
        await LookAt(picture, .5f);
        await WaitForClick();
        // the tap has given control back
        CutsceneStart();
        await LookAway(picture, .5f);
    }

    protected async Chain LookAt([Names(Named.Shown)] SceneObject picture, float fade)
    {
        CutsceneStart();
        await FadeOut(fade);
        EnableObject(picture);
        ShowWords();
        ShowInventory(false);
        await FadeIn(fade);
    }

    protected async Chain LookAway(SceneObject picture, float fade)
    {
        await FadeOut(fade);
        DisableObject(picture);
        HideWords();
        ShowInventory(true);
        await FadeIn(fade);
        CutsceneEnd();
        InspectDone();
    }
}
