namespace Lantern.Graphs;

public sealed class ep7_credits : CreditsFlow
{
    protected override void Begin()
    {
        StatBoolSet("EP7_FINISHED", true);
        StatBoolSet("TAVERIN_TRIBUTE", true);
        PlaySound("AMB_HOLE_HILL", loop: true);
        AchGrant(AchievementIds.ACHIEVEMENT_09);
        AchCheck(AchievementIds.ACHIEVEMENT_34);
    }

    protected override async Chain WriteLabels()
    {
        Label("FT_ADVENTURECONTINUES", "CREDITS_ADVENTURECONTINUES");
        Label("INT_NEXTEPISODE", "CREDITS_NEXTEPISODE");
        Label("FT_SLIDE0", "CREDITS_SLIDE0");
        Label("INT_BACKTOMENU", "BACKTOMENU");
    }
}
