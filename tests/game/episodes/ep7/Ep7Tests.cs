namespace Lantern.Tests;

public sealed class Ep7Tests() : EpisodeTests("EP7")
{
    protected override string[] Earned => ["SECRET_06", "ACHIEVEMENT_07", "ACHIEVEMENT_08", "ACHIEVEMENT_09"];

    // He taps the ground while the drawing holds him still.
    protected override string[] Expected => ["can't walk: the path agent is switched off"];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep7Walkthrough(player);
}
