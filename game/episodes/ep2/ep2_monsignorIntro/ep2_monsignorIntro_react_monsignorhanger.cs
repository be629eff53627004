/*
 * Supplies the two halves that PenancePreparation plays around its fade: the undressing in the
 * light, and in the dark the change from Monsignorold to MonsignorNoClothes.
 */
namespace Lantern.Graphs;

/// <summary>He hangs up his cassock, and is played in his shirt from then on.</summary>
public sealed class ep2_monsignorIntro_react_monsignorhanger : PenancePreparation
{
    public required SceneObject RP;

    protected override async Chain InTheLight()
    {
        await PlayCharacterCustomAnimation("", "TakesCassockOff");
        ChangeAnimatorController("", "IN_HIS_SHIRT");
        await PlayCharacterCustomAnimation("", "HangsCassockUp");
    }

    protected override async Chain InTheDark()
    {
        EnableObject("gfx_clothes");
        DestroyCharacter("Monsignorold");
        // The new figure is put at RP, where the old one stood, so the change can't be seen when
        // the light returns.
        await SpawnPlayer([RP], "MonsignorNoClothes", "monsignorNoClothes");
        PlaySound("FX_ROOM_MONSIGNOR_CLOTHES");
        DisableObject("INT_MONSIGNORHANGER");
    }
}
