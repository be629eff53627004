namespace Lantern.Graphs;

/// <summary>Writes a slide's two lines.</summary>
public sealed class ep1_credits_beta_slide : Graph
{
    public required SceneObject FtSlide;
    public required SceneObject FtSlideName;

    [Names(Named.Floating)]
    public string TextSlide = "";

    [Names(Named.Floating)]
    public string NameSlide = "";

    public ep1_credits_beta_slide() => OnCustomEvent("TRANSLATE_TEXTS", Write);

    async Chain Write()
    {
        _ = ShowFloatingText(FtSlide, TextSlide);
        _ = ShowFloatingText(FtSlideName, NameSlide);
    }
}
