using static Lantern.AchievementsManager;

namespace Lantern.Graphs;

[Palette("_QEV/Achievements", "ACH0 Grant Achievement")]
public sealed class Act_AchGrant : GraphLogic
{
    public bool Out => true;

    public void In(AchievementIds Achievement) => Instance?.Grant(Achievement);
}
