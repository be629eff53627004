namespace Lantern.Tests;

/// <summary>Episode 1, from the main menu's button to the way on.</summary>
[Trait("Speed", "slow")]
public sealed class Ep1Tests : IDisposable
{
    /// <summary>What a tap on the floor brings while Zavavir stands on his chair.</summary>
    const string OnTheChair = "zavavir(Clone) can't walk";

    /// <summary>Without his coat he is another figure, and comes in by no door.</summary>
    const string AtTheCoatStand = "ep1_hall: No spawnpoints matches";

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern-");

    static GameManager Game => GameManager.Instance;

    public void Dispose()
    {
        World.Current.Machine.Files.Finish();
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void It_can_be_played_at_one_sitting(Device hands)
    {
        using var player = Begin(hands, furnish: OfferEpisodeTwo);
        new Ep1Walkthrough(player).Play();
        SeeTheEnd(player);

        player.Tap("INT_NEXTEPISODE");
        player.Arrive("ep2_startoptions");
        Assert.Equal(("EP2", true), (Game.CurrentEpisodePrefix, Game.EpisodeHasSavegame("EP1")));
    }

    [Fact]
    public void It_can_be_played_one_room_at_a_time()
    {
        using var player = Begin(Device.Mouse);
        player.QuitsInEveryRoom = true;
        new Ep1Walkthrough(player).Play();
        Assert.True(player.TimesQuit > 50);
        SeeTheEnd(player);

        player.QuitsInEveryRoom = false;
        player.Tap("INT_BACKTOMENU");
        player.Enter("general_start_season1");
    }

    public static TheoryData<Device, int> Seeds()
    {
        var data = new TheoryData<Device, int>();
        var range = (Environment.GetEnvironmentVariable("RESTLESS") ?? "1-3").Split('-').Select(int.Parse).ToArray();
        for (var seed = range[0]; seed <= range[^1]; seed++)
            data.Add((Device)(seed % 3), seed);
        return data;
    }

    /// <summary>More of them than every build has time for: RESTLESS=4-40 dotnet test --filter restless</summary>
    [Theory]
    [MemberData(nameof(Seeds))]
    public void A_restless_player_can_always_go_on(Device hands, int seed)
    {
        using var player = Begin(hands, seed);
        new Ep1Walkthrough(player) { Restlessness = new(seed) }.Play();
        SeeTheEnd(player);
    }

    Robot Begin(Device hands, int seed = 0, Action<World>? furnish = null)
    {
        var player = new Robot(hands, seed) { Expected = [OnTheChair, AtTheCoatStand] };
        player.Begin("general_start_season1", new(folder.FullName), furnish);
        player.Enter("general_start_season1");
        player.Press("Begin");
        if (hands == Device.Pad)
        {
            player.Enter("general_mapping");
            player.Press("I have it in hand");
        }
        player.Arrive("ep1_atticIntro");
        return player;
    }

    /// <summary>An empty room stands in for it, as long as it has no first one.</summary>
    static void OfferEpisodeTwo(World world)
    {
        world.Resources["setup"] += "\nepisodes=EP2";
        if (world.Scenes.Has("ep2_startoptions"))
            return;
        world.Scenes.Add("ep2_common", () => []);
        PlainRoom.Build("ep2_startoptions");
    }

    static void SeeTheEnd(Robot player)
    {
        player.Rest(20);
        Assert.True(Game.Stats.GetStatBool("EP1_FINISHED"));
        Assert.True(player.Warnings.Count == 0, string.Join('\n', player.Warnings));
    }
}
