namespace Lantern.Graphs;

/// <summary>Stops him for one line, and arms the next area.</summary>
public sealed class ep5_zizuvuraznightmare_trg : Graph
{
    [Names(Named.Title)]
    public string Text = "";

    [Names(Named.Shown)]
    public required SceneObject NextTrigger;

    public ep5_zizuvuraznightmare_trg() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement("Zizuvuraz");
        await ShowTitleUI(Text);
        CutsceneEnd();
        MakeVisible(NextTrigger);
        GoOnTo(errand);
    }
}
