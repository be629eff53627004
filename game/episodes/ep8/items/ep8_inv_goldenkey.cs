namespace Lantern.Graphs;

/// <summary>He climbs to the hatch, and it opens in the dark.</summary>
public sealed class ep8_inv_goldenkey : Graph
{
    public ep8_inv_goldenkey() => OnCombine("CMB_DOOR_OFFICE_ATTIC", Climb);

    async Chain Climb()
    {
        CutsceneStart();
        _ = StartFakeAnimation("GFX_FAKE_LADDER_ZIZUVURAZ", "Ladder-up-closed");
        await Delay(2);
        var dark = FadeOut(2);
        await Delay(1.8f);
        PlaySound("SFX_TRAP_OPEN");
        await dark;
        DoorOpen("DOOR_OFFICE_ATTIC");
        InventoryRemoveItem("INV_GOLDENKEY");
        CutsceneEnd();
        LoadRoom("ep8_attic", false);
    }
}
