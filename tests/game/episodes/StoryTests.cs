namespace Lantern.Tests;

/// <summary>The ways in which every story is played, from its button in the menus to its end.</summary>
/// <param name="id">"EP0" to "EP8", "MS1" to "MS4".</param>
[Trait("Speed", "slow")]
public abstract class StoryTests(string id) : IDisposable
{
    DirectoryInfo? folder;

    /// <summary>More of them than every build has time for: RESTLESS=4-40 dotnet test --filter restless</summary>
    public static TheoryData<Device, int> Seeds()
    {
        var data = new TheoryData<Device, int>();
        var range = (Environment.GetEnvironmentVariable("RESTLESS") ?? "1-3").Split('-').Select(int.Parse).ToArray();
        for (var seed = range[0]; seed <= range[^1]; seed++)
            data.Add((Device)(seed % 3), seed);
        return data;
    }

    protected internal Episode Episode { get; } = new(id);

    /// <summary>The statistics and achievements that the straight way earns: "NOTE_2_3", "ACHIEVEMENT_25".</summary>
    protected virtual string[] Earned => [];

    /// <summary>Parts of warnings and errors that are none.</summary>
    protected virtual string[] Expected => [];

    public void Dispose()
    {
        World.Current.Machine.Files.Finish();
        folder?.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void It_can_be_played_at_one_sitting(Device device)
    {
        using var player = Begin(new(device) { Expected = Expected });
        PlayToTheEnd(player);
        GoOnAfterTheEnd(player);
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void A_restless_player_can_always_go_on(Device device, int seed)
    {
        using var player = Begin(new(device, seed) { Expected = Expected, Restlessness = new(seed) });
        PlayToTheEnd(player);
    }

    /// <summary>The straight way, for a player who has come to the first room by himself.</summary>
    internal void PlayWith(Robot player)
    {
        player.Expected = Expected;
        PlayToTheEnd(player);
    }

    protected abstract Walkthrough WalkthroughOf(Robot player);

    protected abstract void GoOnAfterTheEnd(Robot player);

    /// <summary>What says that he has seen the end.</summary>
    protected virtual string Finished(Robot player) => Episode.Finished;

    /// <summary>Whether or not the build offers it yet.</summary>
    protected Robot Begin(Robot player)
    {
        folder ??= Directory.CreateTempSubdirectory("lantern-");
        player.Begin(Episode.Season.Menu, new(folder.FullName), _ => Offer());
        player.BeginEpisode(Episode.Id);
        return player;
    }

    /// <summary>A restless player may have missed what is not needed for the end.</summary>
    protected void PlayToTheEnd(Robot player, Walkthrough? otherWay = null)
    {
        (otherWay ?? WalkthroughOf(player)).Play();
        player.ComeToTheEnd(Episode);
        player.Rest(20);
        var due = player.Restlessness == null && otherWay == null ? Earned : [];
        var missed = due.Append(Finished(player)).Where(earned => !player.HasEarned(earned)).ToArray();
        Assert.True(missed.Length == 0, $"Not earned: {string.Join(", ", missed)}");
        Assert.True(player.Warnings.Count == 0, string.Join('\n', player.Warnings));
    }

    void Offer()
    {
        GameBootstrap.EnableEpisode(Episode.Id);
        if (Episode.Next is { } next && World.Current.Scenes.Has(next.FirstRoom))
            GameBootstrap.EnableEpisode(next.Id);
    }
}
