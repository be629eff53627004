namespace Lantern.Graphs;

/// <summary>The screen stays dark until something else lights it.</summary>
public sealed class opening1_custom_event_finalFadeOut : Graph
{
    public opening1_custom_event_finalFadeOut() => OnCustomEvent("OPENING1FINALFADE", Darken);

    async Chain Darken() => _ = FadeOut(5);
}
