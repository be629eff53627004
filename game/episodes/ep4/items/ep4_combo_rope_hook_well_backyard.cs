namespace Lantern.Graphs;

/// <summary>He fishes for the bucket, and finds the wooden bird in it.</summary>
public sealed class ep4_combo_rope_hook_well_backyard : Graph
{
    public ep4_combo_rope_hook_well_backyard() => OnCombine("CMB_WELL", Fish);

    async Chain Fish()
    {
        CutsceneStart();
        await LetDownRope();
        await WindUpBucket();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        await Think("BIRD_IN_BUCKET");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);
        InventoryAddItem("INV_WOODENBIRD");
        DisableObjects("INT_WELL_3", "CMB_WELL");
        EnableObject("INT_WELL_2");
        CutsceneEnd();
    }

    async Chain LetDownRope()
    {
        await PlayCharacterAnimation("Varaza", PickPing);
        InventoryRemoveItem("INV_ROPE_HOOK");
        await Delay(1);
        EnableObject("scn_well_rope");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        await Delay(.5f);
    }

    async Chain WindUpBucket()
    {
        await StartFakeAnimation("fakeVaraza-well", "fakeVarazaWell");
        await PlaySoundToEnd("FX_BUCKET_PULL");
        FinishFakeAnimation("fakeVaraza-well");
        EnableObject("scn_well_bucket");
        _ = SetAnimatorState("scn_well_bucket", "Sways");
        await Delay(1);
    }
}
