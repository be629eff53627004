namespace Lantern.Graphs;

/// <summary>A locked door that opens, with its other side in the next room, when the player tries it.</summary>
public sealed class QEV_door_open_from_two_sides : Graph
{
    [Names(Named.Object)]
    public string OTHER_SIDE = "DOOR_HALL_DOWNCORRIDOR";

    [Names(Named.Object)]
    public string THIS_SIDE = "DOOR_DOWNCORRIDOR_HALL";

    [Names(Named.Sound)]
    public string OPEN_SFX = "";

    public QEV_door_open_from_two_sides() => OnDoorLocked(Open);

    async Chain Open()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", OpenTheDoor);
        await Delay(0.5f);
        if (OPEN_SFX != "")
            PlaySound(OPEN_SFX);
        DoorOpen(THIS_SIDE);
        DoorOpen(OTHER_SIDE);
        await Delay(0.3f);
        CutsceneEnd();
        DoorLockedDone();
    }
}
