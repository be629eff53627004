namespace Lantern.Graphs;

// What the talks with Rirevezer ask of the room.
public sealed partial class ep4_room_summerRoom
{
    void ListenToTalks()
    {
        OnCustomEvent("SUMMERROOM_TH_01", () => ThinkAside("DLG_VARAZA_RIREVEZER_SUMMERROOM_01"));
        OnCustomEvent("SUMMERROOM_TH_02", () => ThinkAside("DLG_VARAZA_RIREVEZER_SUMMERROOM_02"));
        OnCustomEvent("SUMMERROOM_TH_03", () => ThinkAside("DLG_VARAZA_RIREVEZER_SUMMERROOM_03"));
        OnCustomEvent("KICK_WHEEL", KickWheel);
        OnCustomEvent("SUMMERROOM_TH_08", () => ThinkAside("DLG_VARAZA_RIREVEZER_SUMMERROOM_08"));
        OnCustomEvent("SUMMERROOM_TH_20", ThinkLast);
        OnCustomEvent("SUMMERROOM_TH_STATE_1", () => Describe("RIREVEZER_DESC_STATE_1"));
        OnCustomEvent("SUMMERROOM_TH_STATE_2", () => Describe("RIREVEZER_DESC_STATE_2"));
        OnCustomEvent("SUMMERROOM_TH_STATE_3", () => Describe("RIREVEZER_DESC_STATE_3"));
        OnCustomEvent("MANUAL_END_CONVER", BreakOff);
        OnCustomEvent("CLOCKHAND_FALLS", DropClockHand);
        OnCustomEvent("RIREVEZER_TAKES_PICTURE", LookAtPicture);
    }

    /// <summary>Once; then his hands are wanted for other things.</summary>
    async Chain LookAtPicture()
    {
        if (!FlagBoolCheck("SHOW_PHOTO_DONE"))
            Animate("LooksAtPicture");
    }

    async Chain ThinkAside([Names(Named.Thought)] string phrase)
    {
        ShowDialogueFrame(false);
        await Think(phrase);
        ShowInventory(false);
        ShowDialogueFrame(true);
        DialogResume();
    }

    async Chain KickWheel()
    {
        ShowDialogueFrame(false);
        await MoveCharacter("Varaza", FindObject("wp_wheel"));
        _ = PlayCharacterCustomAnimation("Varaza", "KicksWheel");
        await Delay(.45f);
        Animate("Jolted");
        PlaySound("FX_WHEEL_KICK");
        await Delay(.5f);
        ShowDialogueFrame(true);
        DialogResume();
    }

    async Chain ThinkLast()
    {
        ShowDialogueFrame(false);
        await Think("DLG_VARAZA_RIREVEZER_SUMMERROOM_20");
        if (FlagBoolCheck("RIREVEZER_INITIAL_CONVER_DONE"))
            SendCustomEvent("MANUAL_END_CONVER");
        else
            _ = PlayDialog("ep4_summerRoom_1");
    }

    async Chain Describe([Names(Named.Thought)] string phrase)
    {
        ShowDialogueFrame(false);
        await Think(phrase);
        ShowDialogueFrame(false);
        CutsceneEnd();
    }

    async Chain BreakOff()
    {
        ShowDialogueFrame(false);
        ShowInventory(true);
        CutsceneEnd();
    }

    async Chain DropClockHand()
    {
        EnableObjects("INT_CLOCK_HAND", "clock-hand");
        _ = SetAnimatorState("clock-hand", "Falls");
        PlaySound("FX_CLOCKHAND_FALL");
        DialogResume();
    }
}
