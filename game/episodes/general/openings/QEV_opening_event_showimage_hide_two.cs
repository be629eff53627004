namespace Lantern.Graphs;

/// <summary>A picture made of parts that move takes the place of two others.</summary>
public sealed class QEV_opening_event_showimage_hide_two : SlideStep
{
    public SceneObject? IMAGE_TO_HIDE1;
    public SceneObject? IMAGE_TO_HIDE2;

    public QEV_opening_event_showimage_hide_two() => OnShow(Change);

    async Chain Change()
    {
        EnableAllChildren(Self);
        if (Self.Children.Count == 0)
            return;
        foreach (var part in Self.Children)
            ToggleComponent<Animator>(part, true);
        DisableAllChildren(IMAGE_TO_HIDE1);
        DisableAllChildren(IMAGE_TO_HIDE2);
    }
}
