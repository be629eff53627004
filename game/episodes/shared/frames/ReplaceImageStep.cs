namespace Lantern.Graphs;

/// <summary>A picture that takes the place of another.</summary>
public abstract class ReplaceImageStep : SlideStep
{
    public SceneObject? IMAGE_TO_HIDE;

    protected ReplaceImageStep() => OnShow(Change);

    async Chain Change()
    {
        MakeVisible(Self);
        if (IMAGE_TO_HIDE != null)
            MakeInvisible(IMAGE_TO_HIDE);
    }
}
