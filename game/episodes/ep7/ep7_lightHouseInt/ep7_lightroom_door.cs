/*
 * Decides what a try at the door to the lamp brings. With LIGHTROOM_PERMISSION_GIVEN the keeper
 * speaks and both sides of the door open; without it the first try brings his dialog and later
 * ones only a thought.
 */
namespace Lantern.Graphs;

/// <summary>The way up to the lamp, which is opened only with the keeper's leave.</summary>
public sealed class ep7_lightroom_door : Graph
{
    [Names(Named.Object)]
    public string THIS_SIDE = "";

    [Names(Named.Object)]
    public string OTHER_SIDE = "";

    [Names(Named.Sound)]
    public string OPEN_SFX = "";

    public ep7_lightroom_door() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        if (FlagBoolCheck("LIGHTROOM_PERMISSION_GIVEN"))
        {
            await HearKeeper();
            await Open();
        }
        else
            await (Once("LIGHTROOM_ASK_PERMISSION") ? HearKeeper() : Think("MAYBE_ASK"));
        CutsceneEnd();
        DoorLockedDone();
        GoOnThrough();
    }

    /// <summary>
    /// Both branches play this same dialog. The chain is returned unawaited, for the caller to
    /// await.
    /// </summary>
    Chain HearKeeper()
    {
        LookAtObject(FindObject("KEEPER"));
        return PlayDialog("ep7_lightroom_door");
    }

    async Chain Open()
    {
        LookAtObject(FindObject("DOOR_LIGHTHOUSEINT_LIGHTROOM"));
        // Not awaited: the sound and the opening follow half a second into the gesture.
        _ = PlayCharacterAnimation("", OpenTheDoor);
        await Delay(0.5f);
        PlaySound(OPEN_SFX);
        DoorOpen(THIS_SIDE);
        DoorOpen(OTHER_SIDE);
        await Delay(0.3f);
    }
}
