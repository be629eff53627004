namespace Lantern.Tests;

public sealed class Ep1AtticTests
{
    /// <summary>Where the words and a sound both have to end first, either may be the later one.</summary>
    [Theory]
    [InlineData(.2f)]
    [InlineData(5)]
    public void The_attic_can_be_played_to_the_titles(float soundLength)
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_atticIntro");
        TestWorld.StubSounds(soundLength, "FX_ROPE_THROW", "FX_KNOT", "FX_CHAIR_SQUEAKS");

        foreach (var name in new[] { "INT_ROPE1", "INT_CHAIR1", "INT_CEIL", "INT_ROPE2", "INT_CHAIR2", "INT_CHAIR3" })
            player.Tap(name);

        player.Arrive("ep1_opening");
    }
}
