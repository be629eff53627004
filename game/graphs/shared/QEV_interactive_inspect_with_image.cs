namespace Lantern.Graphs;

/// <summary>Shows a picture over the whole screen and says one line about it.</summary>
public sealed class QEV_interactive_inspect_with_image : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";
    public required SceneObject Textura;

    public QEV_interactive_inspect_with_image() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await FullImageShow(Textura);
        await Delay(0.5f);
        await Think(InspectInventorySentence);
        await Delay(0.5f);
        await FullImageHide();
        CutsceneEnd();
        InspectDone();
    }
}
