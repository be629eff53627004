namespace Lantern.Graphs;

/// <summary>A door of the square that he tries in vain.</summary>
public abstract class Ep6SquareDoorGraph : Graph
{
    public bool DoHandAnim = true;
    public bool DoLookAt = true;

    [Names(Named.Sound)]
    public string LockedSound = "SFX_DOOR_LOCKED";

    protected Ep6SquareDoorGraph() => OnDoorLocked(Try);

    protected abstract Chain Remark();

    async Chain Try()
    {
        CutsceneStart();
        if (DoLookAt)
            CharacterLookAt("", Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd(LockedSound, Self);
        if (DoHandAnim)
            _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Remark();
        CutsceneEnd();
        DoorLockedDone();
    }
}
