/*
 * Keeps the kitchen in step with the story: Arrange applies flag changes on the first visit after
 * each, and Start brings in the sounds and, once, sends him on to another room. The suffix KITCHEN
 * gives this room first-time checks of its own.
 */
namespace Lantern.Graphs;

/// <summary>The housekeeper is here from the envelope until the illness. Once lit, the cooker is heard at every visit.</summary>
public sealed class ep6_room_Kitchen : ManorRoomGraph
{
    protected override void Arrange()
    {
        if (FlagFirstTime("ENVELOPE_GIVEN", true, "KITCHEN"))
        {
            EnableAllChildren("HOUSEKEEPER_KITCHEN");
            EnableAllChildren("COLDTEAPOT");
            EnableObjects("INT_MATCHES", "GFX_MATCHES");
            DisableObject("INT_MATCHES2");
        }
        // This comes after the envelope, so if both are new she ends up gone while the teapot and
        // matches stay.
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "KITCHEN"))
            DisableAllChildren("HOUSEKEEPER_KITCHEN");
        // The latest topic wins: with soldier and globe both new, topic 2 overwrites topic 1.
        Nested<ep6_kitchen_housekeeper_dialog_choices>().In();
    }

    protected override async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        // The walk upstairs is not awaited, so RoomStartDone is reached while he stands thinking.
        if (FlagFirstTime("DEAD_END_FIRST_TIME", true, "KITCHEN"))
            _ = GoUpToRizadavu();
        if (FlagBoolCheck("LIGHT_COOKER"))
            PlaySound("SFX_COOKER", loop: true);
        RoomStartDone();
        Nested<kitchen>().In();
    }

    protected override Chain Exit() => ExitStopping(1, "AMB_INTERIOR_HOUSE", "SFX_COOKER");

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_BASEMENTKEY");
        InventoryAddItem("INV_LETTER");
        FlagBoolSet("ENVELOPE_GIVEN", true);
        FlagBoolSet("BACKYARD_INITIAL_CTS_DONE", true);
        FlagBoolSet("TIN_SOLDIER_GIVEN", true);
    }

    async Chain GoUpToRizadavu()
    {
        CutsceneStart();
        await Delay(1);
        await Think("THINK_PRE_CLOSED_ROOM_DIARY");
        CutsceneEnd();
        LoadRoom("ep6_closedRoomDiary", true);
    }
}
