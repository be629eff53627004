namespace Lantern.Graphs;

/// <summary>The way from the burial to the school, and the chapter's title.</summary>
public sealed class ep2_room_interlude : Graph
{
    public const float Seconds = 29;

    public ep2_room_interlude()
    {
        OnRoom(async () => RoomAwakeDone(), Start, Exit);
        OnCustomEvent("TRANSLATE_TEXTS", ShowTitle);
    }

    async Chain Start()
    {
        CutsceneStart();
        ShowInventory(false);
        PlaySong("MUSIC_BURIAL", loop: true);
        await Delay(Seconds);
        CutsceneEnd();
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        await WaitForClick();
        LoadRoom("ep2_frontYard", fadeOut: true);
    }

    async Chain ShowTitle()
    {
        await FadeOut(0);
        EnableObject("ChapterCard");
        _ = FadeIn(1);
        ShowChapterTitle();
    }

    async Chain Exit()
    {
        StopSong(4);
        RoomExitDone();
    }
}
