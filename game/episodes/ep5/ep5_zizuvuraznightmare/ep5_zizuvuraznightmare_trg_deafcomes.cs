namespace Lantern.Graphs;

public sealed class ep5_zizuvuraznightmare_trg_deafcomes : DreamEnding
{
    [Names(Named.Title)]
    public string Text = "";
    public SceneObject? NextTrigger;

    public ep5_zizuvuraznightmare_trg_deafcomes() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        CutsceneStart();
        AbortMovement("Zizuvuraz");
        await ShowTitleUI(Text);
        if (NextTrigger != null)
            MakeVisible(NextTrigger);
        CharacterLookAtDirection("", Right);
        await ManComes();
    }
}
