/*
 * Leads the minisode from the spawn to the extras menu by custom events. Aunt and cousin retire
 * their first talk and pass on to READ_NEXT_LINE, which reads a line and sends CHECK_READ_LINES,
 * as the father's inspection does. At three lines the base class brings in the second notary; his
 * line and the boy's last two follow. The readers share the counter MS4_BOOK_LINES_READ, so a line
 * belongs to a turn and not to a speaker.
 */
namespace Lantern.Graphs;

/// <summary>Aunt, cousin and notary give their lines; then the boy is handed the book.</summary>
public sealed class ms4_room_minisode4 : BookReadingGraph
{
    public required List<SceneObject> SpawnPoints;

    public ms4_room_minisode4()
    {
        OnRoom(Awake, Start, Exit);
        OnCustomEvent("READ_NEXT_LINE_AUNT", AuntKnowsALine);
        OnCustomEvent("READ_NEXT_LINE_COUSIN", CousinKnowsALine);
        OnCustomEvent("READ_NEXT_LINE", RelativeReads);
        OnCustomEvent("READ_NEXT_LINE_NOTARY", NotaryReads);
        OnCustomEvent("SHOW_BOOK", BoyReads);
        OnCustomEvent("MANUAL_END_CONVER_NO_INV", EndTalk);
    }

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "zavavirKid", "ZavavirKid");
        StopSong(0);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        // A number left from an earlier play would start in the middle of BOOK_LINES and miss the
        // count of three that turns the notary.
        FlagNumberSet("MS4_BOOK_LINES_READ", 0);
        PlaySong("MINISODE4_MUSIC", loop: true);
        RoomStartDone();
    }

    async Chain AuntKnowsALine()
    {
        // Swapped before the line is read, so that her first talk does not add to the count twice.
        DisableObject("ACT_AUNT");
        EnableObject("ACT_AUNT2");
        SendCustomEvent("READ_NEXT_LINE");
    }

    async Chain CousinKnowsALine()
    {
        DisableObject("ACT_COUSIN");
        EnableObject("ACT_COUSIN2");
        SendCustomEvent("READ_NEXT_LINE");
    }

    /// <summary>Her talk ends here.</summary>
    async Chain RelativeReads()
    {
        CutsceneStart();
        await FadeOut(.5f);
        await ReadLine();
        ShowDialogueFrame(false);
        ShowInventory(false);
        await FadeIn(.5f);
        SendCustomEvent("CHECK_READ_LINES");
        CutsceneEnd();
    }

    /// <summary>The cutscene goes on: his talk has to lead to the book, without a choice.</summary>
    async Chain NotaryReads()
    {
        ShowDialogueFrame(false);
        CutsceneStart();
        await FadeOut(.5f);
        await ReadLine();
        await FadeIn(.5f);
        // No CHECK_READ_LINES before this: after the family's three lines the count goes from 3 to
        // 4, which TurnNotaryRound ignores.
        DialogResume();
    }

    async Chain BoyReads()
    {
        ShowDialogueFrame(false);
        _ = PlayCustomAnimation("Notary2", "HandsOverBook");
        EnableObject("gfx_book");
        await SetAnimatorState("gfx_book", "BookAppearing");
        // Not awaited, so the sound and the fifth line begin while it darkens; BackToExtras then
        // starts from black and needs no fade of its own.
        _ = FadeOut(.5f);
        PlaySound("FX_BOOK");
        await ReadLine();
        await Delay(.5f);
        await ReadLine();
        await Delay(1);
        FlagBoolSet("MINISODE4_DONE", true);
        BackToExtras();
    }

    async Chain EndTalk()
    {
        ShowDialogueFrame(false);
        ShowInventory(false);
        CutsceneEnd();
    }

    async Chain Exit()
    {
        StopSong(0);
        RoomExitDone();
    }
}
