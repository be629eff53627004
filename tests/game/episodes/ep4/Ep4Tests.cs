namespace Lantern.Tests;

public sealed class Ep4Tests() : EpisodeTests("EP4")
{
    protected override string[] Earned =>
        [
            .. Enumerable.Range(1, 9).Select(note => $"NOTE_4_{note}"),
            "SECRET_4_1",
            "SECRET_4_2",
            "ACHIEVEMENT_19",
            "ACHIEVEMENT_29",
            "ACHIEVEMENT_30",
            "ACHIEVEMENT_32",
        ];

    /// <summary>When the light changes, his figure is exchanged where he stands.</summary>
    protected override string[] Expected => ["ep4_darkRoom: No spawnpoints matches", "ep4_summerRoom: No spawnpoints matches"];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep4Walkthrough(player);
}
