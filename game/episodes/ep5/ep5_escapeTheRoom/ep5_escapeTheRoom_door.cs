namespace Lantern.Graphs;

public sealed class ep5_escapeTheRoom_door : Graph
{
    [Names(Named.Thought)]
    public string DOOR_LOCKED_TEXT = "";

    [Names(Named.Sound)]
    public string LockedSound = "";

    public ep5_escapeTheRoom_door() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd(LockedSound, Self);
        await Think(DOOR_LOCKED_TEXT);
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        CutsceneEnd();
        DoorLockedDone();
    }
}
