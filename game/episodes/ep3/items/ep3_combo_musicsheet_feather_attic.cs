namespace Lantern.Graphs;

/// <summary>Through the rolled sheet he blows the feather down, and picks it up.</summary>
public sealed class ep3_combo_musicsheet_feather_attic : Graph
{
    public ep3_combo_musicsheet_feather_attic() => OnCombine("CMB_FEATHER", BlowDown);

    async Chain BlowDown()
    {
        CutsceneStart();
        CharacterLookAtDirection("Varaza", Right);
        await Think("FEATHER_HOW");
        InventoryRemoveItem("INV_MUSICSHEET");
        _ = Breathe();
        await PlayCharacterAnimation("Varaza", Crouch);
        await Delay(0.25f);
        await PlayCharacterCustomAnimation("Varaza", "Varaza-blowing");
        await SetAnimatorState("gfx_feather", "FeatherAnimation");
        EnableObject("gfx_SpentSheet");
        await PlayCharacterAnimation("Varaza", RiseUp);
        DisableObject("gfx_feather");
        EnableObject("gfx_feather_floor");
        await Delay(0.2f);
        await PickUp();
        DisableObjects("INT_FEATHER", "CMB_FEATHER");
        await Think("FEATHER_TAKEN");
        CutsceneEnd();
    }

    async Chain Breathe()
    {
        await Delay(0.5f);
        PlaySound("FX_BLOWING");
    }

    async Chain PickUp()
    {
        await MoveCharacter("Varaza", FindObject("wp_varaza_feather"));
        await PlayCharacterAnimation("Varaza", Crouch);
        InventoryAddItem("INV_FEATHER");
        DisableObject("gfx_feather_floor");
        await PlayCharacterAnimation("Varaza", RiseUp);
    }
}
