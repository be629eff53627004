namespace Lantern.Tests;

/// <summary>What an episode remembers.</summary>
public sealed class FlagTests
{
    readonly FlagsManager flags = new();

    /// <summary>None is read as another kind.</summary>
    [Fact]
    public void A_flag_has_one_kind_at_a_time()
    {
        flags.SetFlagBool("after_mapping", true);
        flags.SetFlagString("after_mapping", "EP1");
        Assert.Equal((false, "EP1", true), (flags.GetFlagBool("after_mapping"), flags.GetFlagString("after_mapping"), flags.Exists("after_mapping")));
        flags.SetFlagInt("steps", 3);
        Assert.Equal((3, 0), (flags.GetFlagInt("steps"), flags.GetFlagNumber("steps")));
        Assert.Equal(("", 0, false), (flags.GetFlagString("AFTER_MAPPING"), flags.GetFlagInt("nothing"), flags.Exists("nothing")));
    }

    [Theory]
    [InlineData(false, " TRUE ", true)]
    [InlineData(false, "perhaps", false)]
    [InlineData(1.5, "2.25", 2.25)]
    [InlineData(1.5, "many", 1.5)]
    [InlineData(4, "5", 5)]
    [InlineData(4, "5.5", 4)]
    [InlineData("a", " b", " b")]
    public void It_is_set_by_hand_without_changing_its_kind(object value, string text, object then)
    {
        switch (value)
        {
            case bool truth:
                flags.SetFlagBool("it", truth);
                break;
            case int whole:
                flags.SetFlagInt("it", whole);
                break;
            case double number:
                flags.SetFlagNumber("it", number);
                break;
            default:
                flags.SetFlagString("it", (string)value);
                break;
        }
        flags.DebugSetValue("it", text);
        Assert.Equal(then, flags.Flags["it"].GetValue());
    }
}
