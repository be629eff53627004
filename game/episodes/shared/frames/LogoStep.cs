namespace Lantern.Graphs;

/// <summary>The title, between two fades. The dark lasts until the room is left.</summary>
public abstract class LogoStep : Graph
{
    public required SceneObject IMAGE_TO_HIDE;

    protected LogoStep() => OnCustomEvent("IMAGE_QEV", Show);

    async Chain Show()
    {
        MakeInvisible(IMAGE_TO_HIDE);
        await Delay(1);
        await FadeOut(0);
        MakeVisible(Self);
        await FadeIn(3);
        await Delay(1);
        await FadeOut(3);
        SetFadeDuration(99999);
    }
}
