namespace Lantern.Graphs;

public sealed class ep8_room_gameEnding2() : EndingGraph("ENDING_MORNING")
{
    protected override AchievementIds Achievement => AchievementIds.ACHIEVEMENT_10;

    protected override async Chain Tell()
    {
        await Lines("VARAZA_ENDING_TEXT1", "VARAZA_ENDING_TEXT2");
        _ = FadeAway("GFX_FINAL_EYES_OPEN");
        await Lines("VARAZA_ENDING_TEXT3");
        await FadeAway("GFX_FINAL_LANTERN_LIT");
        await Line("VARAZA_ENDING_TEXT4", hide: .3f);
        await FadeAway("GFX_FINAL_VARAZA_IMAGE_1");
        await Line("VARAZA_ENDING_TEXT5", hide: .3f);
        await Lines("VARAZA_ENDING_TEXT6");
        _ = SetAnimatorState("GFX_RORO", "ComesUp");
        await Lines("VARAZA_ENDING_TEXT7", "VARAZA_ENDING_TEXT8", "VARAZA_ENDING_TEXT9");
        await FadeAway("GFX_FINAL_VARAZA_IMAGE_2");
        await Lines("VARAZA_ENDING_TEXT10", "VARAZA_ENDING_TEXT11", "VARAZA_ENDING_TEXT12", "VARAZA_ENDING_TEXT13");
        _ = FadeAway("GFX_FINAL_VARAZA_IMAGE_3");
        await FadeAway("GFX_FINAL_VARAZA_IMAGE_4");
        await Lines("VARAZA_ENDING_TEXT14");
        await Write("VARAZA_ENDING_TEXT15", InputManager.CursorModes.Normal);
    }
}
