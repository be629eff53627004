/*
 * Puts the mended chain on the bicycle and sets BIKE_FIXED, on which both the charging of the
 * battery and the yard's fallen statue depend.
 */
namespace Lantern.Graphs;

public sealed class ep7_inv_chainfixed : Graph
{
    public ep7_inv_chainfixed() => OnCombine("CMB_BIKE", PutOn);

    async Chain PutOn()
    {
        CutsceneStart();
        FlagBoolSet("BIKE_FIXED", true);
        await PlayCharacterAnimation("", Crouch);
        InventoryRemoveItem("INV_CHAINFIXED");
        EnableObject("GFX_CHAIN");
        PlaySound("SFX_PUT_CHAIN");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp);
        _ = SetAnimatorState("GFX_BACK_WHEEL", "Spins");
        await Think("CHAINFIXED_ON_BIKE");
        // INT_BIKE_2 takes over from INT_BIKE_3; it is the object that the charging scene hides
        // and shows again.
        EnableObject("INT_BIKE_2");
        DisableObject("INT_BIKE_3");
        CutsceneEnd();
        SendCustomEvent("STATUE_FALLING", toAll: true);
    }
}
