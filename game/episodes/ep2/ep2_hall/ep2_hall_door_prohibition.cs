namespace Lantern.Graphs;

/// <summary>A locked door of the hall: Mother Elizabeth has a word to say about it, as long as she is there.</summary>
public sealed class ep2_hall_door_prohibition : Graph
{
    public required SceneObject LOOK_MOTHER_ELIZABETH;
    public required SceneObject FT_MOTHER_ELIZABETH;

    public ep2_hall_door_prohibition() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        if (FlagBoolCheck("MOTHER_ELIZABETH_GONE"))
            await Think("DOOR_CLOSED");
        else
            await Forbid();
        CutsceneEnd();
        DoorLockedDone();
    }

    async Chain Forbid()
    {
        LookAtObject(LOOK_MOTHER_ELIZABETH);
        var usual = RandomInt(0, 2) >= 1;
        if (FlagBoolCheck("COAT_HANG_EP2"))
            await ShowFloatingText(FT_MOTHER_ELIZABETH, usual ? "ELIZABETH_PROHIBITION_01_02" : "ELIZABETH_PROHIBITION_02_02", 2);
        else
            await ShowFloatingText(FT_MOTHER_ELIZABETH, usual ? "ELIZABETH_PROHIBITION_01_01" : "ELIZABETH_PROHIBITION_02_01", 2);
    }
}
