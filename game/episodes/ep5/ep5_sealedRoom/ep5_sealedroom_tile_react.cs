namespace Lantern.Graphs;

public sealed class ep5_sealedroom_tile_react : Graph
{
    public SceneObject? LookAt;
    public AudioClip? Catch_sound;

    [Names(Named.Thought)]
    public string SENTENCE_INCATCH = "";
    public bool SOUND_SyncronousPlay;

    public ep5_sealedroom_tile_react() => OnReact(Pry);

    async Chain Pry()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch);
        var sound = PlaySoundToEnd("", Self, clip: Catch_sound);
        if (SOUND_SyncronousPlay)
            await sound;
        await Think(SENTENCE_INCATCH);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
