namespace Lantern.Graphs;

/// <summary>From now on the bedroom door leads to the room as the night has left it.</summary>
public sealed class ep6_inv_mentorkey : Graph
{
    public ep6_inv_mentorkey() => OnCombine("CMB_DOOR_UPCORRIDOR_BEDROOM", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        InventoryRemoveItem("INV_MENTORKEY");
        DoorOpen("DOOR_UPCORRIDOR_BEDROOM");
        FlagBoolSet("BEDROOM_DOOR_OPEN_AFTER_BACK", true);
        PlaySound("SFX_SMALL_DOOR_OPEN_KEY");
        await PlayCharacterAnimation("", PickPong, Orientation.UpLeft);
        CutsceneEnd();
    }
}
