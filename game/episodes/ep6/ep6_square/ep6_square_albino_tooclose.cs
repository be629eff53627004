namespace Lantern.Graphs;

/// <summary>He has seen the doctor coming.</summary>
public sealed class ep6_square_albino_tooclose : Graph
{
    public ep6_square_albino_tooclose() => OnCustomEvent("TOO_NEAR", Slam);

    async Chain Slam()
    {
        PlaySound("SFX_DOOR_SLAM");
        DisableObjects("ACT_ALBINO", "CMB_ALBINO");
        EnableObject("INT_CLOSED_WINDOW");
        await SetAnimatorState("GFX_ALBINO", "windowclose_anim");
        DisableObject("GFX_ALBINO");
        DisableObject(Self);
    }
}
