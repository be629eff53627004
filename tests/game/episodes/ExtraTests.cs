namespace Lantern.Tests;

/// <summary>The prelude or a minisode: it is begun anew each time, and ends in the extras menu.</summary>
public abstract class ExtraTests(string id) : StoryTests(id)
{
    [Fact]
    public void It_begins_anew_when_it_was_left_or_the_game_was_closed()
    {
        using var player = Begin(new(Device.Mouse) { Expected = Expected });
        player.Pause();
        player.Press("Leave");
        player.BeginEpisode(Episode.Id);
        player.Rest(5);
        player.Reopen();
        player.BeginEpisode(Episode.Id);
        Assert.False(player.HasEarned(Episode.Finished));

        PlayToTheEnd(player);
    }

    /// <summary>The menus are their own again, and it can be begun a second time.</summary>
    protected override void GoOnAfterTheEnd(Robot player)
    {
        Assert.Equal("GENERAL", GameManager.Instance.CurrentEpisodePrefix);
        player.Press("Back");
        player.BeginEpisode(Episode.Id);
    }
}
