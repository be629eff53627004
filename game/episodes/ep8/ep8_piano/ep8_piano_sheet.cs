namespace Lantern.Graphs;

/// <summary>Tells how it is read, for whoever can't read notes.</summary>
public sealed class ep8_piano_sheet : Graph
{
    public required SceneObject musicsheet_ft;
    public required SceneObject note_ft;
    public float ftDuration = 2.5f;

    [Names(Named.Floating)]
    public string ft_musicsheet_text = "";

    public ep8_piano_sheet() => OnInspect(Spell);

    async Chain Spell()
    {
        HideFloatingText(note_ft);
        _ = ShowFloatingText(musicsheet_ft, ft_musicsheet_text, ftDuration);
    }
}
