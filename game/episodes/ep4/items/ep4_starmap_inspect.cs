namespace Lantern.Graphs;

/// <summary>He unfolds the star map.</summary>
public sealed class ep4_starmap_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";
    public SceneObject? Texture;

    public ep4_starmap_inspect()
    {
        OnInvInspect(Unfold);
        OnInvClick(Unfold);
    }

    async Chain Unfold()
    {
        CutsceneStart();
        _ = FullImageShow(Texture);
        await Think(InspectInventorySentence);
        _ = FullImageHide();
        CutsceneEnd();
        InvInspectDone();
    }
}
