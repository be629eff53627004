namespace Lantern.Graphs;

public sealed class ep6_room_train : Graph
{
    const string Ambience = "AMB_TRAIN";
    public required SceneObject BlackMate;

    public ep6_room_train()
    {
        OnRoom(Awake, Start, ExitAtOnce);
        OnCustomEvent("PLAY_MUSIC", BeginMusic);
    }

    async Chain Awake()
    {
        SetFadeDuration(99999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        await ComeOutOfTheTunnel();
        await PlayDialog("ep6_train_dialogue");
        await FadeOut(2);
        StopSong(3);
        StopSound(Ambience, 3);
        await Delay(4);
        CutsceneEnd();
        LoadRoom("ep6_chapterTitle", fadeOut: false);
    }

    // the wheels are heard at once, so that the dark is not taken for a fault
    async Chain ComeOutOfTheTunnel()
    {
        PlaySound(Ambience, loop: true);
        await Delay(4);
        await PlaySoundToEnd("SFX_COUGH");
        await Delay(2);
        _ = FadeIn(0);
        await SetAnimatorState(BlackMate, "FadeIn_Train");
        await Delay(2);
    }

    async Chain BeginMusic()
    {
        PlaySong("TRAVEL", loop: false);
        DialogResume();
    }
}
