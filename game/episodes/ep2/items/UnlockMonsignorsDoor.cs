namespace Lantern.Graphs;

/// <summary>The key opens the door to the monsignor's corridor, and stays in the lock. The item carries only one graph of this kind.</summary>
public abstract class UnlockMonsignorsDoor : Graph
{
    protected UnlockMonsignorsDoor() => OnCombine("CMB_DOOR_HALL_MONSIGNORCORRIDOR", Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing, Orientation.UpRight);
        await PlaySoundToEnd("FX_ROOM_PATIENTSCRD_UNLOCK");
        InventoryRemoveItem("INV_MONSIGNORKEY");
        DoorOpen("DOOR_HALL_MONSIGNORCORRIDOR");
        await PlayCharacterAnimation("Varaza", PickPong, Orientation.UpRight);
        CutsceneEnd();
    }
}
