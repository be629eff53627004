namespace Lantern.Graphs;

/// <summary>A caption goes when the film says so. With the third, the worn part of the reel is over.</summary>
public sealed class ms2_minisode2_hide_ft : SlideStep
{
    public ms2_minisode2_hide_ft() => OnHide(Hide);

    async Chain Hide()
    {
        HideFloatingText(Self);
        if (Self.Name == "SILENT_FILM_3")
            _ = SetAnimatorState("Noise", "NoiseFadingAnimation1");
    }
}
