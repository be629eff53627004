/*
 * Answers a try at the locked door with one cutscene in fixed order: a look, the hand out, the
 * sound, the hand back, two seconds' pause, the thoughts, and last the report that the try is
 * done.
 */
namespace Lantern.Graphs;

/// <summary>He tries a locked door, and waits a moment before he gives it up.</summary>
[Unplaced("the stairs to the tree are open from the start", Room = typeof(Rooms.ep7_lightHouseExt))]
public sealed class ep7_lightHouseExt_lighthouseTree_door_locked : Graph
{
    public bool DoLookAt;
    public bool DoHandAnim = true;
    public bool PLAY_SFX = true;

    [Names(Named.Sound)]
    public string LockedSound = "";

    [Names(Named.Thought)]
    public List<string> SentenceList = [];

    public ep7_lightHouseExt_lighthouseTree_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        if (DoLookAt)
            CharacterLookAt("", Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPing);
        // Awaited to its end, so the hand is drawn back only when the sound is over; without
        // DoHandAnim the sound still plays.
        if (PLAY_SFX && LockedSound != "")
            await PlaySoundToEnd(LockedSound, Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPong);
        await Delay(2);
        await ThinkInCutscene([.. SentenceList]);
        DoorLockedDone();
    }
}
