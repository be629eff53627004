using static Lantern.AchievementsManager;

namespace Lantern.Graphs;

public sealed class Act_AchGrant : GraphLogic
{
    public bool Out => true;

    public void In(AchievementIds Achievement) => Instance?.Grant(Achievement);
}
