/*
 * Builds the table of achievements and holds the conditions by which some of them are earned.
 * createAchievements makes a CheckableAchievement of an id that has a condition, and a plain
 * Achievement of any other, which Check refuses. The conditions read stats, a flag, or whether
 * other achievements are granted. Some call Also when they succeed, so that a single Check can go
 * on to an achievement that spans both seasons.
 */
using static Lantern.AchievementsManager.AchievementIds;

namespace Lantern;

// What there is to earn, and by what.
public sealed partial class AchievementsManager
{
    /// <summary>
    /// The order matters: values count from 0, ids are compared with &lt;, and createAchievements
    /// derives the stored names from the values. A new member in the middle would shift the names
    /// of those after it.
    /// </summary>
    public enum AchievementIds
    {
        ACHIEVEMENT_01,
        ACHIEVEMENT_02,
        ACHIEVEMENT_03,
        ACHIEVEMENT_04,
        ACHIEVEMENT_05,
        ACHIEVEMENT_06,
        ACHIEVEMENT_07,
        ACHIEVEMENT_08,
        ACHIEVEMENT_09,
        ACHIEVEMENT_10,
        ACHIEVEMENT_11,
        ACHIEVEMENT_12,
        ACHIEVEMENT_13,
        ACHIEVEMENT_14,
        ACHIEVEMENT_15,
        ACHIEVEMENT_16,
        ACHIEVEMENT_17,
        ACHIEVEMENT_18,
        ACHIEVEMENT_19,
        ACHIEVEMENT_20,
        ACHIEVEMENT_21,
        ACHIEVEMENT_22,
        ACHIEVEMENT_23,
        ACHIEVEMENT_24,
        ACHIEVEMENT_25,
        ACHIEVEMENT_26,
        ACHIEVEMENT_27,
        ACHIEVEMENT_28,
        ACHIEVEMENT_29,
        ACHIEVEMENT_30,
        ACHIEVEMENT_31,
        ACHIEVEMENT_32,
        ACHIEVEMENT_33,
        ACHIEVEMENT_34,
        ACHIEVEMENT_35,
        ACHIEVEMENT_36,
        ACHIEVEMENT_37,
    }

    /// <summary>Season one.</summary>
    static readonly string[] oldSecrets = ["SECRET_2_1", "SECRET_2_2", .. Row("SECRET_3_{0}", 4), "SECRET_4_1", "SECRET_4_2"];

    /// <summary>Season two. No room holds a seventh or an eighth.</summary>
    static readonly string[] newSecrets = [.. Row("SECRET_{0:00}", 6), .. Row("SECRET_{0:00}", 3, first: 9)];
    static readonly string[] notes = [.. Row("NOTE_1_{0}", 9), .. Row("NOTE_2_{0}", 16), .. Row("NOTE_3_{0}", 5), .. Row("NOTE_4_{0}", 9)];
    static readonly string[] minisodes = Row("MINISODE{0}_DONE", 4);
    /// <summary>
    /// Written without the prefix that IsRead puts in front: "CLUE1" is looked up as the stat
    /// "ACH13_CLUE1".
    /// </summary>
    static readonly string[] papers =
    [
        .. Row("WALL_CLIPPINGS_TEXT_{0}", 3),
        "WALL_CLIPPINGS_TEXT_1_CONTINUE",
        "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT",
        "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_2",
        "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_3",
        "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_4",
        "CLUE1",
        "CLUE3",
        "CLUE5",
        "CLUE1_CLUE2",
        "CLUE3_CLUE4",
        "CLUE5_CLUE6",
        .. Row("BIRDSBOOK_CONTENT_{0}", 3),
        "ARCHWAY_NOTES1",
        "NOTE_CONTENT",
        .. Row("DIARY{0}", 6),
        "MAILBOX_LETTER",
        .. Row("COFFIN_PAPER_{0}", 3),
        "BOTTLE_LETTER",
        "INVITATION_CONTENT",
    ];

    /// <summary>Clues that the player finds in one of two places.</summary>
    static readonly (string, string)[] clues = [("CLUE1_GLOBE", "LIBRARY_CLUE"), ("CLUE2_GLOBE", "LIBRARY_CLUE_2"), ("CLUE3_GLOBE", "LIBRARY_CLUE_3")];

    bool AreSeasonOneEpisodesOver => AreGranted(ACHIEVEMENT_22, ACHIEVEMENT_25, ACHIEVEMENT_26, ACHIEVEMENT_29);

    /// <summary>
    /// Three are required, and beside them either ACHIEVEMENT_10 or ACHIEVEMENT_11 is enough.
    /// </summary>
    bool AreSeasonTwoEpisodesOver => AreGranted(ACHIEVEMENT_03, ACHIEVEMENT_06, ACHIEVEMENT_09) && (IsGranted(ACHIEVEMENT_10) || IsGranted(ACHIEVEMENT_11));

    void createAchievements()
    {
        var conditions = new Dictionary<AchievementIds, CheckableAchievement.CheckableAchievementCondition>
        {
            [ACHIEVEMENT_01] = checkAllPatientStates,
            [ACHIEVEMENT_05] = checkAllScenesOfHypnosis,
            [ACHIEVEMENT_08] = checkAllWickerStatues,
            [ACHIEVEMENT_13] = checkAllTextNotes,
            [ACHIEVEMENT_14] = checkAnySecret,
            [ACHIEVEMENT_15] = checkAllSecrets,
            [ACHIEVEMENT_17] = checkAllNotesRead,
            [ACHIEVEMENT_18] = checkAllMinisodesCompleted,
            [ACHIEVEMENT_19] = checkAllBooksTitleKnown,
            [ACHIEVEMENT_20] = checkAllSecretsFound,
            [ACHIEVEMENT_27] = checkAllTarotCardsViewed,
            [ACHIEVEMENT_28] = checkMystWithoutFails,
            [ACHIEVEMENT_33] = checkAllEpisodesSeason1,
            [ACHIEVEMENT_34] = checkAllEpisodesSeason2,
            [ACHIEVEMENT_35] = checkAllEpisodesAndMinisodes,
            [ACHIEVEMENT_36] = checkAllSecretsBothSeasons,
            [ACHIEVEMENT_37] = checkAllTextNotesBothSeasons,
        };
        // A new table starts with nothing granted, so Start has to call loadAll after this, and
        // DebugReset relies on it to forget.
        achievements = [];
        // Without both seasons the table ends at ACHIEVEMENT_32, whichever season is built;
        // loadAll then passes over the ids of the other one.
        foreach (var id in Enum.GetValues<AchievementIds>().Where(id => id < ACHIEVEMENT_33 || Season.AreBoth))
        {
            // The value 0 gives "ACH_01" and 36 gives "ACH_37". These names are the keys of the
            // saved record, so another pattern would no longer match what players have saved.
            var name = $"ACH_{(int)id + 1:00}";
            achievements.Add(id, conditions.TryGetValue(id, out var condition) ? new CheckableAchievement(name, condition) : new Achievement(name));
        }
    }

    /// <summary>
    /// Counts from 0: MIRROR_INSPECT_STATE0 to MIRROR_INSPECT_STATE3.
    /// </summary>
    static bool checkAllPatientStates() => Are(Row("MIRROR_INSPECT_STATE{0}", 4, first: 0));

    static bool checkAllScenesOfHypnosis() => Are(Row("ACH5_{0:00}", 10));

    static bool checkAllWickerStatues() => Are(Row("WICKER_{0:00}", 4));

    /// <summary>
    /// Also is reached only when the first part holds, and it returns true, so it never changes the
    /// result.
    /// </summary>
    bool checkAllTextNotes() => ArePapersRead() && Also(ACHIEVEMENT_37);

    static bool checkAnySecret() => newSecrets.Any(Is);

    bool checkAllSecrets() => Are(newSecrets) && Also(ACHIEVEMENT_36);

    bool checkAllNotesRead() => Are(notes) && Also(ACHIEVEMENT_37);

    bool checkAllMinisodesCompleted() => Are(minisodes) && Also(ACHIEVEMENT_35);

    /// <summary>
    /// Goes by the secrets of season one, not by book titles; a single one is enough.
    /// </summary>
    static bool checkAllBooksTitleKnown() => oldSecrets.Any(Is);

    bool checkAllSecretsFound() => Are(oldSecrets) && Also(ACHIEVEMENT_36);

    static bool checkAllTarotCardsViewed() => Are(Row("TAROTCARD_{0}", 5));

    /// <summary>
    /// An unset flag reads as false, so this holds from the start of an episode. Whoever calls
    /// Check must choose the moment when the outcome is settled.
    /// </summary>
    static bool checkMystWithoutFails() => !GameManager.Instance.Flags.GetFlagBool("LOST_IN_FOG");

    bool checkAllEpisodesSeason1() => AreSeasonOneEpisodesOver && Also(ACHIEVEMENT_35);

    bool checkAllEpisodesSeason2() => AreSeasonTwoEpisodesOver && Also(ACHIEVEMENT_35);

    /// <summary>
    /// Asks for the single episodes instead of ACHIEVEMENT_33 and ACHIEVEMENT_34, because it may
    /// run through Also before either of those is marked as granted.
    /// </summary>
    bool checkAllEpisodesAndMinisodes() => AreSeasonOneEpisodesOver && AreSeasonTwoEpisodesOver && Are(minisodes) && IsGranted(ACHIEVEMENT_16);

    static bool checkAllSecretsBothSeasons() => Are(oldSecrets) && Are(newSecrets);

    static bool checkAllTextNotesBothSeasons() => ArePapersRead() && Are(notes);

    /// <summary>
    /// The second number is a count, not the last number: Row("SECRET_{0:00}", 3, first: 9) gives
    /// SECRET_09, SECRET_10 and SECRET_11.
    /// </summary>
    static string[] Row(string pattern, int count, int first = 1) => [.. Enumerable.Range(first, count).Select(number => string.Format(pattern, number))];

    static bool Is(string stat) => GameManager.Instance.Stats.GetStatBool(stat);

    static bool Are(string[] stats) => Array.TrueForAll(stats, Is);

    static bool IsRead(string paper) => Is("ACH13_" + paper);

    /// <summary>
    /// Each paper is required, but of each pair of clues one is enough.
    /// </summary>
    static bool ArePapersRead() => Array.TrueForAll(papers, IsRead) && Array.TrueForAll(clues, clue => IsRead(clue.Item1) || IsRead(clue.Item2));

    bool AreGranted(params AchievementIds[] ids) => Array.TrueForAll(ids, IsGranted);

    /// <summary>Whoever has earned this one may have earned that one, too, where the build holds both seasons.</summary>
    bool Also(AchievementIds id)
    {
        // Runs inside the caller's condition, before the caller's own achievement is granted, so
        // the condition checked here must not depend on that one. The conditions of ACHIEVEMENT_35
        // to ACHIEVEMENT_37 don't call Also, which ends the chain after one step.
        Check(id);
        return true;
    }
}
