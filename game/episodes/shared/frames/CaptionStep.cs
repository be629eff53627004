/*
 * Fills two floating texts when TRANSLATE_TEXTS_OPENING arrives; neither call is awaited, so the
 * heading does not hold up the line below it.
 */
namespace Lantern.Graphs;

/// <summary>Writes a heading and a line of the titles.</summary>
public abstract class CaptionStep : Graph
{
    public required SceneObject FtHeader;
    public required SceneObject FtContent;

    [Names(Named.Floating)]
    public string TextHeader = "";

    [Names(Named.Floating)]
    public string TextContent = "";

    protected CaptionStep() => OnCustomEvent("TRANSLATE_TEXTS_OPENING", Write);

    async Chain Write()
    {
        _ = ShowFloatingText(FtHeader, TextHeader);
        _ = ShowFloatingText(FtContent, TextContent);
    }
}
