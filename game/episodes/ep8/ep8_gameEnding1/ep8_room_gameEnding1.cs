namespace Lantern.Graphs;

public sealed class ep8_room_gameEnding1() : EndingGraph("ENDING_SCENE")
{
    protected override AchievementIds Achievement => AchievementIds.ACHIEVEMENT_11;

    protected override async Chain Tell()
    {
        await Lines("ZIZUVURAZ_ENDING_TEXT1", "ZIZUVURAZ_ENDING_TEXT2", "ZIZUVURAZ_ENDING_TEXT3");
        _ = SetAnimatorState("GFX_DOCTOR", "Leaves");
        await FadeAway("GFX_FINAL_ZIZUVURAZ_IMAGE_1");
        await Lines("ZIZUVURAZ_ENDING_TEXT4", "ZIZUVURAZ_ENDING_TEXT5");
        _ = FadeAway("GFX_DOCTOR");
        await FadeAway("GFX_FINAL_ZIZUVURAZ_IMAGE_2");
        await Lines("ZIZUVURAZ_ENDING_TEXT6", "ZIZUVURAZ_ENDING_TEXT7", "ZIZUVURAZ_ENDING_TEXT8");
        await FadeAway("GFX_FINAL_ZIZUVURAZ_IMAGE_3");
        await Lines("ZIZUVURAZ_ENDING_TEXT9", "ZIZUVURAZ_ENDING_TEXT10");
        _ = FadeAway("GFX_FINAL_ZIZUVURAZ_IMAGE_4");
        await FadeAway("GFX_FINAL_ZIZUVURAZ_IMAGE_5");
        await Lines("ZIZUVURAZ_ENDING_TEXT11");
        _ = SetAnimatorState("GFX_FIRST_LINE", "Writes");
        await Write("ZIZUVURAZ_ENDING_TEXT12", InputManager.CursorModes.None);
    }
}
