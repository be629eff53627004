/*
 * Checks the rooms that frame the episodes by letting the world run for set times and then reading
 * colours, enabled flags and the active scene. Most tests send a Robot through the room; those
 * about a single slide or ticket work on its component directly, and the one about songs reads
 * only the catalogue. The waiting times are part of each check, since a longer or shorter one can
 * land on another picture or slide.
 */
using Lantern.Sound;

namespace Lantern.Tests;

/// <summary>Recaps, titles, chapter cards and credits.</summary>
public sealed class EpisodeFrameTests
{
    static GameManager Game => GameManager.Instance;

    /// <summary>
    /// Each digit of picturesOnPages is the number of pictures fully uncovered after one more tap.
    /// "1233" means 1, 2, 3 and then 3 again, so the fourth page adds no picture; one further tap
    /// leads to the next room.
    /// </summary>
    [Theory]
    [InlineData("ep2", "ep2_monsignorIntro", "1233")]
    [InlineData("ep3", "ep3_awakeningCoffin", "1223")]
    public void A_recap_uncovers_its_pictures_tap_by_tap(string episode, string next, string picturesOnPages)
    {
        using var player = new Robot(Device.Mouse);
        player.Begin(episode + "_startoptions");
        World.Current.Run(3);
        // OfType drops the items that have no renderer. The array is taken once, so the same
        // pictures are counted on every page.
        var pictures = World.Current.FindAll<IndexableItem>().Select(item => item.Get<SpriteRenderer>()).OfType<SpriteRenderer>().ToArray();
        Assert.All(pictures, picture => Assert.Equal(0, picture.Color.A));
        foreach (var expected in picturesOnPages)
        {
            player.Read();
            World.Current.Run(2);
            // Subtracting '0' turns the digit into its number, '3' into 3. Only an alpha of
            // exactly 1 counts, so a picture still fading in is left out, and the run before gives
            // it time to finish.
            Assert.Equal(expected - '0', pictures.Count(picture => picture.Color.A == 1));
            Assert.InRange(Find("previously_text").Get<Label>()!.Color.A, .85f, 1);
        }
        player.Read();
        player.Arrive(next);
    }

    [Theory]
    [InlineData("ep2_opening", "ep2_corridorHpn")]
    [InlineData("ep3_opening", "ep3_forestOfMemories")]
    public void Titles_take_their_time_however_he_taps(string room, string next)
    {
        using var player = new Robot(Device.Mouse);
        player.Begin(room);
        // Tapping all the while must not shorten the titles: the room is still the same
        // afterwards, and only then is the change awaited.
        player.Hammer(56);
        Assert.Equal(room, World.Current.ActiveScene);
        TestWorld.Run(() => World.Current.ActiveScene == next);
    }

    [Fact]
    public void Every_opening_song_ends_with_the_titles()
    {
        var songs = Catalogue.Episodes.SelectMany(episode => Catalogue.Of(episode).Songs.Values).Where(song => song.Id is "OPENING" or "MUSIC_OPENING");
        // A song may stop up to 5 seconds before the titles do, but may not outlast them.
        Assert.All(songs, song => Assert.InRange(song.Seconds, TitlesGraph.Seconds - 5, TitlesGraph.Seconds));
    }

    [Fact]
    public void The_interlude_ends_on_its_card_and_waits_for_a_tap()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("ep2_interlude");
        // The card must still be off after all this tapping. The 60 that follow bring it up, and
        // without a tap it stays.
        player.Hammer(27);
        Assert.False(Find("ChapterCard").Get<SpriteRenderer>()!.Enabled);
        World.Current.Run(60);
        Assert.True(Find("ChapterCard").Get<SpriteRenderer>()!.Enabled);
        Assert.Equal("After Lessons", Find("FT_CHAPTER_SUBTITLE").Get<FloatingText>()!.Text);
        // The middle of the screen and the subtitle may differ by one pixel at most.
        Assert.Equal(Screen.Width / 2f, Camera.Main!.WorldToScreen(Find("FT_CHAPTER_SUBTITLE").Position).X, 1f);
        player.Read();
        player.Arrive("ep2_frontYard");
    }

    [Theory]
    [InlineData("EP2", "ep2_credits", 3)]
    [InlineData("EP3", "ep3_credits", 5)]
    public void Credits_record_the_end_and_show_one_slide_after_another(string episode, string room, int slides)
    {
        using var player = new Robot(Device.Mouse);
        player.Begin(room);
        player.Enter(room);
        Assert.True(Game.Stats.GetStatBool(episode + "_FINISHED"));
        var names = new List<string>();
        // The loop looks once more than there are slides, to see the cycle close. With 3 slides
        // the names run A, B, C, A: three distinct ones, and the last equal to the first.
        for (var slide = 0; slide <= slides; slide++)
        {
            World.Current.Run(slide == 0 ? 3 : 10);
            // The half-opaque limit leaves out the slide that is fading away. Two texts must
            // remain, and the first is taken as the name of the slide.
            var lines = World.Current.FindAll<FloatingText>().Where(text => text is { Object.Name: "", TextColor.A: > .5f }).ToArray();
            Assert.Equal(2, lines.Length);
            names.Add(lines[0].Text);
        }
        Assert.Equal(slides, names.Distinct().Count());
        Assert.Equal(names[0], names[^1]);
    }

    [Fact]
    public void A_room_that_is_only_a_card_leads_on_at_a_tap()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("ep5_chapterTitle");
        World.Current.Run(10);
        Assert.Equal("Visiting Hours", Find("FT_CHAPTER_SUBTITLE").Get<FloatingText>()!.Text);
        player.Read();
        player.Arrive("ep5_eastHillEntrance");
    }

    [Fact]
    public void A_slide_of_a_cycle_leaves_by_itself()
    {
        TestWorld.Open("EP1");
        World.Current.LoadScene("ep1_credits");
        World.Current.Run(1);
        var slide = World.Current.FindAll<ep1_credits_beta_slide_Component>().Last();
        slide.Get<Animator>()!.Play("slide_appear");
        World.Current.Run(4);
        Assert.Equal(1, slide.FtSlideName.Get<FloatingText>()!.TextColor.A);
        // With the 4 seconds already run this comes to CreditsCycle.Seconds plus .1, just past the
        // end of the slide's turn.
        World.Current.Run(CreditsCycle.Seconds - 3.9f);
        Assert.Equal(0, slide.FtSlideName.Get<FloatingText>()!.TextColor.A);
    }

    [Fact]
    public void A_ticket_cannot_be_tapped_before_it_is_seen()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("ep1_credits", furnish: _ => GameBootstrap.EnableEpisode("ep2"));
        player.Enter("ep1_credits");
        // At this moment the room has been entered but the ticket has not come up; 3 seconds later
        // it can be tapped.
        Assert.False(player.Sees("INT_NEXTEPISODE"));
        World.Current.Run(3);
        player.Tap("INT_NEXTEPISODE");
        player.Arrive("ep2_startoptions");
    }

    /// <summary>In the first it comes when the room has come up, and must not slip away from the cursor.</summary>
    [Theory]
    [InlineData("ep1", "ep2")]
    [InlineData("ep2", "ep3")]
    public void A_game_controller_begins_on_the_first_ticket(string episode, string next)
    {
        using var player = new Robot(Device.Pad);
        player.Begin(episode + "_credits", furnish: _ => GameBootstrap.EnableEpisode(next));
        player.Enter(episode + "_credits");
        // No choice is moved beforehand, so the press reaches the next episode only if the ticket
        // is already the chosen one.
        player.Hammer(1);
        player.Arrive(next + "_startoptions");
    }

    [Theory]
    [InlineData("EP4", "LAST_EPISODE_PLAYED_SEASON1", "LAST_EPISODE_PLAYED")]
    [InlineData("EP6", "LAST_EPISODE_PLAYED", "LAST_EPISODE_PLAYED_SEASON1")]
    public void The_next_episode_is_remembered_for_its_own_season(string next, string written, string untouched)
    {
        TestWorld.Open("EP1");
        TestWorld.Enter("ep1_credits");
        var ticket = TestWorld.Load<GraphComponent>(next == "EP4" ? new ep3_credits_next_episode_Component() : new TicketToEpisode6_Component());
        World.Current.Frame();
        // The reaction is called directly, so neither cursor nor visibility plays a part and only
        // the written record is tested.
        ticket.Get<InteractiveObject>()!.GraphReact!();
        Assert.Equal(next, Game.Stats.GetStatString(written));
        // Null means that nothing was ever stored under the other season's name.
        Assert.Null(Game.Stats.GetStatString(untouched));
    }

    /// <summary>
    /// The exclamation mark only quiets the compiler: if the name is not found, the caller fails at
    /// its first use of the result.
    /// </summary>
    static SceneObject Find(string name) => World.Current.Find(name)!;
}
