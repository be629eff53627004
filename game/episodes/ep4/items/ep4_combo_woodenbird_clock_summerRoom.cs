namespace Lantern.Graphs;

/// <summary>The bird goes back into its clock.</summary>
public sealed class ep4_combo_woodenbird_clock_summerRoom : Graph
{
    public ep4_combo_woodenbird_clock_summerRoom() => OnCombine("CMB_CLOCK", PutIn);

    async Chain PutIn()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_WOODENBIRD");
        await PlayCharacterCustomAnimation("", "GivesBird");
        await SetAnimatorState("GFX_BIRD_GOES_IN", "Backwards");
        await Think("CLOCK_WITH_CUCKOO");
        FlagBoolSet("CUCKOO_PUT", true);
        CutsceneEnd();
    }
}
