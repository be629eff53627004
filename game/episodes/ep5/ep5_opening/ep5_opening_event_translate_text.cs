namespace Lantern.Graphs;

public sealed class ep5_opening_event_translate_text : Graph
{
    public required SceneObject FtHeader;
    public required SceneObject FtContent;

    [Names(Named.Floating)]
    public string TextHeader = "";

    [Names(Named.Floating)]
    public string TextContent = "";

    public ep5_opening_event_translate_text() => OnCustomEvent("TRANSLATE_TEXTS_OPENING", Write);

    async Chain Write()
    {
        _ = ShowFloatingText(FtHeader, TextHeader);
        _ = ShowFloatingText(FtContent, TextContent);
    }
}
