namespace Lantern.Tests;

public sealed class Ep2Tests() : EpisodeTests("EP2")
{
    /// <summary>What a tap on the floor brings while he kneels at the shrine, or clings to the ledge.</summary>
    const string Immobile = "can't walk: the path agent is switched off";

    /// <summary>Without his cassock or his coat he is another figure, and comes in by no door.</summary>
    static readonly string[] undressing = ["ep2_monsignorIntro: No spawnpoints matches", "ep2_hall: No spawnpoints matches"];

    protected override string[] Earned =>
        [.. Enumerable.Range(1, 16).Select(note => $"NOTE_2_{note}"), "SECRET_2_1", "SECRET_2_2", "ACHIEVEMENT_23", "ACHIEVEMENT_24", "ACHIEVEMENT_25"];

    protected override string[] Expected => [Immobile, .. undressing];

    [Fact]
    public void It_can_be_played_with_the_Bible_in_place_of_the_morphine()
    {
        using var player = Begin(new(Device.Mouse) { Expected = Expected });
        PlayToTheEnd(player, new Ep2Walkthrough(player) { BringsTheBible = true });
        Assert.False(player.HasEarned("ACHIEVEMENT_24"));
    }

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep2Walkthrough(player);
}
