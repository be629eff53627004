namespace Lantern.Graphs;

/// <summary>Locked, until somebody has gone in before him.</summary>
public sealed class ep6_upCorridor_guestroom_door_locked : Graph
{
    public bool DoHandAnim = true;
    public bool DoLookAt;
    public AudioClip? Door_open;

    [Names(Named.Sound)]
    public string LockedSound = "";

    [Names(Named.Thought)]
    public List<string> SentenceList = [];

    public ep6_upCorridor_guestroom_door_locked() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        await (FlagBoolCheck("SOMEONE_JUST_ENTERED") ? Open() : Rattle());
        CutsceneEnd();
        DoorLockedDone();
    }

    async Chain Open()
    {
        CharacterLookAt("", Self);
        await PlayCharacterAnimation("", PickPing);
        DoorOpen("DOOR_UPCORRIDOR_GUESTROOM");
        PlaySound("", clip: Door_open);
        await Delay(.4f);
        await PlayCharacterAnimation("", PickPong);
    }

    async Chain Rattle()
    {
        if (DoLookAt)
            CharacterLookAt("", Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPing);
        await PlaySoundToEnd(LockedSound, Self);
        if (DoHandAnim)
            await PlayCharacterAnimation("", PickPong);
        foreach (var sentence in SentenceList)
            await Think(sentence);
    }
}
