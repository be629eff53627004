namespace Lantern.Graphs;

/// <summary>Up the ladder, and down again.</summary>
public sealed class ep8_office_attic_door_locked : Graph
{
    const string Climber = "GFX_FAKE_LADDER_ZIZUVURAZ";

    public ep8_office_attic_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        await StartFakeAnimation(Climber, "Ladder-up-closed");
        await PlaySoundToEnd("SFX_HATCH_LOCKED");
        await Think("ATTIC_DOOR_LOCKED");
        await StartFakeAnimation(Climber, "Ladder-down-closed");
        FinishFakeAnimation("GFX_FAKE_LADDER_POS");
        _ = SetAnimatorState(Climber, "Off");
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        CutsceneEnd();
        DoorLockedDone();
    }
}
