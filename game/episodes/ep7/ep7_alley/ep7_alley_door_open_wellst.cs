namespace Lantern.Graphs;

/// <summary>He draws the bolt, for good.</summary>
public sealed class ep7_alley_door_open_wellst : Graph
{
    public ep7_alley_door_open_wellst() => OnDoorLocked(Unbolt);

    async Chain Unbolt()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await Delay(.25f);
        FlagBoolSet("ALLEY_VISITED", true);
        DoorOpen("DOOR_ALLEY_WELLST");
        await PlayCharacterAnimation("", OpenTheDoorPong, backToIdle: true);
        CutsceneEnd();
        DoorLockedDone();
        GoOnThrough();
    }
}
