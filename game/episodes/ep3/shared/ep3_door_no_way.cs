namespace Lantern.Graphs;

/// <summary>A door that leads nowhere: he may try it, and says why he gives up.</summary>
public sealed class ep3_door_no_way : Graph
{
    [Names(Named.Thought)]
    public List<string> SentenceList = [];
    public bool DoLookAt;
    public bool DoHandAnim = true;

    /// <summary>The lock rattles under his hand.</summary>
    public bool PLAY_SFX = true;

    public ep3_door_no_way() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        if (DoLookAt)
            CharacterLookAt("", Self);
        if (DoHandAnim)
        {
            await PlayCharacterAnimation("", PickPing);
            if (PLAY_SFX)
                PlaySound("FX_DOOR_LOCKED");
            await PlayCharacterAnimation("", PickPong);
        }
        await ThinkInCutscene([.. SentenceList]);
        DoorLockedDone();
    }
}
