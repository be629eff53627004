namespace Lantern.Tests;

public sealed class Ep6Tests() : EpisodeTests("EP6")
{
    protected override string[] Earned => ["SECRET_03", "SECRET_04", "SECRET_05", "ACHIEVEMENT_04", "ACHIEVEMENT_05", "ACHIEVEMENT_06"];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep6Walkthrough(player);
}
