namespace Lantern.Graphs;

public sealed class ep7_room_cemetery : NarrationGraph
{
    public required SceneObject BLACKMATTE;
    public required SceneObject FT_Cemetery;
    public required SceneObject FT_Cemetery_3;
    public required SceneObject FT_Cemetery_2;
    public required SceneObject tomb_bg;

    protected override async Chain Narrate()
    {
        ShowInventory(false);
        await Delay(2);
        await PlaySoundToEnd("SFX_RUN_FROM_RORO");
        await Delay(2);
        PlaySongInmediate("REQUIEM", loop: false);
        await Tell(FT_Cemetery, "FT_CEMETERY_1");
        await Tell(FT_Cemetery, "FT_CEMETERY_2");
        await Tell(FT_Cemetery, "FT_CEMETERY_3");
        await Delay(1);
        await Tell(FT_Cemetery_2, "FT_CEMETERY_4");
        await Delay(1);
        await Tell(FT_Cemetery_2, "FT_CEMETERY_4_1");
        await Tell(FT_Cemetery_2, "FT_CEMETERY_4_2");
        await StepBack();
    }

    async Chain StepBack()
    {
        await SetAnimatorState(BLACKMATTE, "FadeOut");
        await Delay(2);
        _ = ShowFloatingText(FT_Cemetery_3, "FT_CEMETERY_5");
        await SetAnimatorState(FT_Cemetery_3, "FadeIn");
        await Delay(3);
        await SetAnimatorState(FT_Cemetery_3, "FadeOut");
        await Delay(1);
        await ChangeSpriteRendererColor("tomb-close-look", new Color(1, 1, 1, 0), 1.5f);
        DisableObject(tomb_bg);
        await Delay(4);
        LoadRoom("ep7_streetRaining", fadeOut: true);
    }
}
