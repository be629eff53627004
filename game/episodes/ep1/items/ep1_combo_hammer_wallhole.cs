namespace Lantern.Graphs;

/// <summary>The wall comes down, and the cat comes out.</summary>
public sealed class ep1_combo_hammer_wallhole : Graph
{
    public ep1_combo_hammer_wallhole() => OnCombine("CMB_WALLHOLE", BreakWall);

    async Chain BreakWall()
    {
        if (!FlagBoolCheck("CATMEOW_ACTIVE"))
            return;
        CutsceneStart();
        // without a name: down here he is somebody else, with a lamp
        await MoveCharacter("", FindObject("RP_WALLHOLE"));
        StopSound("FX_CAT_HERE");
        FlagBoolSet("CATMEOW_ACTIVE", false);
        FlagBoolSet("CATMEOW_END", true);
        _ = PlayCharacterCustomAnimation("", "HammersAtWall");
        // until the third blow
        await Delay(2.95f);
        InventoryRemoveItem("INV_HAMMER");
        await PlaySoundToEnd("FX_WALL_DEMOLISHED");
        await FadeOut(0.3f);
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        EnableObjects("gfx_wallhole", "GFX_LAST_BRICKS", "INT_WALLHOLE2");
        DisableObjects("INT_WALLHOLE1", "CMB_WALLHOLE");
        EnableObject("CAT_ATTACK");
        _ = SetAnimatorState("GFX_LAST_BRICKS", "Fall");
        await FadeIn(0.3f);
        PlaySound("FX_SCARY_OVERWHELM_1");
        await Think("FRESH_CEMENT_CAT_1");
        await Delay(0.1f);
        await LetCatOut();
        await Think("FRESH_CEMENT_CAT_2");
        CutsceneEnd();
    }

    async Chain LetCatOut()
    {
        _ = SetAnimatorState("CAT_ATTACK", "CatAttack");
        _ = PlayCharacterCustomAnimation("Varaza", "ProtectingLantern");
        PlaySound("FX_CAT_ATTACK");
        await Delay(2);
        DisableObject("CAT_ATTACK");
        _ = PlayCharacterAnimation("Varaza", Idle, Orientation.NormalLeft);
        StopSound("FX_SCARY_OVERWHELM_1", 1);
    }
}
