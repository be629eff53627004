namespace Lantern.Graphs;

/// <summary>On the lit cooker the teapot boils. Its time begins to run only when he has had his say.</summary>
public sealed class ep6_combo_coldteapot_cooker : Graph
{
    public AudioClip? TeapotWhistle;

    public ep6_combo_coldteapot_cooker() => OnCombine("CMB_COOKER", PutOn);

    async Chain PutOn()
    {
        CutsceneStart();
        // or the pot would be in the bag and on the cooker
        ShowInventory(false);
        _ = PlayCharacterAnimation("", PickPing, Orientation.NormalRight);
        await Delay(.3f);
        EnableObject("GFX_HOTTEAPOT");
        await Delay(.3f);
        _ = PlayCharacterAnimation("", PickPong, Orientation.NormalRight, backToIdle: true);
        await (FlagBoolCheck("COOKER_LIGHTED") ? Boil() : WaitInVain());
        ShowInventory(true);
        CutsceneEnd();
    }

    async Chain Boil()
    {
        await Delay(5);
        EnableObject("GFX_HOTTEAPOT_SMOKE");
        await PlaySoundToEnd("SFX_TEAPOT_WHISTLE", clip: TeapotWhistle);
        await TakeOff();
        if (!SoundPlaying("SFX_TEAPOT_STEAMING"))
            PlaySound("SFX_TEAPOT_STEAMING", loop: true);
        await Think("TNK_TEAPOT_DURATION");
        HotTeapot();
    }

    async Chain WaitInVain()
    {
        await Delay(1);
        await Think("TEAPOT_COOKER_NOT_LIGHTED");
        await TakeOff();
    }

    async Chain TakeOff()
    {
        _ = PlayCharacterAnimation("", PickPing, Orientation.NormalRight);
        await Delay(.3f);
        DisableObjects("GFX_HOTTEAPOT", "GFX_HOTTEAPOT_SMOKE");
        await PlayCharacterAnimation("", PickPong, Orientation.NormalRight, backToIdle: true);
    }
}
