namespace Lantern.Graphs;

/// <summary>A caption goes when the film says so. With the third, the worn part of the reel is over.</summary>
public sealed class ms2_minisode2_hide_ft : Graph
{
    public ms2_minisode2_hide_ft() => OnCustomEvent(Hide);

    async Chain Hide(string heard)
    {
        if (heard != "HIDE" + Self.Name)
            return;
        HideFloatingText(Self);
        if (heard == "HIDESILENT_FILM_3")
            _ = SetAnimatorState("Noise", "NoiseFadingAnimation1");
    }
}
