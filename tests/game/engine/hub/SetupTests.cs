/*
 * Feeds different setup texts to the start of the game and reads back what the hub makes of them:
 * the episodes, the first room, the switches, the version and the languages. Most tests pass the
 * text to the save folder's Start; the last one sets the resource by hand, because there the start
 * has to fail.
 */
namespace Lantern.Tests;

/// <summary>The text "setup" says what the build holds.</summary>
public sealed class SetupTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    static GameManager Hub => GameManager.Instance;

    public void Dispose() => lodging.Dispose();

    [Theory]
    [InlineData("episodes=EP1, EP2", "EP1", true, false)]
    [InlineData("episodes=EP1\r\nepisodes=EP2\r\ndefault=EP2 ", "EP2", true, true)]
    [InlineData("A remark\n  episodes=EP1,EP2\ndefault=EP2", "EP2", true, true)]
    [InlineData("episodes=EP1\ndefault=ep1", "EP1", true, false)]
    [InlineData("episodes=GENERAL\nepisodes", "GENERAL", false, false)]
    public void It_lists_the_episodes_and_names_the_first(string setup, string first, bool hasFirst, bool hasSecond)
    {
        lodging.Start(setup);
        Assert.Equal(first, Hub.CurrentEpisodePrefix);
        Assert.Equal((hasFirst, hasSecond), (Hub.EpisodeAvailable("ep1"), Hub.EpisodeAvailable("EP2")));
        // The start room follows from the prefix: EP1 gives "EP1_startoptions", and GENERAL has a
        // name of its own.
        Assert.Equal(first == "GENERAL" ? "general_start" : first + "_startoptions", Hub.getCurrentEpisodeInitalRoom());
    }

    [Fact]
    public void It_switches_what_the_whole_game_heeds()
    {
        // Capitals and blanks at the end do not matter for "true", but "yes" does not count as
        // true. Of "1.4=beta" the part before the second "=" is kept, and language names lose the
        // blank after the comma.
        lodging.Start("episodes=EP1\nsavegame=TRUE  \nsavingicon=off\nplayerpref=yes\nversion=1.4=beta\ndisabledLanguages=Polish, German");
        Assert.Equal((true, false, false), (GameManager.SAVEGAME_ENABLED, GameManager.SAVINGICON_ENABLED, Hub.PlayerPrefSavegame));
        Assert.Equal("1.4", Hub.VersionNumber);
        Assert.Equal(["Polish", "German"], Hub.DisabledLanguages);
    }

    [Fact]
    public void Without_an_episode_there_is_no_game()
    {
        TestWorld.Clear();
        // The text is set after opening and before Initialize, which reads it. A default without a
        // list of episodes is not enough, so the game logs one error and quits.
        GameBootstrap.Open(new Machine()).Resources["setup"] = "default=EP1";
        Hub.Initialize();
        Assert.True(World.Current.Machine.HasQuit);
        Assert.Single(TestWorld.Errors);
    }
}
