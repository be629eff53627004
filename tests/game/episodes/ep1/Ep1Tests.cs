namespace Lantern.Tests;

public sealed class Ep1Tests() : EpisodeTests("EP1")
{
    /// <summary>What a tap on the floor brings while Zavavir stands on his chair.</summary>
    const string OnTheChair = "zavavir(Clone) can't walk";

    /// <summary>Without his coat he is another figure, and comes in by no door.</summary>
    const string AtTheCoatStand = "ep1_hall: No spawnpoints matches";

    protected override string[] Earned => [.. Enumerable.Range(1, 9).Select(note => $"NOTE_1_{note}"), "ACHIEVEMENT_21", "ACHIEVEMENT_31"];

    protected override string[] Expected => [OnTheChair, AtTheCoatStand];

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep1Walkthrough(player);
}
