namespace Lantern.Tests;

public sealed class Ep6Tests() : EpisodeTests("EP6")
{
    protected override string[] Earned => ["SECRET_03", "SECRET_04", "SECRET_05", "ACHIEVEMENT_04", "ACHIEVEMENT_05", "ACHIEVEMENT_06"];

    /// <summary>With the necklace, the second cloth takes the bag's last place. One more thing to carry, and it would be lost.</summary>
    [Fact]
    [Trait("Speed", "slow")]
    public void The_bag_holds_all_that_can_be_carried_at_once()
    {
        using var player = Begin(new(Device.Mouse));
        PlayToTheEnd(player, new Ep6Walkthrough(player) { KeepsTheNecklace = true });
        Assert.True(player.Has("INV_LOVERNECKLACE"));
    }

    protected override Walkthrough WalkthroughOf(Robot player) => new Ep6Walkthrough(player);
}
