namespace Lantern.Tests;

public sealed class Ep5Tests() : EpisodeTests("EP5")
{
    protected override string[] Earned => ["SECRET_01", "SECRET_02", "ACHIEVEMENT_01", "ACHIEVEMENT_02", "ACHIEVEMENT_03"];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep5Walkthrough(player);
}
