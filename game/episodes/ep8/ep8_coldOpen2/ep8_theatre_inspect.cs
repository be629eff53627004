namespace Lantern.Graphs;

/// <summary>He looks at the stage, and is on it, as the curtains close on the reader.</summary>
public sealed class ep8_theatre_inspect : TitleCardGraph
{
    public required SceneObject teleport_point;
    public required SceneObject RP;
    public required SceneObject LP;
    public float curtains_sfx_delay = 2;

    /// <summary>From the curtain's rise to its fall.</summary>
    public const float PlaySeconds = 18;
    public const float LastLineAt = 9.4f;
    public const float LineSeconds = 3.8f;

    public ep8_theatre_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        CharacterLookAt("Rirevezer", LP);
        _ = SetAnimatorState("int_theatre", "Parts");
        await PlayCharacterAnimation("Rirevezer", OpenTheDoorPing, Orientation.UpLeft);
        await Delay(.8f);
        await SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenShowing");
        await TitleCard("RirevezerUI", "COLD_OPEN_TITLE_3");
        TeleportCharacter("Rirevezer", teleport_point);
        _ = WalkOff();
        DisableObjects("bg_theatre", "fg_theatre", "int_theatre", "ACT_HOUSE");
        DisableAllChildren("HOUSE");
        EnableObjects("varaza", "bg_stage", "fg_stage", "courtain-left", "courtain-right");
        _ = SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenHiding");
        PlaySound("SFX_LONG_SWOOSH_1");
        _ = Play();
        await SetAnimatorState("Courtains-anim", "Close");
        StopSound("AMB_COLDOPEN", 1);
        StopSound("SFX_LONG_SWOOSH_1", 1);
        LoadRoom("ep8_opening", fadeOut: true);
    }

    /// <summary>Nobody has to tap for it: the curtain does not wait, either.</summary>
    async Chain Play()
    {
        var words = FindObject("FT_PLAY");
        await Delay(2.4f);
        await ShowFloatingText(words, "COLD_OPEN_PLAY_1", LineSeconds);
        await ShowFloatingText(words, "COLD_OPEN_PLAY_2", LastLineAt - LineSeconds - 2.4f);
        await ShowFloatingText(words, "COLD_OPEN_PLAY_3", LineSeconds);
    }

    async Chain WalkOff()
    {
        await Delay(4);
        await MoveCharacter("", RP);
    }
}
