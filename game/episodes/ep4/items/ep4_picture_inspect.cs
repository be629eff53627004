namespace Lantern.Graphs;

/// <summary>Holds the photograph up.</summary>
public sealed class ep4_picture_inspect : Graph
{
    public SceneObject? Texture;

    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public ep4_picture_inspect()
    {
        OnInvInspect(Show);
        OnInvClick(Show);
    }

    async Chain Show()
    {
        CutsceneStart();
        _ = FullImageShow(Texture);
        PlaySound("SFX_PAPER_PASSING");
        await Think(InspectInventorySentence);
        _ = FullImageHide();
        CutsceneEnd();
        InvInspectDone();
    }
}
