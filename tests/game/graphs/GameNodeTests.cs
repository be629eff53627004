/*
 * Checks nodes that deal with rooms, episodes and the way to the menu. Each test calls the nodes'
 * sockets and then looks at their outputs or at what the game manager and the world hold.
 */
using static Lantern.Graphs.Node_CondHasEpisodeSave;
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

public sealed class GameNodeTests
{
    public GameNodeTests() => TestWorld.Open();

    [Theory]
    [InlineData("ep1_hall", "Equal")]
    [InlineData("EP1_hall", "Differ")]
    public void Room_names_are_compared_exactly(string name, string output)
    {
        new Act_SetPreviousRoom().In("ep1_hall");
        var node = new Node_CondPrevRoom();
        node.In(name);
        Assert.Equal(output, Outputs(node));
        // The previous room is also kept as a text flag, so other readers of that flag depend on
        // this name.
        Assert.Equal("ep1_hall", GameManager.Instance.Flags.GetFlagString("previous_room"));
    }

    [Fact]
    public void What_is_no_episode_leaves_the_last_answer()
    {
        var node = new Node_CondIsEpisodeAvailable();
        Assert.Equal("False", Outputs(node));
        node.In(Node_CondIsEpisodeAvailable.Episodes.EP1);
        // A value outside the known episodes must not reset the output: it stays True from EP1.
        node.In((Node_CondIsEpisodeAvailable.Episodes)8);
        Assert.Equal("True", Outputs(node));
    }

    /// <summary>The menu's episode may be the current one already: the switch is refused then, and the menu opens all the same.</summary>
    [Fact]
    public void The_way_back_leads_to_the_menu()
    {
        new Act_BackToMainMenu().In();
        World.Current.Run(3);
        Assert.Equal("general_start", World.Current.ActiveScene);
        new Act_BackToMainMenu().In();
        World.Current.Run(3);
        Assert.Equal(["GENERAL", "general_start"], [GameManager.Instance.CurrentEpisodePrefix, World.Current.ActiveScene]);
    }
}
