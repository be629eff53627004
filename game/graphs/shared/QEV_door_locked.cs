namespace Lantern.Graphs;

/// <summary>A locked door: a hand on the latch, its sound, and what there is to say about it.</summary>
public sealed class QEV_door_locked : Graph
{
    [Names(Named.Sound)]
    public string LockedSound = "";

    [Names(Named.Thought)]
    public List<string> SentenceList = [];
    public bool DoLookAt;
    public bool DoHandAnim = true;

    /// <summary>The player waits for the sound's end; without a sound, for a second.</summary>
    public bool PLAY_SFX = true;

    public QEV_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        if (DoLookAt)
            CharacterLookAt("", Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPing);
        if (PLAY_SFX && LockedSound != "")
            await PlaySoundToEnd(LockedSound, Self);
        else
            await Delay(1);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPong);
        foreach (var sentence in SentenceList.ToArray())
            await Think(sentence);
        CutsceneEnd();
        DoorLockedDone();
    }
}
