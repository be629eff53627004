namespace Lantern.Graphs;

public sealed class ep5_opening_event_showimage_hide_two_objects : SlideStep
{
    public required SceneObject IMAGE_TO_HIDE1;
    public required SceneObject IMAGE_TO_HIDE2;

    public ep5_opening_event_showimage_hide_two_objects() => OnShow(Change);

    async Chain Change()
    {
        MakeVisible(Self);
        MakeInvisible(IMAGE_TO_HIDE1);
        MakeInvisible(IMAGE_TO_HIDE2);
    }
}
