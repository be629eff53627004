namespace Lantern.Graphs;

/// <summary>A picture that takes the place of two others.</summary>
public abstract class ReplaceTwoImagesStep : SlideStep
{
    public required SceneObject IMAGE_TO_HIDE1;
    public required SceneObject IMAGE_TO_HIDE2;

    protected ReplaceTwoImagesStep() => OnShow(Change);

    async Chain Change()
    {
        MakeVisible(Self);
        MakeInvisible(IMAGE_TO_HIDE1);
        MakeInvisible(IMAGE_TO_HIDE2);
    }
}
