namespace Lantern.Graphs;

/// <summary>From inside, the study can be unlocked; then both sides of the door are open.</summary>
public sealed class ep1_door_office_firstfloorcorridor_open : Graph
{
    public ep1_door_office_firstfloorcorridor_open() => OnDoorLocked(Unlock);

    async Chain Unlock()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        await PlaySoundToEnd("FX_BEDROOM_WINDOW_UNLOCK");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong);
        DoorOpen("DOOR_OFFICE_FIRSTFLOORCORRIDOR");
        DoorOpen("DOOR_FIRSTFLOORCORRIDOR_OFFICE");
        CutsceneEnd();
        DoorLockedDone();
    }
}
