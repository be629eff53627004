namespace Lantern.Graphs;

/// <summary>The back door is bolted on this side; he draws the bolt, and it stays open for good.</summary>
public sealed class ep1_door_kitchen_backyard_open : Graph
{
    public ep1_door_kitchen_backyard_open() => OnDoorLocked(Unbolt);

    async Chain Unbolt()
    {
        CutsceneStart();
        await Push("FX_BEDROOM_WINDOW_UNLOCK");
        await Think("UNLOCK_KITCHEN_DOOR_SAY");
        await Push("FX_DOOR_OPENING");
        FlagBoolSet("BACKYARD_DOOR_OPEN", true);
        DoorOpen("DOOR_KITCHEN_BACKYARD");
        DoorOpen("DOOR_BACKYARD_KITCHEN");
        CutsceneEnd();
        DoorLockedDone();
    }

    async Chain Push(string sound)
    {
        _ = PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        await Delay(0.33f);
        _ = PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);
        PlaySound(sound);
        await Delay(0.33f);
    }
}
