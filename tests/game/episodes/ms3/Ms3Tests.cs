/*
 * Plays MS3 as a conversation whose answers lead to one of four endings, and checks that the
 * opening lines keep control from the player. The theory gives its answers, reads on until the
 * outcome shows in the room, then goes to the last room to check the record and the sound. The
 * full run is left to Ms3Walkthrough.
 */
namespace Lantern.Tests;

public sealed class Ms3Tests() : ExtraTests("MS3")
{
    static readonly string[] endings = ["VERY_GOOD_ENDING", "GOOD_ENDING", "BAD_ENDING", "VERY_BAD_ENDING"];

    [Theory]
    [InlineData("VERY_GOOD_ENDING", true, "is a ruin", "Very pretty", "Forgive me", "Not much")]
    [InlineData("GOOD_ENDING", true, "One, please", "a novice", "the furniture", "Not much")]
    [InlineData("BAD_ENDING", false, "One, please", "a novice", "the furniture", "is dead")]
    [InlineData("VERY_BAD_ENDING", false, "One, please", "Very pretty", "expected elsewhere")]
    public void His_manners_decide_the_end_and_none_leaves_the_drone_behind(string ending, bool getsCard, params string[] answers)
    {
        using var player = Begin(new(Device.Mouse));
        player.Tap("ACT_MSPARNELL");
        player.Say(answers);
        // Two of the endings give no card, so waiting for the card alone would never finish there;
        // the vanished door is their sign.
        player.ReadUntil(() => player.Shows("tarot_card") || !player.Shows("door"), "the card, or the open door");
        // Filtering all four names also catches a second ending that was set beside the right one.
        Assert.Equal([ending], endings.Where(player.Knows));
        Assert.Equal(getsCard, player.Shows("tarot_card"));

        player.Enter(Episode.LastRoom);
        player.Rest(2);
        Assert.True(player.HasEarned(Episode.Finished));
        Assert.DoesNotContain(World.Current.FindAll<AudioSource>(), source => source.IsPlaying && source.Object.Name.Contains("FX_AMBIENT"));
    }

    [Fact]
    public void Control_does_not_come_back_between_the_opening_lines()
    {
        using var player = Begin(new(Device.Mouse));
        var logic = GameManager.Instance.Logic;
        for (var line = 0; line < 4; line++)
        {
            player.Read();
            player.Watch(() => logic.CurrentState != LogicManager.LogicStates.CustomSkip, "the line to go");
            // This is the first state after CustomSkip, so even a brief return of control between
            // two lines would show here.
            Assert.Equal(LogicManager.LogicStates.NoInteractive, logic.CurrentState);
        }
    }

    protected override Walkthrough WalkthroughOf(Robot player) => new Ms3Walkthrough(player);
}
