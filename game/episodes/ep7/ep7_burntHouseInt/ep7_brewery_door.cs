namespace Lantern.Graphs;

/// <summary>The trapdoor: first he lifts it, then he goes down.</summary>
public sealed class ep7_brewery_door : Graph
{
    public string THIS_SIDE = "DOOR_BURNTHOUSEINT_BREWERY";
    public string OTHER_SIDE = "DOOR_BREWERY_BURNTHOUSEINT";

    [Names(Named.Sound)]
    public string OPEN_SFX = "SFX_TRAPDOOR";

    public ep7_brewery_door()
    {
        OnDoorLocked(Lift);
        OnDoorOpen(GoDown);
    }

    async Chain Lift()
    {
        CutsceneStart();
        await Think("BREWERY_TRAPDOOR_THINK");
        _ = PlayCharacterAnimation("", Crouch);
        await Delay(.5f);
        PlaySound(OPEN_SFX);
        DoorOpen(THIS_SIDE);
        DoorOpen(OTHER_SIDE);
        await Delay(.3f);
        await PlayCharacterAnimation("", RiseUp);
        CutsceneEnd();
        DoorLockedDone();
        GoOnThrough();
    }

    async Chain GoDown()
    {
        CutsceneStart();
        if (IsAtDoor)
            await PlayCharacterAnimation("", Crouch);
        LoadRoom("ep7_brewery", fadeOut: true);
    }
}
