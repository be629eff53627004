namespace Lantern.Graphs;

/// <summary>From the yard the kitchen door does not give way.</summary>
public sealed class ep1_door_backyard_kitchen : Graph
{
    public ep1_door_backyard_kitchen() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        var dressed = !FlagBoolCheck("COAT_HANG");
        _ = PlayCharacterAnimation("", dressed ? PickPing : OpenTheDoorPing);
        await Delay(0.3f);
        await PlaySoundToEnd("FX_DOOR_LOCKED");
        await Think("DOOR_CLOSED");
        _ = PlayCharacterAnimation("", dressed ? PickPong : OpenTheDoorPong);
        await Delay(0.3f);
        CutsceneEnd();
        DoorLockedDone();
    }
}
