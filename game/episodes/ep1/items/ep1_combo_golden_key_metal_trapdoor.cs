namespace Lantern.Graphs;

/// <summary>Up the ladder, and this time the lock agrees.</summary>
public sealed class ep1_combo_golden_key_metal_trapdoor : Graph
{
    public ep1_combo_golden_key_metal_trapdoor() => OnCombine("CMB_METAL_TRAPDOOR", ClimbThrough);

    async Chain ClimbThrough()
    {
        CutsceneStart();
        PlaySound("FX_STEP_LADDER");
        _ = PlayCharacterCustomAnimation("Varaza", "StairsUp");
        await Delay(2.2f);
        StopSong(0.2f);
        _ = SetAnimatorState("gfx_hatch_open", "Opens");
        await PlaySoundToEnd("FX_GATE_OPENING");
        InventoryRemoveItem("INV_GOLDEN_KEY");
        _ = PlayCharacterCustomAnimation("Varaza", "ClimbsThrough");
        await Delay(0.7f);
        await FadeOut(0.8f);
        CutsceneEnd();
        LoadRoom("ep1_atticOutro", fadeOut: false);
    }
}
