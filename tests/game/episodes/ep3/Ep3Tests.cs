namespace Lantern.Tests;

public sealed class Ep3Tests() : EpisodeTests("EP3")
{
    /// <summary>He wakes where he fell, by no door.</summary>
    internal const string AtThePipe = "ep3_backstreetPipe: No spawnpoints matches";

    protected override string[] Earned =>
        [
            "NOTE_3_1",
            "NOTE_3_2",
            "NOTE_3_3",
            "NOTE_3_4",
            "NOTE_3_5",
            "SECRET_3_1",
            "SECRET_3_2",
            "SECRET_3_3",
            "SECRET_3_4",
            "TAROTCARD_1",
            "TAROTCARD_2",
            "TAROTCARD_3",
            "ACHIEVEMENT_19",
            "ACHIEVEMENT_26",
            "ACHIEVEMENT_28",
        ];

    protected override string[] Expected => [AtThePipe];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep3Walkthrough(player);
}
