/*
 * Checks two stores for saved games. In the first test BuildHost sets up the plugin, the manager
 * and their controller, Initialize logs the player in at Cloud, and from then on Savegame reads
 * and writes its Data. The second test drives the static NintendoSavegameHelper and compares its
 * file byte by byte, then loads it again.
 */
namespace Lantern.Tests;

/// <summary>The web build's records, and the binary file of one console.</summary>
public sealed class CloudTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    public void Dispose() => lodging.Dispose();

    /// <summary>What is written can be read once the cloud has confirmed it.</summary>
    [Fact]
    public void The_cloud_keeps_what_the_web_build_writes()
    {
        // The record is put into the cloud beforehand, so the scene loaded below can only have
        // come from there.
        var cloud = new Cloud { Data = { ["EP9"] = """{"current_room":"ep9_hall"}""" } };
        lodging.Start(cloud: cloud, prepare: BuildHost);
        var manager = World.Current.Find<PlayFabManager>()!;
        // Cloud answers within the call, so the login is complete on the next line without running
        // the world.
        World.Current.Find<JumpPlugin>()!.Initialize("somebody");
        Assert.Equal(("player of somebody", true), (manager.PlayFabId, manager.PlayFabLoggedIn));
        GameManager.Instance.Savegame.LoadEpisodeSave("EP9");
        Assert.Equal("ep9_hall", GameManager.Instance.Savegame.CurrentScene);

        GameManager.Instance.Stats.SetStatString("NOTE", "a;b");
        GameManager.Instance.Savegame.SaveStats();
        Assert.Equal("""{"stats":[["NOTE","a;b"]]}""", cloud.Data["STATS"]);
        Assert.True(GameManager.Instance.Savegame.LoadStats());
        Assert.False(GameManager.Instance.EpisodeHasSavegame("EP10"));

        // The controller waits 2 seconds, so half a second more is enough to find the next scene
        // open.
        World.Current.Run(2.5f);
        Assert.Equal("SeasonSelector", World.Current.ActiveScene);
    }

    [Fact]
    public void The_binary_file_is_as_it_should_be()
    {
        lodging.Start();
        // The helper is static and could hold values from elsewhere; emptied first, it writes only
        // what is set here.
        NintendoSavegameHelper.DeleteAll();
        NintendoSavegameHelper.SetInt("a", 5);
        NintendoSavegameHelper.Save();
        // The file is read straight from the disk below, so the pending write has to be finished
        // first.
        World.Current.Machine.Files.Finish();
        byte[] expected = [1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, (byte)'a', 5, 0, 0, 0];
        Assert.Equal(expected, File.ReadAllBytes(Path.Combine(lodging.Folder, "SavesDir", "qev_save.sf")));

        // The key "a" already holds the number 5. Both must come back, so each kind of value has
        // its own keys.
        NintendoSavegameHelper.SetString("a", "ż");
        NintendoSavegameHelper.SetFloat("b", .5f);
        NintendoSavegameHelper.Save();
        // Set after saving, so it must be gone once LoadData has run: loading replaces what is in
        // memory and does not add to it.
        NintendoSavegameHelper.SetInt("lost", 1);
        Assert.True(NintendoSavegameHelper.LoadData());
        Assert.Equal(
            (5, "ż", .5f),
            (NintendoSavegameHelper.GetInt("a", 0), NintendoSavegameHelper.GetString("a", ""), NintendoSavegameHelper.GetFloat("b", 0))
        );
        Assert.False(NintendoSavegameHelper.HasKey("lost"));
        World.Current.Machine.Preferences.Set("kept", "7");
        // The key is not in the file, only in the machine's preferences as the text "7"; the
        // helper falls back on them and turns the text into a number.
        Assert.Equal(7, NintendoSavegameHelper.GetInt("kept", 0));
    }

    static void BuildHost()
    {
        // The host has to outlive the change to SeasonSelector, because its controller is what
        // waits and leads there.
        var host = new SceneObject("JumpPlugin") { StaysAcrossScenes = true };
        var (plugin, manager) = (host.Add(new JumpPlugin()), host.Add(new PlayFabManager()));
        manager.controller = host.Add(
            new JumpAndPlayFabController
            {
                jumpPlugin = plugin,
                playFabManager = manager,
                secondsToWait = 2,
            }
        );
        World.Current.Load(host);
    }

    sealed class Cloud : ICloudStore
    {
        public Dictionary<string, string> Data { get; } = [];

        public void LogIn(string customId, Action<(string PlayerId, bool IsNew)> done, Action<string> failed) => done(("player of " + customId, false));

        /// <summary>
        /// A copy is handed out, so later updates do not change what the receiver already holds.
        /// </summary>
        public void GetData(string playerId, Action<IReadOnlyDictionary<string, string>> done, Action<string> failed) =>
            done(new Dictionary<string, string>(Data));

        /// <summary>
        /// The value is stored before done is called, so whoever reads in the callback finds it.
        /// </summary>
        public void Update(string key, string value, Action done, Action<string> failed)
        {
            Data[key] = value;
            done();
        }
    }
}
