using static Lantern.AchievementsManager;

namespace Lantern.Graphs;

/// <summary>Grants an achievement whose condition holds now.</summary>
[Palette("_QEV/Achievements", "ACH0 Check Achievement")]
public sealed class Act_AchCheck : GraphLogic
{
    public bool Out => true;

    public void In(AchievementIds Achievement) => Instance?.Check(Achievement);
}
