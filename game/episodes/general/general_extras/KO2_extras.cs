/*
 * Runs the extras room of season one: it shows the button of each minisode whose availability flag
 * is set, and marks a minisode done when the player comes back from its options room. Buttons are
 * found by name, so btMinisode1 and the rest must agree with what general_extras_season1 writes.
 */
using static Lantern.AchievementsManager.AchievementIds;

namespace Lantern.Graphs;

/// <summary>Offers the minisodes that there are, and remembers from which one the player comes back.</summary>
public sealed class KO2_extras : Graph
{
    static readonly int minisodes = Playbill.ExtrasOf(Season.One).Length;

    public Texture2D? cursor;
    public List<string> FLAG_LIST = [];

    public KO2_extras() => OnRoom(async () => RoomAwakeDone(), Start, Exit, async () => Nested<QEV_debug_set_flags>().In(FLAG_LIST));

    async Chain Start()
    {
        ShowInventory(false);
        for (var number = 1; number <= minisodes; number++)
        {
            if (FlagBoolCheck($"MINISODE{number}_AVAILABLE"))
                Offer(GetObjectByName("btMinisode" + number));
        }
        RoomStartDone();
        SetCursorState(InputManager.CursorModes.Custom, cursor);
        for (var number = 1; number <= minisodes; number++)
        {
            // One previous room can match one number at most, so the loop ends at the first hit:
            // ms2_startoptions sets MINISODE2_DONE and no other.
            if (PreviousRoom != $"ms{number}_startoptions")
                continue;
            StatBoolSet($"MINISODE{number}_DONE", true);
            AchCheck(ACHIEVEMENT_18);
            break;
        }
        PlaySong("MAIN_MENU", loop: true);
    }

    async Chain Exit()
    {
        if (!NextRoomIs("general_start") && !NextRoomIs("general_start_season1"))
            StopSong(.3f);
        RoomExitDone();
    }

    static void Offer(SceneObject? button)
    {
        SetButtonToInteractable(button, true);
        ActivateObject(button, true);
    }
}
