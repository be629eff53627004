namespace Lantern.Graphs;

public sealed class ep6_inv_necklace : Graph
{
    public ep6_inv_necklace() => OnCombine("CMB_ALBINO", Give);

    async Chain Give()
    {
        CutsceneStart();
        CharacterLookAtDirection("", Left);
        _ = SetAnimatorState("GFX_ALBINO", "TurnsRound");
        InventoryRemoveItem("INV_LOVERNECKLACE");
        await PlayCharacterCustomAnimation("", "GivesNecklace");
        await PlayDialog("ep6_albino_necklace");
        _ = SetAnimatorState("GFX_ALBINO", "TurnsBack");
        CutsceneEnd();
    }
}
