namespace Lantern.Tests;

public sealed class Ep8Tests() : EpisodeTests("EP8")
{
    protected override string[] Earned => ["SECRET_09", "SECRET_10", "SECRET_11", "ACHIEVEMENT_10", "ACHIEVEMENT_12"];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep8Walkthrough(player);

    /// <summary>No episode follows that a statistic would have to unlock: either ending's achievement says it.</summary>
    protected override string Finished(Robot player) => player.HasEarned("ACHIEVEMENT_11") ? "ACHIEVEMENT_11" : "ACHIEVEMENT_10";

    /// <summary>The credits have one ticket only.</summary>
    protected override void LeaveForTheMenus(Robot player) => GoOnAfterTheEnd(player);
}
