namespace Lantern.Graphs;

/// <summary>He tries the shop door. From then on something waits for him to walk off.</summary>
public sealed class ep3_bookstoreEntrance_door_locked : Graph
{
    public ep3_bookstoreEntrance_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        CharacterLookAt("", Self);
        await PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd("FX_DOOR_LOCKED", Self);
        await PlayCharacterAnimation("", PickPong);
        await Think("KEYHOLE_DOOR_DESC");
        EnableObjects("trigger_left", "trigger_right");
        CutsceneEnd();
        DoorLockedDone();
    }
}
