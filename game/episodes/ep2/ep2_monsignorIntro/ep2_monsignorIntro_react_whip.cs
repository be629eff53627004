namespace Lantern.Graphs;

/// <summary>He takes the whip from its nail, and lays it ready at the shrine.</summary>
public sealed class ep2_monsignorIntro_react_whip : PenancePreparation
{
    protected override Chain InTheLight() => PlayCharacterCustomAnimation("", "TakesWhip");

    protected override async Chain InTheDark()
    {
        DisableObjects("gfx_whip", "INT_WHIP");
        EnableObject("gfx_whip_ready");
    }
}
