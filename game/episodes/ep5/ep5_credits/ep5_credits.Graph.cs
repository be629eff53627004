namespace Lantern.Graphs;

public sealed class ep5_credits : CreditsGraph
{
    protected override void Begin()
    {
        StatBoolSet("EP5_FINISHED", true);
        AchGrant(AchievementIds.ACHIEVEMENT_03);
        AchCheck(AchievementIds.ACHIEVEMENT_34);
    }

    protected override Chain WriteLabels()
    {
        Label("FT_SLIDE0", "CREDITS_SLIDE0");
        return base.WriteLabels();
    }
}
