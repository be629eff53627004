/*
 * Runs a fixed set of achievement checks each time GameManager raises OnRoomCreated, from Start
 * until OnDestroy.
 */
using static Lantern.AchievementsManager.AchievementIds;

namespace Lantern;

/// <summary>Sees in every room whether something has been earned on the way.</summary>
public sealed class AchievementChecker : Behaviour
{
    protected override void Start() => GameManager.Instance.OnRoomCreated += onRoomChange_Checks;

    protected override void OnDestroy() => GameManager.Instance.OnRoomCreated -= onRoomChange_Checks;

    static void onRoomChange_Checks()
    {
        if (AchievementsManager.Instance is not { } achievements)
            return;
        foreach (var id in new[] { ACHIEVEMENT_17, ACHIEVEMENT_13, ACHIEVEMENT_19, ACHIEVEMENT_14, ACHIEVEMENT_20, ACHIEVEMENT_15 })
            achievements.Check(id);
        // ACHIEVEMENT_33 and those after it are created only when both seasons are built; without
        // this return, each Check would log an error.
        if (!Season.AreBoth)
            return;
        foreach (var id in new[] { ACHIEVEMENT_33, ACHIEVEMENT_34, ACHIEVEMENT_35 })
            achievements.Check(id);
    }
}
