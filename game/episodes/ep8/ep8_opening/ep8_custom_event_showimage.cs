namespace Lantern.Graphs;

public sealed class ep8_custom_event_showimage : SlideStep
{
    public SceneObject? IMAGE_TO_HIDE;

    public ep8_custom_event_showimage() => OnShow(Change);

    async Chain Change()
    {
        MakeVisible(Self);
        if (IMAGE_TO_HIDE != null)
            MakeInvisible(IMAGE_TO_HIDE);
    }
}
