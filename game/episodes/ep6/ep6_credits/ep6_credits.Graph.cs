namespace Lantern.Graphs;

public sealed class ep6_credits : CreditsGraph
{
    protected override void Begin()
    {
        AchGrant(AchievementIds.ACHIEVEMENT_06);
        AchCheck(AchievementIds.ACHIEVEMENT_34);
        StatBoolSet("EP6_FINISHED", true);
    }

    protected override Chain WriteLabels()
    {
        Label("FT_SLIDE0", "CREDITS_SLIDE0");
        return base.WriteLabels();
    }
}
