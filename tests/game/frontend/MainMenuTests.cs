/*
 * Drives the front menus in a test world and checks which room follows a press, and that menus
 * leave the save of an episode alone. A test first writes the files it needs into its own
 * temporary folder, then calls Open, which starts the game with a list of episodes and enters a
 * room. After that it calls the click handlers directly or presses a button, and runs the world
 * until the change of room has had time to happen. What it checks is read from the running game
 * and the current world, or from the file.
 */
namespace Lantern.Tests;

/// <summary>What the first button does, and what no button may do to a saved game.</summary>
public sealed class MainMenuTests : IDisposable
{
    /// <summary>
    /// The room and the flag are what the first test recognises this save by. Another test compares
    /// the file with this very text, so a rewrite that merely changed the spacing would show too.
    /// </summary>
    const string Saved = """{"current_room":"ep1_hall","previous_room":"ep1_frontDoor","inventory":[],"flags":[["COAT_HANG",true]]}""";

    readonly TempSaveFolder lodging = new();

    static GameManager Game => GameManager.Instance;
    /// <summary>
    /// Looked up at each use, since a change of room can bring another menu object.
    /// </summary>
    static MainMenu Menu => World.Current.Find<MainMenu>()!;

    public void Dispose() => lodging.Dispose();

    [Theory]
    [InlineData("EP1")]
    [InlineData("EP2")]
    [InlineData("")]
    public void An_episode_that_was_begun_goes_on_whatever_the_statistic_says(string last)
    {
        lodging.Write("EP1.json", Saved);
        // With two dollar signs the doubled braces take the value and the single ones stay plain
        // JSON. The file names EP1, EP2 or nothing, while the save is that of EP1 in all three
        // cases.
        lodging.Write("STATS.json", $$"""{"stats":[["LAST_EPISODE_PLAYED_SEASON1","{{last}}"]]}""");
        Open("general_start_season1");
        Assert.Equal("Go on", Menu.ContinueBtTextMobile!.Text);
        Menu.Continue_Click();
        TestWorld.Run(() => World.Current.ActiveScene == "ep1_hall");
        Assert.True(Game.Flags.GetFlagBool("COAT_HANG"));
    }

    [Fact]
    public void A_season_that_is_not_built_can_not_be_begun()
    {
        Open("general_start");
        Menu.Continue_Click();
        // A change of room takes time, so a check right after the click would pass even if one had
        // begun.
        World.Current.Run(3);
        Assert.Equal(("general_start", "GENERAL"), (World.Current.ActiveScene, Game.CurrentEpisodePrefix));
        Assert.Empty(TestWorld.Errors);
    }

    [Theory]
    [InlineData(true, "ep1_atticIntro")]
    [InlineData(false, "general_episodeMenu_season1")]
    public void Of_two_buttons_the_first_counts(bool playsFirst, string room)
    {
        Open("general_start_season1");
        // Both handlers are bound to the menu found here, so the second click reaches the same
        // object .4 seconds later, even if the room is changing by then.
        Action[] clicks = playsFirst ? [Menu.Continue_Click, Menu.Episodes_Click] : [Menu.Episodes_Click, Menu.Continue_Click];
        foreach (var click in clicks)
        {
            click();
            World.Current.Run(.4f);
        }
        World.Current.Run(6);
        Assert.Equal(room, World.Current.ActiveScene);
    }

    [Theory]
    [InlineData("episodes=EP1,EP5")]
    [InlineData("episodes=GENERAL,EP1,EP5\ndefault=EP1")]
    public void Menus_stay_out_of_the_save_of_the_episode_with_which_a_build_starts(string setup)
    {
        lodging.Write("EP1.json", Saved);
        Open("general_start", setup);
        Menu.Extras_Click();
        World.Current.Run(3);
        World.Current.Find<ExtrasMenu>()!.BackButton_Click();
        World.Current.Run(3);
        Menu.Continue_Click();
        // Waiting for EP5 puts the whole way through the menus and out of them before the
        // comparison of the file.
        TestWorld.Run(() => Game.CurrentEpisodePrefix == "EP5");
        Assert.Equal(Saved, lodging.Read("EP1.json"));
    }

    [Theory]
    [InlineData("general_extras_season1", "MS3", "btMinisode3")]
    [InlineData("general_extras", "EP0", "EXTRAS_PRELUDE")]
    public void Extras_offer_what_the_build_holds(string room, string episode, string bill)
    {
        Open(room, "episodes=GENERAL," + episode);
        var offered = World.Current.Find("bills")!.GetAllBelow<Button>().Where(button => button.CanBePressed).ToArray();
        // False sorts before true, so the expected bill comes first, and the stable sort keeps the
        // other two in the order in which they were found.
        Assert.Equal([bill, "EXTRAS_ACHIEVEMENTS", "EXTRAS_CREDITS"], offered.Select(button => button.Object.Name).OrderBy(name => name != bill));
        offered.Single(button => button.Object.Name == bill).Press();
        TestWorld.Run(() => Game.CurrentEpisodePrefix == episode);
    }

    void Open(string room, string setup = "episodes=GENERAL,EP1")
    {
        lodging.Start(setup);
        TestWorld.Enter(room);
        World.Current.Run(2);
    }
}
