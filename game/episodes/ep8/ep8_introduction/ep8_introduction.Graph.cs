/*
 * Plays the opening as one timed sequence: two titles before the fade in, then captions over three
 * stacked pictures. Fading image1 out uncovers image2, and fading image2 out uncovers the last
 * picture, so the captions must keep to this order. The chapter title is loaded at the end.
 */
namespace Lantern.Graphs;

public sealed class ep8_introduction : TitleCardGraph
{
    public required SceneObject image1;
    public required SceneObject image2;
    public required SceneObject Text;
    public required SceneObject wind_ambient;
    public float text_fade_time = 1;

    public ep8_introduction() => OnRoom(Awake, Start, Exit, onOwnObject: true);

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        SetFadeDuration(999999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        await Delay(3);
        PlaySound("AMB_VEIL_DOOR_LAYER_1", loop: true);
        await ShowTitleUI("INTRO_TEXT_1");
        await ShowTitleUI("INTRO_TEXT_2");
        await FadeIn(2);
        PlaySound("SFX_WIND_2", wind_ambient, loop: true);
        // The wind source must be playing before its volume is raised; the fade then runs beside
        // the captions.
        _ = FadeInQEVAudio(wind_ambient, 1);
        await Delay(1);
        await Tell("INTRO_TEXT_3", "INTRO_TEXT_4");
        await SetAnimatorState(image1, "fade_out");
        await Tell("INTRO_TEXT_5", "INTRO_TEXT_6");
        await SetAnimatorState(image2, "fade_out");
        await Tell("INTRO_TEXT_7", "INTRO_TEXT_8", "INTRO_TEXT_9");
        LoadRoom("ep8_chapterTitle", fadeOut: true);
    }

    async Chain Tell([Names(Named.Title)] params string[] lines)
    {
        foreach (var line in lines)
            await TitleCard(Text, line, text_fade_time);
    }

    /// <summary>
    /// Waiting for the wind to fade before RoomExitDone keeps it from being cut off by the room
    /// change.
    /// </summary>
    async Chain Exit()
    {
        await FadeOutQEVAudio(wind_ambient, 1);
        RoomExitDone();
    }
}
