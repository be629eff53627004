namespace Lantern.Graphs;

/// <summary>A picture appears, and the one before it, if there was one, goes.</summary>
public sealed class opening_custom_event_showimage : SlideStep
{
    public SceneObject? IMAGE_TO_HIDE;

    public opening_custom_event_showimage() => OnShow(Change);

    async Chain Change()
    {
        MakeVisible(Self);
        EnableAllChildren(Self);
        if (IMAGE_TO_HIDE.OrNull() != null)
            MakeInvisible(IMAGE_TO_HIDE);
    }
}
