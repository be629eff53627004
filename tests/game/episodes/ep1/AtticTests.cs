namespace Lantern.Tests;

/// <summary>A room played as a player does it: plan, graphs and nodes together.</summary>
public sealed class AtticTests
{
    public AtticTests() => TestWorld.Open("EP1");

    /// <summary>Where the words and a sound both have to end first, either may be the later one.</summary>
    [Theory]
    [InlineData(.2f)]
    [InlineData(5)]
    public void The_attic_can_be_played_to_the_titles(float soundLength)
    {
        TestWorld.StubSounds(soundLength, "FX_ROPE_THROW", "FX_KNOT", "FX_CHAIR_SQUEAKS");
        World.Current.LoadScene("ep1_atticIntro");
        Read();

        foreach (var name in new[] { "INT_ROPE1", "INT_CHAIR1", "INT_CEIL", "INT_ROPE2", "INT_CHAIR2", "INT_CHAIR3" })
            React(name);

        Assert.Equal("ep1_opening", GameManager.Instance.CurrentRoomName);
        Assert.Empty(TestWorld.Errors);
    }

    static void React(string name)
    {
        var target = GameManager.Instance.Logic.FindIndexableItem(name)?.Object;
        Assert.True(target?.Get<ObjectDeactivable>() is { ObjectEnabled: true }, $"{name} can't be touched");
        target!.Get<InteractiveObject>()!.GraphReact!();
        Read();
    }

    /// <summary>Reads every text for a while.</summary>
    static void Read()
    {
        for (var second = 0; second < 15; second++)
        {
            World.Current.Run(1);
            TestWorld.DismissText();
        }
    }
}
