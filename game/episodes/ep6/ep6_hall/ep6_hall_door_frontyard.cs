namespace Lantern.Graphs;

/// <summary>He can draw the bolts, until somebody has turned the key as well.</summary>
public sealed class ep6_hall_door_frontyard : Graph
{
    public ep6_hall_door_frontyard() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.NormalLeft);
        await Delay(.5f);
        if (FlagBoolCheck("RIZADAVU_GET_ILL"))
        {
            await PlaySoundToEnd("SFX_DOOR_LOCKED");
            await Think("DOOR_HALL_FRONTYARD_LOCKED_AFTER_BACK");
        }
        else
        {
            DoorOpen("DOOR_HALL_FRONTYARD");
            DoorOpen("DOOR_FRONTYARD_HALL");
            PlaySound("SFX_SMALL_DOOR_OPEN_2");
        }
        await PlayCharacterAnimation("", PickPong, Orientation.NormalLeft);
        await Delay(.3f);
        CutsceneEnd();
        DoorLockedDone();
    }
}
