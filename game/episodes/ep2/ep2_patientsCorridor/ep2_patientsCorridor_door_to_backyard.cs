namespace Lantern.Graphs;

/// <summary>The door to the backyard is only bolted, and from this side.</summary>
public sealed class ep2_patientsCorridor_door_to_backyard : Graph
{
    public ep2_patientsCorridor_door_to_backyard() => OnDoorLocked(Unbolt);

    async Chain Unbolt()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing, Orientation.UpLeft);
        PlaySound("FX_ROOM_PATIENTSCRD_UNLOCK");
        EnableObject("door_to_backyard");
        var remark = Think("UNLOCKED");
        _ = Open();
        await remark;
        CutsceneEnd();
        GoOnThrough();
    }

    async Chain Open()
    {
        DoorOpen("DOOR_PATIENTSCORRIDOR_BACKYARD");
        DoorOpen("DOOR_BACKYARD_PATIENTSCORRIDOR");
        await PlayCharacterAnimation("Varaza", PickPong, Orientation.UpLeft);
        FlagBoolSet("DOOR_BACKYARD_PATIENTSCORRIDOR_OPEN", true);
    }
}
