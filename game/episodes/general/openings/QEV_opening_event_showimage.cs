namespace Lantern.Graphs;

/// <summary>A picture made of parts that move takes another's place, in a moment of darkness.</summary>
public sealed class QEV_opening_event_showimage : SlideStep
{
    public SceneObject? IMAGE_TO_HIDE;

    public QEV_opening_event_showimage() => OnShow(Change);

    async Chain Change()
    {
        await FadeOut(0.25f);
        EnableAllChildren(Self);
        if (Self.Children.Count == 0)
            return;
        foreach (var part in Self.Children)
            ToggleComponent<Animator>(part, true);
        DisableAllChildren(IMAGE_TO_HIDE);
        await FadeIn(0.25f);
    }
}
