namespace Lantern.Graphs;

/// <summary>Whoever looks at the portrait for long enough hears it talk.</summary>
public sealed class ep8_hall_picture_secret : Graph
{
    [Names(Named.Thought)]
    public string Phrase = "DECO_PICTURE";
    public required SceneObject Image;
    public float SecretDelay = 30;

    [Names(Named.Sound, Needed = true)]
    public string SecretSFX = "";

    /// <summary>The silence before it talks, and then the time to each caption.</summary>
    readonly StdDelay looking = new();

    public ep8_hall_picture_secret() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        _ = FullImageShow(Image);
        if (!FlagBoolCheck("SECRET_HALL_DONE"))
            _ = HearItTalk();
        await Think(Phrase);
        StopDelay(looking);
        await FullImageHide();
        StopSound(SecretSFX);
        CutsceneEnd();
        InspectDone();
    }

    async Chain HearItTalk()
    {
        await Delay(looking, SecretDelay);
        PlaySound(SecretSFX);
        _ = Grant();
        ShowCC("SFX_SECRET_HALL_1", left: true, right: true, immediate: true);
        await Delay(looking, 23);
        ShowCC("SFX_SECRET_HALL_2", left: true, right: true, immediate: true);
        await Delay(looking, 17);
        ShowCC("SFX_SECRET_HALL_3", left: true, right: true, immediate: true);
    }

    async Chain Grant()
    {
        await Delay(49);
        StatBoolSet("SECRET_09", true);
        FlagBoolSet("SECRET_HALL_DONE", true);
    }
}
