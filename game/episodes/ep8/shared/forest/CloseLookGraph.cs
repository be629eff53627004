namespace Lantern.Graphs;

/// <summary>A look that goes through black to a picture of its own.</summary>
public abstract class CloseLookGraph : Graph
{
    protected async Chain LookAt([Names(Named.Shown)] SceneObject picture, float fade)
    {
        CutsceneStart();
        await FadeOut(fade);
        EnableObject(picture);
        ShowInventory(false);
        await FadeIn(fade);
    }

    protected async Chain LookAway(SceneObject picture, float fade)
    {
        await FadeOut(fade);
        DisableObject(picture);
        ShowInventory(true);
        await FadeIn(fade);
        CutsceneEnd();
        InspectDone();
    }
}
