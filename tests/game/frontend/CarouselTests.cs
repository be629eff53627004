/*
 * Turns the pages of the first season's episode menu by calls, by simulated touches and under an
 * open question. Open has to run before Menu or Page is used, since both look into the current
 * world. The helpers let the world run after their input, so that a page or a popup has settled
 * before the next check.
 */
namespace Lantern.Tests;

/// <summary>The pages of the episodes.</summary>
public sealed class CarouselTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    static GameManager Game => GameManager.Instance;
    static EpisodesMenu Menu => World.Current.Find<EpisodesMenu>()!;
    /// <summary>
    /// Single throws unless exactly one page has its canvas enabled, so each reading also checks
    /// that no two pages show at once.
    /// </summary>
    static string Page => World.Current.FindAll<EpisodeSummary>().Single(page => page.Get<Canvas>()!.Enabled).episodeName;

    public void Dispose() => lodging.Dispose();

    [Fact]
    public void Pages_turn_by_button_controller_and_finger()
    {
        Open();
        Assert.Equal(("ep1", false, true, true), (Page, Menu.BtPrev.Interactable, Menu.BtNext.Interactable, Menu.BtRestart.Interactable));
        // On the first page this call must change nothing, although a swipe in the same direction
        // goes round to "ep4" further down.
        Menu.SwapToPrev();
        World.Current.Run(1);
        Assert.Equal("ep1", Page);
        Menu.SwapToNext();
        // The second call comes before the world has run, while the first turn is under way, and
        // must not turn a second page.
        Menu.SwapToNext();
        World.Current.Run(1);
        Assert.Equal(("ep2", true, false), (Page, Menu.BtPrev.Interactable, Menu.BtRestart.Interactable));

        Swipe(from: 400, to: 900);
        Assert.Equal("ep1", Page);
        // A finger that travels only 50 does not turn the page; the 500 of the other swipes does.
        Swipe(from: 400, to: 450);
        Assert.Equal("ep1", Page);
        Swipe(from: 400, to: 900);
        Assert.Equal("ep4", Page);
    }

    /// <summary>A page that turns under a question, or under the dark, would begin another episode, and wipe it.</summary>
    [Fact]
    public void No_page_turns_under_a_question()
    {
        // The record has to lie there before the menu opens, or there would be nothing to
        // continue.
        lodging.Write("EP1.json", """{"current_room":"ep1_hall"}""");
        Open();
        Assert.True(Menu.BtContinue.Interactable);
        Menu.btRestart_Click();
        Swipe(from: 900, to: 400);
        Assert.Equal("ep1", Page);
        Button("No");
        Swipe(from: 900, to: 400);
        Swipe(from: 400, to: 900);
        Assert.Equal("ep1", Page);

        Menu.btRestart_Click();
        World.Current.Run(.5f);
        Button("Yes");
        // This swipe falls into the dark after the answer, and EP1 must still be the episode that
        // begins.
        Swipe(from: 900, to: 400);
        TestWorld.Run(() => Game.CurrentEpisodePrefix == "EP1");
        Assert.Equal("ep1", Game.Stats.GetStatString("LAST_EPISODE_PLAYED_SEASON1"));
    }

    /// <summary>
    /// Any answer other than "Yes" presses the right button.
    /// </summary>
    static void Button(string answer)
    {
        World.Current.Run(.5f);
        var popup = World.Current.Find<FramePopup>()!;
        (answer == "Yes" ? popup.BtLeft : popup.BtRight).Press();
        World.Current.Run(.5f);
    }

    /// <summary>
    /// Moving to the right goes to the previous page, moving to the left to the next. The height
    /// stays at 500 throughout.
    /// </summary>
    static void Swipe(float from, float to)
    {
        var touches = World.Current.Devices.Touches;
        touches.Begin(1, from, 500);
        World.Current.Run(.1f);
        touches.Move(1, to, 500);
        World.Current.Run(.1f);
        touches.End(1);
        World.Current.Run(1);
    }

    void Open()
    {
        lodging.Start("episodes=GENERAL,EP1");
        TestWorld.Enter("general_episodeMenu_season1");
        World.Current.Run(2);
    }
}
