namespace Lantern.Graphs;

/// <summary>With the red key in his pocket he notices, once, that the lock matches it.</summary>
public sealed class ep6_upCorridor_closedRoom_door_locked : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string CLUE = "";

    [Names(Named.Thought, Needed = true)]
    public string DEFAULT_SENTENCE = "";

    [Names(Named.Sound)]
    public string LockedSound = "";

    public ep6_upCorridor_closedRoom_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        await (InventoryHasObject("INV_REDKEY") && Once("LAST_CLUE") ? Think(CLUE) : Rattle());
        CutsceneEnd();
        DoorLockedDone();
    }

    async Chain Rattle()
    {
        CharacterLookAt("", Self);
        await PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd(LockedSound, Self);
        await PlayCharacterAnimation("", PickPong);
        await Think(DEFAULT_SENTENCE);
    }
}
