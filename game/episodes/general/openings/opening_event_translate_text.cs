namespace Lantern.Graphs;

/// <summary>Writes a headline and a paragraph of an opening in the player's language.</summary>
public sealed class opening_event_translate_text : Graph
{
    public SceneObject? FtHeader;
    public SceneObject? FtContent;

    [Names(Named.Floating)]
    public string TextHeader = "";

    [Names(Named.Floating)]
    public string TextContent = "";

    public opening_event_translate_text() => OnCustomEvent("TRANSLATE_TEXTS_OPENING", Write);

    async Chain Write()
    {
        _ = ShowFloatingText(FtHeader, TextHeader);
        _ = ShowFloatingText(FtContent, TextContent);
    }
}
