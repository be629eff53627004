namespace Lantern.Graphs;

/// <summary>Brings the carved face close, and the bag within reach.</summary>
public abstract class FaceGraph : Graph
{
    protected FaceGraph() => OnInspect(Open);

    protected virtual async Chain Open()
    {
        CutsceneStart();
        await ChangeSpriteRendererColor("FACE", Color.White, 0.3f);
        DisableObject("INT_FACE");
        EnableAllChildren("FACE");
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
