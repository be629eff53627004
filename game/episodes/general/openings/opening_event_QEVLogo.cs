namespace Lantern.Graphs;

/// <summary>The title, with which the slideshow ends. From then on nothing can be skipped, and the dark lasts until the room is left.</summary>
public sealed class opening_event_QEVLogo : Graph
{
    public SceneObject? IMAGE_TO_HIDE;

    public opening_event_QEVLogo() => OnCustomEvent("IMAGE_QEV", ShowTitle);

    async Chain ShowTitle()
    {
        MakeInvisible(IMAGE_TO_HIDE);
        await Delay(1);
        await FadeOut(0);
        MakeVisible(Self);
        await FadeIn(3);
        await Delay(1);
        if (FindObject("Skip_opening") is not { } skip)
            return;
        _ = DestroyObject(skip);
        await FadeOut(3);
        SetFadeDuration(99999);
    }
}
