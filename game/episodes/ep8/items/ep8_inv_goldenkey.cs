namespace Lantern.Graphs;

/// <summary>He climbs to the hatch, and it falls open above him.</summary>
public sealed class ep8_inv_goldenkey : Graph
{
    public ep8_inv_goldenkey() => OnCombine("CMB_DOOR_OFFICE_ATTIC", Climb);

    async Chain Climb()
    {
        CutsceneStart();
        _ = StartFakeAnimation("GFX_FAKE_LADDER_ZIZUVURAZ", "Ladder-up-closed");
        _ = SetAnimatorState("GFX_ATTIC_LADDER", "Unlocked");
        await Delay(2.4f);
        PlaySound("SFX_TRAP_OPEN");
        await Delay(.8f);
        await FadeOut(.8f);
        DoorOpen("DOOR_OFFICE_ATTIC");
        InventoryRemoveItem("INV_GOLDENKEY");
        CutsceneEnd();
        LoadRoom("ep8_attic", false);
    }
}
