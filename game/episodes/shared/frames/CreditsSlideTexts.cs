/*
 * Fills a slide's line and name on the event that a subclass picks, TRANSLATE_TEXTS by default.
 * EpisodeCreditsRoom creates the graph with null targets and sets them afterwards, so they must be
 * in place before that event.
 */
namespace Lantern.Graphs;

/// <summary>Writes a slide's two lines.</summary>
public abstract class CreditsSlideTexts : Graph
{
    public required SceneObject FtSlide;
    public required SceneObject FtSlideName;

    [Names(Named.Floating)]
    public string TextSlide = "";

    [Names(Named.Floating)]
    public string NameSlide = "";

    protected CreditsSlideTexts(string when = "TRANSLATE_TEXTS") => OnCustomEvent(when, Write);

    async Chain Write()
    {
        _ = ShowFloatingText(FtSlide, TextSlide);
        _ = ShowFloatingText(FtSlideName, NameSlide);
    }
}
