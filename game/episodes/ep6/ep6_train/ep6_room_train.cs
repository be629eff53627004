namespace Lantern.Graphs;

public sealed class ep6_room_train : Graph
{
    public required SceneObject BlackMate;

    public ep6_room_train()
    {
        OnRoom(AwakeInTheDark, Start, ExitAtOnce);
        OnCustomEvent("PLAY_MUSIC", BeginMusic);
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        await ComeOutOfTheTunnel();
        await PlayDialog("ep6_train_dialogue");
        await FadeOut(2);
        StopSong(3);
        StopSound("AMB_TRAIN", 3);
        _ = SetAnimatorState("GFX_TRAIN_FAR", "Leaves");
        await Delay(4);
        CutsceneEnd();
        LoadRoom("ep6_chapterTitle", fadeOut: false);
    }

    async Chain ComeOutOfTheTunnel()
    {
        await Delay(3);
        PlaySound("AMB_TRAIN", loop: true);
        _ = SetAnimatorState("GFX_TUNNEL_LAMP", "Passes");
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
