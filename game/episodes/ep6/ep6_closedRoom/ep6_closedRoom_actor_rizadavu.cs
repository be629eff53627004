/*
 * Answers when Rizadavu is spoken to, and plays the reading of the notes when
 * DLG_RIZADAVU_CR_LOOK_NOTE is raised. ReadNotes hides the dialogue frame, runs HandOver, leafs
 * through the pages and gives INV_BASEMENTKEY; it must then show the frame and call DialogResume
 * for the talk to go on.
 */
namespace Lantern.Graphs;

/// <summary>He hands over the notes, and the key that is pinned to them.</summary>
public sealed class ep6_closedRoom_actor_rizadavu : Graph
{
    public ep6_closedRoom_actor_rizadavu()
    {
        OnActor(() => Converse("ep6_rizadavu_closedroom"));
        OnCustomEvent("DLG_RIZADAVU_CR_LOOK_NOTE", ReadNotes);
    }

    async Chain ReadNotes()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        await HandOver();
        PlaySong("AMB_MANSION_NOTE", false);
        await LeafThrough(
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_2",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_3",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_4"
        );
        InventoryAddItem("INV_BASEMENTKEY");
        ShowInventory(false);
        await Delay(2);
        ShowDialogueFrame(true);
        CutsceneEnd();
        DialogResume();
    }

    /// <summary>
    /// Rizadavu reaches out at 0 s and the double at 1 s; the first draws back at 2 s, the second
    /// at 3 s, so both hands are out for one second.
    /// </summary>
    async Chain HandOver()
    {
        _ = SetAnimatorState("GFX_FAKEZIZUVURAZ_CLOSEDROOM", "idle");
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "hand");
        await Delay(1);
        _ = SetAnimatorState("GFX_FAKEZIZUVURAZ_CLOSEDROOM", "hand");
        StopSong(1);
        await Delay(1);
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "idle");
        await Delay(1);
        _ = SetAnimatorState("GFX_FAKEZIZUVURAZ_CLOSEDROOM", "idle");
    }
}
