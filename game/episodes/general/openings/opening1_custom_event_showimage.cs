namespace Lantern.Graphs;

/// <summary>A picture takes the place of a whole group, in a moment of darkness.</summary>
public sealed class opening1_custom_event_showimage : SlideStep
{
    public SceneObject? IMAGES_TO_HIDE;

    public opening1_custom_event_showimage() => OnShow(Change);

    async Chain Change()
    {
        await FadeOut(0.25f);
        DisableObject(IMAGES_TO_HIDE);
        DisableAllChildren(IMAGES_TO_HIDE);
        EnableObject(Self);
        EnableAllChildren(Self);
        await FadeIn(0.25f);
    }
}
