/*
 * Starts thoughts, papers, tales, titles and monologues in the guesthouse hall and has a robot
 * player read them, to see when control returns and how often the continue event comes. The
 * constructor must open the room and wait for control before a test shows a text. Game, Logic and
 * UI look up the present managers at each use, because a change of episode puts a new LogicManager
 * in place while handlers stay with the old one. The tests share the counter of continue events,
 * and Show, which turns the name of a kind into the matching call.
 */
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>Texts stop the game until they have been read, and give back what they have taken.</summary>
public sealed class ReadingTests : IDisposable
{
    /// <summary>
    /// Must stay too long for one part: several tests read once and count on more to come.
    /// </summary>
    const string Long =
        "He counted the stairs going up and counted them again going down, and wrote both numbers into the same column, "
        + "one under the other, without a line between them, as one does with debts, and then he asked me, quite politely, "
        + "whether I had slept on the landing, since somebody had, and had folded the carpet before leaving, which guests "
        + "do not do here, as a rule, unless they have been told to.";

    readonly Robot guest = new(Device.Mouse);
    /// <summary>
    /// xUnit makes a new instance for each case, so this starts at 0 every time.
    /// </summary>
    int continued;

    public ReadingTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        Logic.OnThinkPhraseContinue += () => continued++;
    }

    static GameManager Game => GameManager.Instance;

    static LogicManager Logic => Game.Logic;

    static UIManager UI => Game.GameUI;

    public void Dispose() => guest.Dispose();

    [Fact]
    public void A_paper_shows_that_it_waits_and_whether_a_page_follows()
    {
        Assert.Equal((0, 0), Signs());
        // hideOnSkip picks the sign: false promises a further page and lights PageSign, true means
        // the tap puts the paper away and lights TapSign.
        Logic.ShowPaper("one", hideOnSkip: false);
        Assert.Equal((0, 1), Signs());
        guest.Read();
        Logic.ShowPaper("two", hideOnSkip: true);
        Assert.Equal((1, 0), Signs());

        (float Tap, float Page) Signs()
        {
            // The alphas are compared exactly with 0 and 1, so the signs need time to settle
            // first.
            guest.Rest(1.5f);
            return (World.Current.Find("TapSign")!.Get<Image>()!.Alpha, World.Current.Find("PageSign")!.Get<Image>()!.Alpha);
        }
    }

    /// <summary>It lies in a corner of the dark, where nothing else is bright.</summary>
    [Fact]
    public void A_pointer_that_rests_makes_way_for_words_until_it_is_moved()
    {
        Logic.ShowTitle("The night after", hideOnSkip: true);
        // The rows build on each other. The second moves to the same x of 20, which is no
        // movement, so the rest goes on and the pointer vanishes; the step to 40 brings it back
        // within .1 seconds.
        foreach (var (x, seconds, isSeen) in new[] { (20, .5f, true), (20, 2, false), (40, .1f, true) })
        {
            World.Current.Devices.Mouse.MoveTo(x, 130);
            guest.Rest(seconds);
            Assert.Equal(isSeen, Sight.Brightest(new(0, 120, 100, 200)) > 150);
        }
    }

    /// <summary>It waits for his tap in the paper's place, and puts the paper away itself. A talk would wait for the reading to end.</summary>
    [Fact]
    public void A_paper_that_a_graph_sees_to_is_read_with_its_tap()
    {
        // With hideOnSkip false the paper would stay after a tap, so the callback below has to
        // take it away and end the reading with it.
        Logic.ShowPaper("one", hideOnSkip: false);
        guest.Rest(1);
        Logic.StartCustomWaitForClick(UI.FadeOutPaper);
        guest.AwaitControl();
        Assert.False(Logic.IsReading);
    }

    [Fact]
    public void A_long_thought_comes_in_parts_and_ends_once()
    {
        Logic.ThinkPhrase(Long);
        guest.Read();
        guest.Rest(1.5f);
        // One part has been read and the next is up: the state still waits for a tap, and no
        // continue event has come, since it belongs to the whole thought.
        Assert.Equal((ThinkSkip, 0), (Logic.CurrentState, continued));
        guest.AwaitControl();
        Assert.Equal(1, continued);
    }

    /// <summary>It may hold a clue, so the first line must come back.</summary>
    [Fact]
    public void A_second_look_says_something_else_and_a_third_begins_anew()
    {
        // Two texts take turns under one key, so the third look equals the first.
        Assert.Equal(["He paid", "The painter", "He paid"], Enumerable.Range(0, 3).Select(_ => ThoughtOf("FOUNDER_DESC")));
    }

    [Fact]
    public void Who_carries_the_key_does_not_wonder_where_it_is()
    {
        Assert.Equal("Locked. The", ThoughtOf("TRUNK_DESC"));
        Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog("INV_KEY"));
        Assert.Equal("Locked, and", ThoughtOf("TRUNK_DESC"));
    }

    /// <returns>Its first two words.</returns>
    string ThoughtOf(string phrase)
    {
        Logic.ThinkPhrase(phrase);
        // Taken before control is awaited, because the thought is over by then. The text is there
        // as soon as ThinkPhrase returns.
        var words = World.Current.Find<FrameInventory>()!.Think.Text;
        guest.AwaitControl();
        // Splitting at spaces leaves punctuation on the word, hence "Locked." and "Locked,". A
        // text of a single word would throw here.
        return string.Join(' ', words.Split(' ')[..2]);
    }

    /// <summary>The rest of it belongs to a story that is over.</summary>
    [Fact]
    public void A_thought_ends_with_its_episode()
    {
        Logic.ThinkPhrase(Long);
        guest.Read();
        // Kept for the comparison, since the property gives the new manager after the switch.
        var old = Logic;
        Game.SwitchEpisode("EP1");
        guest.Rest(3);
        Assert.NotSame(old, Logic);
        // The handler still hangs on the old manager, so 0 also shows that the old thought did not
        // end late during the three seconds.
        Assert.Equal((Interactive, 0), (Logic.CurrentState, continued));
    }

    /// <summary>He has set off an area on his way out.</summary>
    [Fact]
    public void A_cutscene_that_begins_while_it_grows_dark_ends_with_its_room()
    {
        Game.LoadRoom("house_pantry", doFadeOut: true);
        // Long enough for the darkening to be under way, short enough for the old room to be there
        // still.
        guest.Rest(.5f);
        Logic.StartCutscene();
        Logic.ThinkPhrase(Long);
        guest.Rest(4);
        Assert.Equal((Interactive, false, false), (Logic.CurrentState, Logic.CustceneEnabled, UI.ThinkVisible));
    }

    /// <summary>Somebody else takes control, or gives it back, while he still reads.</summary>
    [Theory]
    [InlineData(true, NoInteractive)]
    [InlineData(false, Interactive)]
    public void Nothing_takes_a_text_from_under_his_eyes(bool begins, LogicManager.LogicStates then)
    {
        // The two cases mirror each other: the cutscene either begins under the text, or is
        // running before it and ends under it.
        if (!begins)
            Logic.StartCutscene();
        Logic.ThinkPhrase("CLOCK_DESC");
        guest.Rest(1);
        if (begins)
            Logic.StartCutscene();
        else
            Logic.EndCutscene();
        // The change of control must wait. It shows after the reading, as NoInteractive if a
        // cutscene began and Interactive if one ended.
        Assert.Equal(ThinkSkip, Logic.CurrentState);
        guest.Read();
        guest.Rest(1);
        Assert.Equal((then, 1), (Logic.CurrentState, continued));
    }

    /// <summary>The cutscene ends while the text still comes, is read, or goes already.</summary>
    [Theory]
    [MemberData(nameof(Moments))]
    public void Control_that_is_given_back_during_a_text_is_there_after_it(string kind, string moment)
    {
        Logic.StartCutscene();
        Show(kind);
        // "comes" acts after .1 seconds, "stays" after a full one, and "goes" right after the tap,
        // with no time in between. Every case reads once, either here or after the cutscene has
        // ended.
        guest.Rest(moment == "comes" ? .1f : 1);
        if (moment == "goes")
            guest.Read();
        Logic.EndCutscene();
        guest.Rest(1);
        if (moment != "goes")
            guest.Read();
        guest.Rest(1);
        Assert.Equal((Interactive, InputManager.CursorModes.Normal), (Logic.CurrentState, Game.Input.CurrentCursorMode));
    }

    [Theory]
    [InlineData(true, InputManager.CursorModes.None)]
    [InlineData(false, InputManager.CursorModes.Normal)]
    public void No_cursor_lies_over_the_scene_that_goes_on_after_a_title(bool isScene, InputManager.CursorModes expected)
    {
        if (isScene)
            Logic.StartCutscene();
        Show("title");
        guest.Rest(1);
        guest.Read();
        guest.Rest(1);
        Assert.Equal(expected, Game.Input.CurrentCursorMode);
    }

    /// <summary>
    /// Four kinds times three moments give twelve cases. MemberData needs this to be public and
    /// static.
    /// </summary>
    public static IEnumerable<object[]> Moments =>
        from kind in (string[])["thought", "paper", "title", "monologue"]
        from moment in (string[])["comes", "stays", "goes"]
        select new object[] { kind, moment };

    [Theory]
    [InlineData("paper", "paper")]
    [InlineData("paper", "tale")]
    [InlineData("tale", "paper")]
    public void A_paper_that_follows_another_waits_for_its_own_tap(string first, string second)
    {
        // Papers and tales both end through this event. The first end, at 1, shows the second text
        // from within the handler; the second end, at 2, shows nothing more, or the chain would
        // not stop.
        Logic.OnPaperContinue += () =>
        {
            if (++continued == 1)
                Show(second);
        };
        Show(first);
        guest.Rest(1);
        guest.Read();
        // Nobody taps during these two seconds, so the second text must still be waiting: the tap
        // that ended the first may not count for it.
        guest.Rest(2);
        Assert.Equal((PaperSkip, second == "paper", second == "tale"), (Logic.CurrentState, UI.PaperVisible, UI.PaperTaleVisible));
        guest.Read();
        guest.Rest(1);
        Assert.Equal((Interactive, 2, false), (Logic.CurrentState, continued, UI.PaperVisible || UI.PaperTaleVisible));
    }

    [Theory]
    [InlineData("thought")]
    [InlineData("paper")]
    [InlineData("monologue")]
    public void What_is_unread_does_not_come_along_into_the_next_room(string kind)
    {
        Show(kind);
        // The text has barely begun to appear when the room changes, and nobody has read it.
        guest.Rest(.1f);
        Game.LoadRoom("house_pantry", false);
        guest.Rest(3);
        Assert.Equal((Interactive, false), (Logic.CurrentState, UI.ThinkVisible || UI.PaperVisible || UI.MonologueVisible));
    }

    [Fact]
    public void A_thought_that_a_graph_has_hidden_still_ends_with_its_tap()
    {
        Show("thought");
        guest.Rest(1);
        // Switching the bar to the inventory takes the thought out of sight while the logic still
        // waits for its tap.
        UI.InventorySetState(UIManager.InventoryStates.Inventory);
        guest.Read();
        guest.Rest(.1f);
        Assert.Equal((Interactive, 1), (Logic.CurrentState, continued));
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(1)]
    public void Two_thoughts_at_once_leave_nobody_waiting(float between)
    {
        Logic.ThinkPhrase(Long);
        guest.Rest(between);
        Logic.ThinkPhrase("TRUNK_DESC");
        // Long alone needs more than one reading. That a single one is enough, with one continue
        // event, shows that the second thought has replaced the first.
        guest.Read();
        guest.Rest(1);
        Assert.Equal((Interactive, 1), (Logic.CurrentState, continued));
    }

    [Fact]
    public void Events_wait_until_he_can_act_and_come_one_by_one()
    {
        var heard = new List<int>();
        var listener = World.Current.Find("Room")!.GetOrAdd<StdCustomEvent>();
        // Notes the frame of each event, not its name, so that the spacing can be checked.
        listener.OnCustomEvent += (_, _) => heard.Add(World.Current.FrameCount);
        Logic.ThinkPhrase("CLOCK_DESC");
        foreach (var name in new[] { "ONE", "TWO", "THREE" })
            Logic.QueueBroadcastEvent(name);
        guest.Rest(1);
        Assert.Empty(heard);
        guest.AwaitControl();
        // If the first comes in frame 100, the others must come in 101 and 102; two in one frame
        // would fail.
        Assert.Equal([heard[0], heard[0] + 1, heard[0] + 2], heard);
    }

    static void Show(string kind)
    {
        // Any name not listed falls through to a thought, even a misspelt one. ThinkPhrase takes
        // no flag here, so the bool is dropped for it.
        Action<string, bool> show = kind switch
        {
            "paper" => Logic.ShowPaper,
            "tale" => Logic.ShowPaperTale,
            "title" => Logic.ShowTitle,
            "monologue" => Logic.ShowMonologue,
            _ => (text, _) => Logic.ThinkPhrase(text),
        };
        show("CLOCK_DESC", true);
    }
}
