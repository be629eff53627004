namespace Lantern.Tests;

/// <summary>What is kept, in the player's real files.</summary>
public sealed class RecordTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    static GameManager Hub => GameManager.Instance;

    public void Dispose() => lodging.Dispose();

    [Fact]
    public void An_episode_goes_on_where_it_was_left()
    {
        lodging.Start();
        BuildRooms();
        Hub.NewGame(doFadeOut: false);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep9_startoptions" && IsPlayed());
        Hub.Flags.SetFlagBool("DOOR.OPEN", true);
        Hub.Flags.SetFlagNumber("_INV_LAMP_INDEX", 2.5);
        Hub.Flags.SetFlagInt("STEPS", 3);
        Hub.Flags.SetFlagString("WHO", "the \"maid\" & Żużewa");
        Hub.Inventory.AddItemToInventory(Hub.Inventory.GetItemFromCatalog("INV_ROPE"));
        Hub.LoadRoom("EP9_cellar", doFadeOut: true);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep9_cellar" && IsPlayed());
        Assert.Equal(
            """{"current_room":"EP9_cellar","previous_room":"ep9_startoptions","inventory":["INV_ROPE"],"flags":[["DOOR.OPEN",true],["_INV_LAMP_INDEX",2.5],["STEPS",3],["WHO","the \"maid\" & Żużewa"]]}""",
            lodging.Read("EP9.json")
        );

        lodging.Start();
        BuildRooms();
        Assert.True(Hub.EpisodeHasSavegame("ep9"));
        Hub.ContinueGame(doFadeOut: true);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep9_cellar" && IsPlayed());
        Assert.Equal("ep9_startoptions", Hub.PreviousRoom);
        Assert.Equal(["INV_LENS", "INV_ROPE"], Hub.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().Select(slot => slot.item.ItemName));
        Assert.Equal(
            (true, 2.5, 0, 3.0),
            (Hub.Flags.GetFlagBool("DOOR.OPEN"), Hub.Flags.GetFlagNumber("_INV_LAMP_INDEX"), Hub.Flags.GetFlagInt("STEPS"), Hub.Flags.GetFlagNumber("STEPS"))
        );

        Hub.NewGame(doFadeOut: false);
        Assert.DoesNotContain("INV_ROPE", lodging.Read("EP9.json"));
        Assert.Empty(TestWorld.Errors);
    }

    [Fact]
    public void Options_and_statistics_belong_to_the_player()
    {
        lodging.Start();
        Assert.Equal("""{"cc":"false","dyslexia":"false","sfx":"1","music":"0.75","language":""}""", lodging.Read("OPTIONS.json"));
        Hub.Options.CCEnabled = true;
        Hub.Options.MusicVolume = .1f;
        Hub.Savegame.SaveOptions();
        Hub.Savegame.SaveStats();
        Assert.Equal("""{"stats":[]}""", lodging.Read("STATS.json"));
        Hub.Stats.SetStatString("LAST_EPISODE_PLAYED", "EP6");
        Hub.Stats.SetStatNumber("TRIES", 1e-7);
        Hub.Savegame.SaveStats();
        Assert.Equal("""{"stats":[["LAST_EPISODE_PLAYED","EP6"],["TRIES",0.0000001]]}""", lodging.Read("STATS.json"));

        lodging.Start();
        Assert.Equal((true, .1f, 1f), (Hub.Options.CCEnabled, Hub.Options.MusicVolume, Hub.Options.SfxVolume));
        Assert.Equal("EP6", Hub.Stats.GetStatString("LAST_EPISODE_PLAYED"));
        Assert.Null(Hub.Stats.GetStatString("TRIES"));
    }

    [Theory]
    [InlineData("""{"current_room":"ep9_cellar","flags":[["A",true],["B"]]}""")]
    [InlineData("""{"current_room":"ep9_cellar","fla""")]
    [InlineData("""{"current_room":"ep9_cellar","flags":[["A",true],[null,true]]}""")]
    [InlineData("[]")]
    [InlineData("{}")]
    [InlineData("""{"current_room":7}""")]
    [InlineData("""{"current_room":"ep9_cellar","flags":"none"}""")]
    [InlineData("")]
    public void A_record_that_cannot_be_read_is_set_aside_for_the_last_good_one(string damaged)
    {
        lodging.Start();
        Hub.CurrentRoomName = "ep9_hall";
        Hub.Savegame.SaveEpisode("EP9");
        World.Current.Machine.Files.Finish();
        Hub.CurrentRoomName = "ep9_cellar";
        Hub.Savegame.SaveEpisode("EP9");
        lodging.Write("EP9.json", damaged);

        lodging.Start();
        Assert.Equal("ep9_hall", Hub.Savegame.CurrentScene);
        Assert.Empty(Hub.Flags.Flags);
        Assert.Equal(damaged, lodging.Read("EP9.json.damaged1"));
        Assert.Contains("ep9_hall", lodging.Read("EP9.json"));
    }

    /// <summary>There is none before it: the game begins anew, and however often it saves, the text is still there for somebody to mend.</summary>
    [Fact]
    public void The_only_copy_is_never_written_over()
    {
        const string damaged = """{"current_room":"ep9_cellar","fla""";
        lodging.Write("EP9.json", damaged);
        lodging.Start();
        Assert.Single(TestWorld.Errors);
        World.Current.Run(5);
        Assert.StartsWith("Some of what was saved could not be read", Caption);
        BuildRooms();
        Hub.ContinueGame(doFadeOut: false);
        TestWorld.Run(() => Hub.CurrentRoom != null && IsPlayed());
        Hub.Savegame.SaveEpisode("EP9");
        Assert.Contains("ep9_startoptions", lodging.Read("EP9.json"));
        Hub.Savegame.SaveEpisode("EP9");
        Assert.Equal(damaged, lodging.Read("EP9.json.damaged1"));
    }

    /// <summary>And there is none before it.</summary>
    [Theory]
    [InlineData("""{"current_room":"ep9_cellar","inventory":[],"flags":{}}""", null)]
    [InlineData("""{"current_room":"ep9_cellar","previous_room":null,"flags":[["A",null],["B",true],null]}""", true)]
    [InlineData("""{"current_room":"ep9_cellar","flags":[["B",true],]} // mine""", true)]
    [InlineData("\uFEFF" + """{"current_room":"ep9_cellar","flags":[["B",true]]}""", true)]
    public void Of_a_damaged_record_counts_what_can_be_read(string record, bool? flag)
    {
        lodging.Write("EP9.json", record);
        lodging.Start();
        Assert.Equal(("ep9_cellar", flag ?? false), (Hub.Savegame.CurrentScene, Hub.Flags.GetFlagBool("B")));
        var isWhole = record[0] != '{';
        Assert.Equal(isWhole, !File.Exists(Path.Combine(lodging.Folder, "EP9.json.damaged1")));
        World.Current.Run(5);
        Assert.Equal(isWhole, Caption == null);
    }

    [Fact]
    public void An_empty_record_is_told_of()
    {
        lodging.Write("EP9.json", "");
        lodging.Start();
        World.Current.Run(5);
        Assert.StartsWith("Some of what was saved could not be read", Caption);
    }

    [Fact]
    public void A_record_that_the_disk_refuses_is_told_of_until_it_is_written()
    {
        lodging.Start();
        BuildRooms();
        TestWorld.Enter("ep9_cellar");
        World.Current.Run(5);
        var obstacle = Directory.CreateDirectory(Path.Combine(lodging.Folder, "EP9.json.new"));
        Assert.StartsWith("The game can’t be saved", CaptionAfterSaving());
        Assert.StartsWith("EP9.json can't be kept", Assert.Single(TestWorld.Errors));
        Assert.True(Hub.EpisodeHasSavegame("EP9"));
        Assert.True(Hub.Savegame.IsLosing);
        World.Current.Run(10);
        Assert.Null(CaptionAfterSaving());
        Assert.False(World.Current.Find<SavingIconLogic>()!.saving);

        // long after that, he leaves the room
        World.Current.Run(300);
        Assert.Null(Caption);
        TestWorld.Enter("ep9_startoptions");
        Assert.StartsWith("The game can’t be saved", Caption);

        obstacle.Delete();
        Assert.Contains("current_room", lodging.Read("EP9.json"));
        Assert.False(Hub.Savegame.IsLosing);

        static string? CaptionAfterSaving()
        {
            Hub.Savegame.SaveEpisode("EP9");
            World.Current.Machine.Files.Finish();
            World.Current.Frame();
            return Caption;
        }
    }

    [Fact]
    public void A_record_that_another_process_holds_is_neither_set_aside_nor_lost()
    {
        const string good = """{"current_room":"ep9_cellar"}""";
        for (var time = 1; time <= 2; time++)
        {
            lodging.Write("EP9.json", good + new string(' ', time));
            using (File.Open(Path.Combine(lodging.Folder, "EP9.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
                lodging.Start();
            Assert.StartsWith(good, lodging.Read("EP9.json"));
            Hub.Savegame.SaveEpisode("EP9");
        }
        Assert.Equal((good + " ", good + "  "), (lodging.Read("EP9.json.unread1"), lodging.Read("EP9.json.unread2")));

        lodging.Write("EP9.json", good);
        var held = File.Open(Path.Combine(lodging.Folder, "EP9.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        using var release = new Timer(_ => held.Dispose(), null, 150, Timeout.Infinite);
        Assert.Equal(good, new Machine(lodging.Folder).Files.ReadText("EP9.json"));
    }

    [Theory]
    [InlineData("""{"cc":"true"}""", 1)]
    [InlineData("""{"cc":"true","sfx":0,"music":0}""", 1)]
    [InlineData("""{"cc":"true","sfx":"0.5","music":"NaN"}""", .5f)]
    public void Options_keep_their_defaults_where_the_record_has_nothing_usable(string record, float effects)
    {
        lodging.Write("OPTIONS.json", record);
        lodging.Start();
        Assert.Equal((true, effects, .75f), (Hub.Options.CCEnabled, Hub.Options.SfxVolume, Hub.Options.MusicVolume));
    }

    [Fact]
    public void A_saved_scene_that_is_no_room_leads_to_the_room_before()
    {
        lodging.Write("EP9.json", """{"current_room":"ep9_common","previous_room":"ep9_cellar"}""");
        lodging.Start();
        BuildRooms();
        Hub.ContinueGame(doFadeOut: false);
        TestWorld.Run(() => Hub.CurrentRoom != null && Hub.CurrentRoomName == "ep9_cellar" && IsPlayed());
    }

    /// <summary>A later build may have them again.</summary>
    [Fact]
    public void A_game_whose_rooms_are_gone_is_kept_beside_the_one_that_goes_on()
    {
        const string record = """{"current_room":"ep9_tower","previous_room":"ep9_stair","flags":[["A",true]]}""";
        lodging.Write("EP9.json", record);
        lodging.Start();
        BuildRooms();
        Hub.ContinueGame(doFadeOut: false);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep9_startoptions" && IsPlayed());
        World.Current.Run(5);
        Assert.StartsWith("The room where you stopped no longer exists", Caption);
        Hub.Savegame.SaveEpisode("EP9");
        Hub.Savegame.SaveEpisode("EP9");
        Assert.Equal(record, lodging.Read("EP9.json.unread1"));
    }

    /// <summary>And no longer than it runs, though a message box of it may still be open.</summary>
    [Fact]
    public void Only_one_run_at_a_time_has_the_folder()
    {
        var files = new Machine(lodging.Folder).Files;
        using (var other = new ChildProcess(nameof(ClaimProcess.ClaimAndLeaveCopy), lodging.Folder))
        {
            other.Await("claimed");
            Assert.False(files.Claim());
        }
        Assert.True(files.Claim());
        GC.KeepAlive(files);
    }

    /// <summary>An item and an achievement that this build has not.</summary>
    [Fact]
    public void What_only_a_newer_build_knows_is_kept_for_it()
    {
        lodging.Write("EP9.json", """{"current_room":"ep9_cellar","inventory":["INV_SEXTANT","INV_ROPE"]}""");
        lodging.Write("ACHIEVEMENTS.json", """{"ACH_99":true}""");
        for (var run = 1; run <= 2; run++)
        {
            lodging.Start();
            Hub.Savegame.SaveEpisode("EP9");
            AchievementsManager.Instance!.Grant(AchievementsManager.AchievementIds.ACHIEVEMENT_02);
            Assert.Contains("""["INV_ROPE","INV_SEXTANT"]""", lodging.Read("EP9.json"));
            Assert.Equal("""{"ACH_02":true,"ACH_99":true}""", lodging.Read("ACHIEVEMENTS.json"));
        }

        Hub.NewGame(doFadeOut: false);
        Hub.Savegame.SaveEpisode("EP9");
        Assert.DoesNotContain("INV_SEXTANT", lodging.Read("EP9.json"));
    }

    [Fact]
    public void A_record_that_lies_elsewhere_stays_there()
    {
        var elsewhere = Directory.CreateDirectory(Path.Combine(lodging.Folder, "elsewhere")).FullName;
        var link = Path.Combine(lodging.Folder, "EP9.json");
        File.CreateSymbolicLink(link, Path.Combine(elsewhere, "mine.json"));
        var files = new Machine(lodging.Folder).Files;
        foreach (var text in new[] { "old", "new" })
        {
            files.WriteText("EP9.json", text);
            files.Finish();
        }
        Assert.Equal(("new", "old"), (File.ReadAllText(Path.Combine(elsewhere, "mine.json")), lodging.Read("EP9.json.last")));
        Assert.NotNull(new FileInfo(link).LinkTarget);
    }

    [Fact]
    public void An_episode_that_was_never_played_shows_no_items_of_the_last_one()
    {
        lodging.Start();
        Hub.Inventory.AddItemToInventory(Hub.Inventory.GetItemFromCatalog("INV_ROPE"));
        Hub.SwitchEpisode("EP10");
        Assert.DoesNotContain(World.Current.Find<FrameInventory>()!.Items, slot => slot.Alpha > 0);
    }

    [Fact]
    public void What_waits_to_be_written_survives_a_logout()
    {
        using (var game = new ChildProcess(nameof(SaveLoopProcess.QueueWrites), lodging.Folder))
        {
            game.Await("queued");
            game.Terminate();
        }
        Assert.Equal(SaveLoopProcess.Queued, Directory.GetFiles(lodging.Folder, "*.json").Length);
    }

    [Fact]
    public void A_new_game_keeps_nothing_that_the_room_sets_on_its_way_out()
    {
        lodging.Start();
        BuildRooms();
        TestWorld.Enter("ep9_cellar");
        Hub.NewGame(doFadeOut: true);
        World.Current.Run(.5f);
        Hub.Flags.SetFlagBool("CELLAR_SEEN", true);
        TestWorld.Run(() => Hub.CurrentRoomName == "ep9_startoptions" && IsPlayed());
        Assert.False(Hub.Flags.GetFlagBool("CELLAR_SEEN"));
    }

    [Fact]
    public void In_the_editor_records_have_names_of_their_own()
    {
        lodging.Start(platform: Machine.Platforms.Editor);
        Hub.Savegame.SaveEpisode("ep9");
        World.Current.Machine.Files.Finish();
        Assert.Equal(["EP9_EDITOR.json", "OPTIONS_EDITOR.json"], Directory.GetFiles(lodging.Folder, "*.json").Select(Path.GetFileName).Order());
    }

    /// <summary>Somebody saves without a pause, and is killed in the middle of it.</summary>
    [Fact, Trait("Speed", "slow")]
    public void Whenever_the_game_is_killed_there_is_a_whole_record()
    {
        for (var time = 0; time < 8; time++)
        {
            using (var scribe = new ChildProcess(nameof(SaveLoopProcess.Save), lodging.Folder))
            {
                scribe.Await("saving");
                Thread.Sleep(Random.Shared.Next(100));
            }

            lodging.Start();
            Assert.Equal(SaveLoopProcess.Flags, Hub.Flags.Flags.Count);
            Assert.Single(Hub.Flags.Flags.Values.Select(flag => flag.GetValue()).Distinct());
            Assert.Empty(TestWorld.Errors);
        }
    }

    [Fact]
    public void Among_the_preferences_a_cleared_save_is_still_there_but_empty()
    {
        const string setup = "episodes=EP9\nplayerpref=TRUE";
        lodging.Start(setup);
        Hub.Savegame.SaveEpisode("EP9");
        lodging.Start(setup);
        Assert.Equal("NONE", Hub.Savegame.CurrentScene);
        Hub.Savegame.ClearEpisodeSavegame("EP9");
        lodging.Start(setup);
        Assert.True(Hub.EpisodeHasSavegame("EP9"));
        Assert.Null(Hub.Savegame.CurrentScene);
        Assert.False(File.Exists(Path.Combine(lodging.Folder, "EP9.json")));
    }

    [Fact]
    public void Switched_off_nothing_is_read_or_written()
    {
        lodging.Write("EP9.json", """{"current_room":"ep9_hall"}""");
        lodging.Start("episodes=EP9\nsavegame=yes");
        Hub.Savegame.SaveStats();
        Assert.Null(Hub.Savegame.CurrentScene);
        Assert.False(Hub.EpisodeHasSavegame("EP9"));
        Assert.Equal(["EP9.json"], Directory.GetFiles(lodging.Folder, "*.json").Select(Path.GetFileName));
    }

    /// <summary>What stands in the captions' place.</summary>
    static string? Caption => World.Current.Find<FrameCC>() is { } captions && captions.Get<CanvasGroup>()!.Alpha > 0 ? captions.Text.Text : null;

    static bool IsPlayed() => Hub.CurrentRoom!.CurrState == Room.RoomStates.PLAYING;

    static void BuildRooms()
    {
        PlainRoom.Build("ep9_startoptions");
        PlainRoom.Build("ep9_cellar");
    }
}
