/*
 * Tests the timing of the cover that hides the room. FadeIn opens it and FadeOut closes it, and
 * each reports its end through an event. The constructor notes these events in one list, so a test
 * can compare their order and number with how far the cover is closed. Time passes just when a
 * test runs the world.
 */
namespace Lantern.Tests;

/// <summary>The cover over the room: it always ends, and says so once.</summary>
public sealed class FadeTests
{
    readonly List<string> heard = [];

    public FadeTests()
    {
        // The world has to be open before the events are subscribed, since they belong to the
        // interface of the current game.
        TestWorld.Open();
        UI.FadeInFinished += () => heard.Add("open");
        UI.FadeOutFinished += () => heard.Add("closed");
    }

    static UIManager UI => GameManager.Instance.GameUI;
    /// <summary>
    /// The alpha of the cover: 1 hides the room, 0 shows it.
    /// </summary>
    static float Closed => UI.FaderColor.A;

    [Fact]
    public void A_fade_runs_evenly_and_the_game_can_be_paused_only_after_it()
    {
        UI.FadeIn(1);
        Assert.Equal(1, Closed);
        Assert.False(GameManager.Instance.PauseEnabled);
        World.Current.Run(.5f);
        Assert.Equal(.5f, Closed, 2);
        World.Current.Run(.6f);
        Assert.Equal(0, Closed);
        Assert.True(GameManager.Instance.PauseEnabled);
        Assert.Equal(["open"], heard);
    }

    [Fact]
    public void A_fade_without_length_is_over_in_the_next_frame()
    {
        UI.FadeIn(0);
        // The call itself changes nothing, even without a length. The step and its event come with
        // the next frame, so a caller can still subscribe after the call.
        Assert.Equal((1, 0), (Closed, heard.Count));
        World.Current.Frame();
        UI.FadeOut(0);
        Assert.Equal((0, 1), (Closed, heard.Count));
        World.Current.Frame();
        Assert.Equal(1, Closed);
        Assert.Equal(["open", "closed"], heard);
    }

    [Fact]
    public void An_endless_fade_ends_with_the_next_one_and_nothing_is_seen_in_between()
    {
        UI.FadeIn(9999);
        World.Current.Run(20);
        // Twenty of 9999 seconds open the cover by about .002, so it still looks closed.
        Assert.True(Closed > .99f);
        UI.FadeOut(1);
        // The new fade ends the old one at once and its event is heard within the call. The cover
        // must not jump to open on that occasion, which the check after .2 seconds would show.
        Assert.Equal(["open"], heard);
        World.Current.Run(.2f);
        Assert.True(Closed > .99f);
        World.Current.Run(1);
        Assert.Equal(["open", "closed"], heard);
    }

    /// <summary>As when a saved game goes on in a memory that is usually entered through white.</summary>
    [Fact]
    public void A_room_that_opens_by_itself_comes_out_of_what_covers_it()
    {
        UI.FadeOut(0);
        World.Current.Frame();
        UI.OpenRoom(99999);
        World.Current.Run(3);
        UI.SetFadeColor(Color.White);
        UI.FadeIn(2);
        // The first FadeIn after OpenRoom keeps the black that covers the screen, although white
        // has been set. The second one takes the white.
        Assert.Equal(Color.Black.R, UI.FaderColor.R);
        UI.FadeIn(2);
        Assert.Equal(UIManager.White.R, UI.FaderColor.R);
    }

    [Fact]
    public void A_fade_that_takes_the_place_of_another_of_its_kind_ends_once()
    {
        UI.FadeIn(9999);
        UI.FadeIn(.5f);
        World.Current.Run(2);
        // The replaced fade reports nothing of its own. An event for each would let a listener act
        // twice.
        Assert.Equal(["open"], heard);
    }

    [Fact]
    public void Whoever_hears_the_end_of_a_fade_can_begin_the_next()
    {
        UI.FadeOut(1);
        UI.FadeOutFinished += CloseAgain;
        // This ends the running FadeOut, so the handler below starts another FadeOut while FadeIn
        // is still being called. The cover closed at the end shows that the handler's fade is the
        // one that lasts.
        UI.FadeIn(1);
        World.Current.Run(3);
        Assert.Equal(["closed", "open", "closed"], heard);
        Assert.Equal(1, Closed);

        static void CloseAgain()
        {
            // Unsubscribes first, or the end of its own fade would start yet another.
            UI.FadeOutFinished -= CloseAgain;
            UI.FadeOut(1);
        }
    }

    [Fact]
    public void Paused_it_stands_still()
    {
        UI.FadeIn(1);
        // Fades follow the scaled time of the world, so at scale 0 five seconds leave the cover as
        // it was.
        World.Current.TimeScale = 0;
        World.Current.Run(5);
        Assert.Equal(1, Closed);
    }
}
