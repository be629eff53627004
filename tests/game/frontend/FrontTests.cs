/*
 * Walks the menus that lead to an episode, from the boot room through the season selector to the
 * first room of EP1. A Robot with mouse, touch or pad presses buttons by their label and waits for
 * the scene that should follow. Where the focus of the pad or the Escape key is the point, tests
 * send raw input to World.Current.Devices and let the world run in between. The temporary folder
 * serves the one test that starts the game twice and must find its own record again.
 */
namespace Lantern.Tests;

/// <summary>The front of the house, from a fresh start.</summary>
public sealed class FrontTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern-");

    static GameManager Game => GameManager.Instance;

    public void Dispose()
    {
        // Writes still under way must end before the folder goes, or one could hold a file open or
        // arrive too late.
        World.Current.Machine.Files.Finish();
        folder.Delete(recursive: true);
    }

    /// <summary>The extras count a minisode as done when one comes from its room.</summary>
    [Fact]
    public void The_main_menu_is_not_taken_for_the_room_that_its_record_came_from()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("SeasonSelector");
        player.Enter("SeasonSelector");
        // Puts the player's last room in a minisode and saves it, as if he had just left one.
        // Passing through the menus must replace that name, or the extras would count the minisode
        // as done.
        Game.PreviousRoom = "ms1_startoptions";
        Game.Savegame.SaveEpisode(Game.CurrentEpisodePrefix);
        player.Press("Season One");
        player.Enter("general_start_season1");
        player.Press("Extras");
        player.Enter("general_extras_season1");
        Assert.Equal("general_start_season1", Game.PreviousRoom);
    }

    /// <summary>Whatever he holds in his hands, there is no menu without a way back.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void A_player_looks_into_every_menu(Device hands)
    {
        using var player = new Robot(hands);
        player.Begin("boot");
        player.Enter("SeasonSelector");
        // The scenes of the second season carry no suffix, so its start menu is plain
        // "general_start".
        foreach (var (season, suffix) in new[] { ("Season One", "_season1"), ("Season Two", "") })
        {
            player.Press(season);
            player.Enter("general_start" + suffix);
            player.Press("Episodes");
            player.Enter("general_episodeMenu" + suffix);
            player.Press("Back");
            player.Enter("general_start" + suffix);
            player.Press("Extras");
            player.Enter("general_extras" + suffix);
            player.Press("Achievements");
            player.Enter("general_achievements" + suffix);
            player.Press("Back");
            player.Enter("general_extras" + suffix);
            player.Press("Credits");
            player.Enter("general_credits" + suffix);
            player.Press("Back");
            player.Enter("general_extras" + suffix);
            player.Press("Back");
            player.Enter("general_start" + suffix);
            player.Press("Options");
            // The options open within the start menu, so no new scene is awaited: the first Back
            // closes them and the second leaves for the selector.
            player.Press("Back");
            player.Press("Back");
            player.Enter("SeasonSelector");
        }
        player.Press("Leave");
        Assert.True(World.Current.Machine.HasQuit);
    }

    [Fact]
    public void The_song_begins_with_the_first_second_and_goes_on_into_the_menus()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("boot");
        World.Current.Run(.5f);
        Assert.Equal(("MAIN_MENU", true), (Game.Audio.CurrentSongName, Game.Audio.IsPlayingMusic));
        Assert.True(World.Current.Find<BootPlayVideo>()!.Get<AudioSource>()!.IsPlaying);
        player.Enter("SeasonSelector");
        // A song started afresh in the menu would stand near zero; more than 3 seconds show that
        // it has played on since the boot room.
        Assert.True(World.Current.Find<AudioCatalog>()!.Source.Time > 3);
    }

    [Fact]
    public void A_game_controller_steps_sideways_to_what_hangs_beside()
    {
        using var player = new Robot(Device.Pad);
        player.Begin("SeasonSelector");
        World.Current.Run(2);
        // Two steps down and one to the side must end on the button of the second season, whose
        // start menu is awaited below.
        foreach (var action in new[] { "Swap Choice Down", "Swap Choice Down", "Swap Choice Right", "Generic Interaction" })
        {
            World.Current.Devices.Pad.Press(action);
            World.Current.Devices.Pad.Release(action);
            // The run gives the menu time to take one step before the next press.
            World.Current.Run(.2f);
        }
        player.Arrive("general_start");
    }

    /// <summary>Above the options are the extras; from the first button the same step would lead to the way out.</summary>
    [Fact]
    public void Who_comes_back_from_the_options_goes_on_from_there()
    {
        using var player = new Robot(Device.Pad);
        player.Begin("general_start_season1");
        World.Current.Run(2);
        player.Press("Options");
        player.Press("Back");
        World.Current.Run(1);
        foreach (var action in new[] { "Swap Choice Up", "Generic Interaction" })
        {
            World.Current.Devices.Pad.Press(action);
            World.Current.Devices.Pad.Release(action);
            World.Current.Run(.2f);
        }
        player.Arrive("general_extras_season1");
    }

    [Fact]
    public void The_first_start_speaks_the_language_of_the_machine()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("boot", new() { SystemLanguage = "German" });
        player.Enter("SeasonSelector");
        // The button is sought by its German label, so finding it at all proves the language; none
        // was chosen beforehand.
        player.Press("Erste Spielzeit");
        player.Arrive("general_start_season1");
    }

    /// <summary>He presses what there is, in the dark too, and goes back at any moment: some button always answers again.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void An_impatient_player_finds_no_dead_end(int seed)
    {
        // A fixed seed repeats the same presses, so a failure can be played again.
        var chance = new Random(seed);
        using var player = new Robot(Device.Mouse);
        player.Begin("SeasonSelector", furnish: world => world.Resources["setup"] = "episodes=GENERAL");
        var seen = new HashSet<string>();
        for (var round = 0; round < 60; round++)
        {
            for (var press = 0; press < 5; press++)
            {
                // The list is made anew for each press, since the last one may have changed the
                // scene. If no button is left, Next(0) gives 0 and the index throws, so a canvas
                // without buttons fails the test.
                Button[] buttons = [.. World.Current.Find("Canvas")!.GetAllBelow<Button>().Where(button => button.Object.Name != "MAINMENU_OPTIONS")];
                buttons[chance.Next(buttons.Length)].Press();
                // On average one press in six is followed by Escape.
                if (chance.Next(6) == 0)
                    Escape();
                // The pause is anything from 0 up to 1 second, so many presses land in the middle
                // of a fade.
                World.Current.Run(chance.NextSingle());
            }
            World.Current.Run(2.5f);
            seen.Add(World.Current.ActiveScene);
            // After a rest nothing may be left half done: no room loading, no fade awaited and the
            // screen fully clear.
            Assert.Equal(("", false, 0), (Game.RoomBeingLoaded, Game.WaitingForFinishFade, Game.GameUI.FaderColor.A));
        }
        // Fewer than seven different scenes would mean that the presses had stayed in one corner
        // of the menus.
        Assert.True(seen.Count > 6);
        // The longest way in leads from the selector by start and extras to achievements or
        // credits, so three steps back are enough from there.
        for (var back = 0; back < 3; back++)
        {
            Escape();
            World.Current.Run(2.5f);
        }
        player.Arrive("SeasonSelector");

        static void Escape()
        {
            World.Current.Devices.Keys.Press(Key.Escape);
            World.Current.Devices.Keys.Release(Key.Escape);
        }
    }

    /// <summary>Whoever has a game controller is shown once what it does.</summary>
    [Fact]
    public void A_game_controller_is_explained_before_the_first_episode()
    {
        using var player = new Robot(Device.Pad);
        player.Begin("general_start_season1");
        player.Enter("general_start_season1");
        player.Press("Begin");
        player.Enter("general_mapping");
        // Going back does not count as having read the page, so it must come up again when the
        // episode is begun by the other way.
        player.Press("Back");
        player.Enter("general_start_season1");
        player.Press("Episodes");
        player.Enter("general_episodeMenu_season1");
        player.Press("From the beginning");
        player.Enter("general_mapping");
        player.Press("I have it in hand");
        player.Enter("ep1_atticIntro");
        Assert.Equal("ep1", Game.Stats.GetStatString("LAST_EPISODE_PLAYED_SEASON1"));
        player.Pause();
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void A_game_is_begun_left_and_gone_on_with(Device hands)
    {
        using var player = new Robot(hands);
        // Both starts use the same folder, which is how the second finds what the first has saved.
        player.Begin("boot", new(folder.FullName));
        player.Enter("SeasonSelector");
        player.Press("Season One");
        player.Enter("general_start_season1");
        player.Press("Begin");
        // Only the pad is stopped by the page that explains the controls.
        if (hands == Device.Pad)
        {
            player.Enter("general_mapping");
            player.Press("I have it in hand");
        }
        player.Enter("ep1_atticIntro");
        player.Pause();
        player.Press("Leave");
        player.Enter("general_start_season1");
        player.Press("Go on");
        player.Enter("ep1_atticIntro");
        // He came here through the start menu, yet the previous room is the one from the record
        // and not the menu.
        Assert.Equal(("EP1", "ep1_startoptions"), (Game.CurrentEpisodePrefix, Game.PreviousRoom));

        // The second start reads the record from the disk, so everything the first has written
        // must have arrived there.
        World.Current.Machine.Files.Finish();
        player.Begin("SeasonSelector", new(folder.FullName));
        player.Enter("SeasonSelector");
        player.Press("Season One");
        player.Enter("general_start_season1");
        player.Press("Episodes");
        player.Enter("general_episodeMenu_season1");
        // This time the game is continued from the episode's page, where before it was from the
        // start menu; both must lead to the same room.
        player.Press("Go on");
        player.Enter("ep1_atticIntro");
    }
}
