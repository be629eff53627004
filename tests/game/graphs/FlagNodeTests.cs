/*
 * Puts values into the flags manager and asks the checking nodes about them. Answers are read
 * through Outputs, which joins the names of the true properties, so the expected texts follow the
 * order of declaration. The last test both writes and reads through nodes.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

public sealed class FlagNodeTests
{
    public FlagNodeTests() => TestWorld.Open();

    static FlagsManager Flags => GameManager.Instance.Flags;

    /// <summary>
    /// The last row needs more than a plain comparison of doubles: 0.1f widened to double is
    /// slightly above 0.1, yet EqualTo must hold.
    /// </summary>
    [Theory]
    [InlineData(3, 2, "GreaterThan GreaterThanOrEqualTo NotEqualTo")]
    [InlineData(2, 2, "GreaterThanOrEqualTo EqualTo LessThanOrEqualTo")]
    [InlineData(1, 2, "NotEqualTo LessThanOrEqualTo LessThan")]
    [InlineData(0.1, 0.1f, "GreaterThanOrEqualTo EqualTo LessThanOrEqualTo")]
    public void A_number_is_compared_in_every_way_at_once(double flag, float with, string outputs)
    {
        Flags.SetFlagNumber("STEPS", flag);
        var node = new Act_FlagNumberCheck();
        node.In("STEPS", with);
        Assert.Equal(outputs, Outputs(node));
    }

    /// <summary>A flag has one kind; asked for another, it is as good as missing.</summary>
    [Theory]
    [InlineData("truth", "True", "Differ", "Yes")]
    [InlineData("text", "False", "Equal", "Yes")]
    [InlineData("number", "False", "Differ", "Yes")]
    [InlineData("missing", "False", "Differ", "No")]
    public void A_flag_answers_by_its_kind(string kind, string truth, string text, string isSet)
    {
        Flags.SetFlagBool("truth", true);
        // The text set next replaces this truth, so asking "text" for a truth gives False.
        Flags.SetFlagBool("text", true);
        Flags.SetFlagString("text", "lamp");
        Flags.SetFlagNumber("number", 1);

        var asTruth = new Act_FlagBoolCheck();
        asTruth.In(kind);
        var asText = new Act_FlagStringCheck();
        asText.In(kind, "lamp");
        var asAny = new Act_FlagIsSet();
        asAny.In(kind);
        Assert.Equal((truth, text, isSet), (Outputs(asTruth), Outputs(asText), Outputs(asAny)));
    }

    [Theory]
    [InlineData("here", "lit")]
    [InlineData("elsewhere", "dark")]
    [InlineData("nowhere", "")]
    public void A_state_is_known_also_from_another_room(string name, string state)
    {
        Place("here", new ObjectStates { States = ["lit", "dark"] });
        // No such object stands in the room. The state is kept under the name alone and found
        // again by it, while "nowhere" was never set and gives an empty text.
        new Act_SetState().In("elsewhere", null, "dark");
        new Act_GetState().In(name, null, out var found);
        Assert.Equal(state, found);
    }
}
