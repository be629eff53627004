/*
 * Checks when nodes that show texts report that they have ended. A node is begun, its output is
 * tied to Heard, and Guest then waits, taps or talks until control is back. Most cases concern who
 * may report an end when a second text follows, the room changes or a script takes the text away.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

/// <summary>Conversations, and texts that wait for a tap or hang over the room.</summary>
public sealed class TalkNodeTests : NodeTestBase
{
    /// <summary>
    /// Holds functions, not nodes, so that looking up a kind twice begins two separate texts of it.
    /// </summary>
    static readonly Cases<Func<AwaitingNode>> texts = new()
    {
        ["thought"] = () => Begun<Act_Think>(node => node.In("SAY")),
        ["beta slot"] = () => Begun<Act_BetaSlot>(node => node.In(1)),
        ["paper"] = () => Begun<Act_ShowPaperUI>(node => node.In("SAY", default, true)),
        ["tale"] = () => Begun<Act_ShowPaperTaleUI>(node => node.In("SAY", default, true)),
        ["title"] = () => Begun<Act_ShowTitleUI>(node => node.In("SAY", true)),
        ["monologue"] = () => Begun<Act_ShowMonologue>(node => node.In("SAY", true, Color.Black, changeColor: true)),
    };

    /// <summary>
    /// Hands the theories plain names; the test looks up the function itself.
    /// </summary>
    public static TheoryData<string> Texts => texts.Names;

    /// <summary>The next text of its kind is no longer its business.</summary>
    [Theory, MemberData(nameof(Texts))]
    public void A_text_ends_once_when_it_is_tapped_away(string kind)
    {
        texts[kind]().Finished += Hear("read");
        Guest.Rest(3);
        // Three seconds without a tap must not end the text.
        Assert.Empty(Heard);
        Guest.AwaitControl();
        // Nobody listens to this second text. If the first node were still waiting for its kind of
        // text to close, "read" would be heard twice.
        texts[kind]();
        Guest.AwaitControl();
        Assert.Equal(["read"], Heard);
    }

    /// <summary>An item's script comes along into the next room.</summary>
    [Theory, MemberData(nameof(Texts))]
    public void A_text_that_was_left_behind_does_not_end_with_the_next(string kind)
    {
        texts[kind]().Finished += Hear("read");
        Game.LoadRoom("house_pantry", false);
        Guest.Enter("house_pantry");
        // The first text was never tapped away but lost with its room. Closing this one must not
        // be taken for its end, so Heard stays empty.
        texts[kind]();
        Guest.AwaitControl();
        Assert.Empty(Heard);
    }

    [Fact]
    public void A_title_can_be_ended_by_a_script_and_a_paper_that_stayed_be_taken_away()
    {
        Begun<Act_ShowTitleUI>(node => node.In("SAY", true)).Finished += Hear("title");
        Guest.Rest(2);
        new Act_HideTitle().In();
        Guest.Rest(2);
        // With HideOnSkip false the tap gives control back but leaves the paper up, which gives
        // the hiding node something to take away.
        new Act_ShowPaperUI().In("SAY", default, HideOnSkip: false);
        Guest.AwaitControl();
        Begun<Node_ActHidePaperUI>(node => node.In()).Done += Hear("paper");
        Guest.Rest(1);
        Assert.Equal(["title", "paper"], Heard);
    }

    [Fact]
    public void A_conversation_is_waited_for_through_its_event()
    {
        Game.Flags.SetFlagBool("TRUNK_OPEN", true);
        Begun<Act_PlayDialog>(node => node.In("house_porter")).Finished += Hear("ended");
        Guest.Say(2);
        // Two lines in, the conversation is still going on, so its end must not have been
        // reported.
        Assert.Empty(Heard);
        Guest.AwaitControl();
        Assert.Equal(["ended"], Heard);
        Assert.True(Game.Flags.GetFlagBool("PORTER_TOLD"));
    }

    [Theory]
    [InlineData("left alone", "first")]
    [InlineData("replaced", "second")]
    [InlineData("hidden", "")]
    public void Only_a_floating_text_that_runs_out_finishes(string fate, string ends)
    {
        var over = NodeFixtures.Place("cry", new FloatingText { Autohide = true });
        Begun<Act_ShowFloatingText>(node => node.In(over, "SAY", 1)).Finished += Hear("first");
        // The second text takes over the same object before the first has run its 1 second, so the
        // first never finishes.
        if (fate == "replaced")
            Begun<Act_ShowFloatingText>(node => node.In(over, "SAY", 1)).Finished += Hear("second");
        if (fate == "hidden")
            new Act_HideFloatingText().In(over);
        Guest.Rest(2);
        // Joining an empty list gives "", which is what the row for the hidden text expects.
        Assert.Equal(ends, string.Join(' ', Heard));
    }
}
