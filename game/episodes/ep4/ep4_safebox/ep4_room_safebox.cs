namespace Lantern.Graphs;

/// <summary>The lock keeps its three digits between visits, and opens as soon as all are right.</summary>
public sealed class ep4_room_safebox : SafeboxGraph
{
    public required SceneObject GFX1;
    public required SceneObject GFX2;
    public required SceneObject GFX3;

    public ep4_room_safebox()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, GiveDebugItems);
        OnCustomEvent("FIRST_TIME_SAFEBOX", BeginAtOne);
        OnCustomEvent("BUTTON_SPRITES", ShowDigits);
        OnCustomEvent("IS_SAFEBOX_PUZZLE_RESOLVED", Judge);
    }

    async Chain Start()
    {
        ShowInventory(false);
        SendCustomEvent("FIRST_TIME_SAFEBOX");
        SendCustomEvent("BUTTON_SPRITES");
        RoomStartDone();
    }

    async Chain BeginAtOne()
    {
        if (!Once("safebox_first_time"))
            return;
        FlagNumberSet("SAFEBOX_OUTPUT1", 1);
        FlagNumberSet("SAFEBOX_OUTPUT2", 1);
        FlagNumberSet("SAFEBOX_OUTPUT3", 1);
    }

    async Chain ShowDigits()
    {
        WithDigit("SAFEBOX_OUTPUT1", digit => Show(GFX1, digit));
        WithDigit("SAFEBOX_OUTPUT2", digit => Show(GFX2, digit));
        WithDigit("SAFEBOX_OUTPUT3", digit => Show(GFX3, digit));
    }

    async Chain Judge()
    {
        if (!AllFlags("BUTTON1_SET", "BUTTON2_SET", "BUTTON3_SET"))
            return;
        GraphDebug.Log("\"PUZZLE RESUELTO\"");
        CutsceneStart();
        _ = SetAnimatorState("gfx_safeHandle", "Turns");
        await Delay(1);
        CutsceneEnd();
        FlagBoolSet("SAFEBOX_PUZZLE_RESOLVED", true);
        LoadRoom("ep4_tower", fadeOut: true);
    }
}
