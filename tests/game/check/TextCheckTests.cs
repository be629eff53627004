/*
 * Runs the text check over a tiny episode and a handful of written texts, and compares the
 * complaints that come back. Check joins the two: the game comes from ep9_parlour with or without
 * a built-in mistake, the book from strings in memory. With no mistake and the default talk the
 * list must be empty, which gives the other cases their ground.
 */
namespace Lantern.Tests;

public sealed class TextCheckTests
{
    [Fact]
    public void Names_that_are_worked_out_count_for_all_that_they_can_be() => Assert.Empty(Check(""));

    /// <summary>
    /// One mistake serves all four cases, since its key places a graph with many faults at once.
    /// </summary>
    [Theory]
    [InlineData("shows SAY, which nobody wrote")]
    [InlineData("shows NO_PAGE_*, which nobody wrote")]
    [InlineData("shows CC_NOTHING, which nobody wrote")]
    [InlineData("holds the conversation DLG_SILENCE, which nobody wrote")]
    public void A_planted_mistake_is_found(string complaint) => Assert.Contains(Check("needs GFX_NOWHERE here"), found => found.Contains(complaint));

    [Fact]
    public void An_unwritten_scene_switches_off_the_flag_check_only_until_the_episode_is_offered()
    {
        Assert.DoesNotContain(Check("needs GFX_NOWHERE here", offered: false), found => found.Contains("NO_COUNT, which nobody sets"));
        Assert.Contains(Check("needs GFX_NOWHERE here", offered: true), found => found.Contains("NO_COUNT, which nobody sets"));
    }

    [Theory]
    [InlineData("event BELL\nPorter 1: Yes.", null)]
    [InlineData("Porter 1: Yes.\nevent LEAVE", null)]
    [InlineData("event LEAVE\nPorter 1: Yes.", "porter.talk:2 waits for LEAVE, whose handler neither resumes nor ends the talk")]
    [InlineData("Porter 1: Yes.\nevent SHRUG", "porter.talk:3 waits for SHRUG, whose handler neither resumes nor ends the talk")]
    [InlineData("event NEXT_DOOR\nPorter 1: Yes.", "porter.talk:2 waits for NEXT_DOOR, which no graph of ep9_parlour hears")]
    [InlineData("Guest 1: Yes.", "porter.talk:2 is said by Guest, who is not in ep9_parlour")]
    public void A_talk_needs_its_speakers_and_handlers_in_its_own_room(string talk, string? complaint) =>
        Assert.Equal(complaint == null ? [] : [$"ep9/ep9_parlour/{complaint}"], Check("", talk: talk));

    static IReadOnlyList<string> Check(string mistake, bool offered = true, string talk = "Porter 1: Yes.")
    {
        var book = TextDatabase.Read([
            ("ep9/ep9_parlour/parlour.texts", "SEATS_1: One.\nSEATS_2: Two."),
            ("ep9/ep9_parlour/porter.talk", $"== ep9_porter (1)\n{talk}"),
            ("ui/lens.texts", "INV_LENS: Lens\nLENS_DESC: Round."),
        ]);
        return TextCheck.Complaints(ep9_parlour.With(mistake, offered), book);
    }
}
