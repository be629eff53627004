namespace Lantern.Graphs;

/// <summary>Names the note, for whoever can't hear it. The key sounds by itself.</summary>
public sealed class ep8_piano_key : Graph
{
    public required SceneObject note_ft;
    public required SceneObject sheet_ft;

    [Names(Named.Floating)]
    public string ft_note_text = "";

    public ep8_piano_key() => OnReact(Name);

    async Chain Name()
    {
        HideFloatingText(sheet_ft);
        _ = ShowFloatingText(note_ft, ft_note_text, 2);
    }
}
