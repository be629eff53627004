using static Lantern.Platform.Machine.Platforms;

namespace Lantern.Tests;

/// <summary>Where something outside the game keeps its records.</summary>
public sealed class BridgeTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    static GameManager Hub => GameManager.Instance;

    public void Dispose() => lodging.Dispose();

    [Theory]
    [InlineData(PS4)]
    [InlineData(Switch)]
    [InlineData(XboxOne)]
    public void Every_record_goes_over_the_bridge_and_comes_back(Machine.Platforms platform)
    {
        SaveHost.Records.Clear();
        lodging.Start(platform: platform, prepare: () => Build(platform));
        Assert.False(Hub.EpisodeHasSavegame("ep9"));
        Hub.CurrentRoomName = "ep9_hall";
        Hub.Flags.SetFlagString("NOTE", "a;b");
        Hub.Savegame.SaveEpisode("ep9");
        Hub.Stats.SetStatBool("SECRET", true);
        Hub.Savegame.SaveStats();
        Hub.Options.SfxVolume = .5f;
        Hub.Savegame.SaveOptions();

        lodging.Start(platform: platform, prepare: () => Build(platform));
        Assert.True(Hub.EpisodeHasSavegame("ep9"));
        Assert.Equal(("ep9_hall", "a;b"), (Hub.Savegame.CurrentScene, Hub.Flags.GetFlagString("NOTE")));
        Assert.Equal((true, .5f), (Hub.Stats.GetStatBool("SECRET"), Hub.Options.SfxVolume));
        Hub.Savegame.ClearEpisodeSavegame("EP9");
        Assert.Equal("", SaveHost.Records["EP9"]);
        Assert.Empty(Directory.GetFiles(lodging.Folder, "*.json"));
        Assert.Empty(TestWorld.Errors);
    }

    [Fact]
    public void What_the_bridge_has_garbled_is_set_aside_and_leaves_no_silent_game()
    {
        SaveHost.Records.Clear();
        SaveHost.Records["OPTIONS"] = "{\"sfx";
        lodging.Start(platform: PS4, prepare: () => Build(PS4));
        Assert.Equal((1, "{\"sfx"), (Hub.Options.SfxVolume, SaveHost.Records["OPTIONS.damaged"]));
        Assert.Single(TestWorld.Errors);
    }

    static void Build(Machine.Platforms platform)
    {
        (string Name, Behaviour Host) host = platform switch
        {
            PS4 => ("PS4Manager", new SonySavegameManager()),
            Switch => ("SwitchManager", new NintendoSavegameManager()),
            _ => ("XboxOneManager", new MicrosoftSavegameManager()),
        };
        var thing = new SceneObject(host.Name);
        thing.Add(host.Host);
        World.Current.Load(thing);
    }
}
