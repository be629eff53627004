using static Lantern.AchievementsManager;

namespace Lantern.Graphs;

[Palette("_QEV/Achievements", "ACH0 Achievement Is Granted")]
public sealed class Act_AchIsGranted : GraphLogic
{
    public bool Yes { get; private set; }
    public bool No { get; private set; }

    public void In(AchievementIds Achievement)
    {
        Yes = Instance?.IsGranted(Achievement) ?? false;
        No = !Yes;
    }
}
