namespace Lantern.Tests;

public sealed class RevealerTests : InputTestBase
{
    /// <summary>What lies under the signs is what a tap on them would use.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void All_that_can_be_used_now_is_marked_and_nothing_else(Device hands)
    {
        Arrive(hands);
        string[] always = ["ACT_PORTER", "DOOR_HALL_PANTRY", "INT_CLOCK", "INT_EXIT_HALL_LETTER", "INT_FOUNDER"];
        Assert.Equal([.. always, "INT_KEY", "INT_TRUNK"], Marked());

        Player.Tap("INT_KEY");
        Player.Use("INV_KEY", "CMB_TRUNK");
        Assert.Equal([.. always, "INT_TRUNK_OPEN"], Marked());
        Assert.Empty(World.Current.FindAll<Icon>());
    }

    [Fact]
    public void In_the_dark_what_is_out_of_reach_has_no_mark_and_no_outline()
    {
        Arrive(Device.Mouse);
        var (marked, outlined) = (Marked().Count(), Outlined());
        Game.Logic.EnableNearInteraction(true);
        Assert.DoesNotContain("nothing", Marked());
        Assert.InRange(Marked().Count(), 0, marked - 1);
        Assert.InRange(Outlined(), 0, outlined - 1);

        static int Outlined() => World.Current.FindAll<SpriteRenderer>().Count(picture => picture.Lit);
    }

    [Fact]
    public void Asked_in_a_cutscene_it_shows_nothing_until_it_is_asked_again()
    {
        Arrive(Device.Mouse);
        Game.Logic.StartCutscene();
        Devices.Keys.Press(Key.Space);
        Player.Rest(.2f);
        Game.Logic.EndCutscene();
        Player.Rest(.2f);
        Assert.Empty(World.Current.FindAll<Icon>());
    }

    IEnumerable<string> Marked() => [.. Player.Reveal().Select(sign => Eyes.PickAt(sign)?.Name ?? "nothing").Order(StringComparer.Ordinal)];
}
