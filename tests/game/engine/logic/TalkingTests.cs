/*
 * Plays small talks written in Talks and checks that control comes back, that the end is told the
 * right number of times and that no tap counts twice. Arrive opens the hall, swaps in these talks
 * and hooks the counter of ends; a test that needs other hands makes a second Robot and calls
 * Arrive again. An event line pauses a talk until ResumeDialog, and many tests act in that gap:
 * they start another talk, change the room or show thoughts.
 */
using System.Numerics;
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>Every talk gives control back, however it is written and whatever happens meanwhile.</summary>
public sealed class TalkingTests : IDisposable
{
    /// <summary>
    /// A star marks an answer, and "if" makes it depend on a condition. The number after a name
    /// equals the count of numbered lines, event lines left out: house_inner has two lines and one
    /// event between them. The tests lean on these shapes, so changing a talk can change what a
    /// test proves.
    /// </summary>
    const string Talks = """
        == house_dead_end (3)
        Porter 1: Ask.
        * (if KNOWN) Guest 2: Who was it?
        * (if KNOWN) 3: Leave.

        == house_short (1)
        Porter 1: No.

        == house_farewell (2)
        * 1: Leave.
        * 2: Go.

        == house_question (3)
        Porter 1: Well?
        * 2: Leave.
        * 3: Go.

        == house_errand (3)
        Porter 1: Well?
        * 2: Leave.
        * Guest 3: I shall fetch it.
          event INNER

        == house_inner (2)
        Porter 1: Wait.
        event INNER
        Porter 2: Where were we?

        == house_aside (2)
        event ASIDE
        * 1: Leave.
        * 2: Go.
        """;

    readonly Robot guest = new(Device.Mouse);
    int ends;

    public TalkingTests() => Arrive(guest);

    void Arrive(Robot player)
    {
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.AwaitControl();
        // The provider belongs to the room, so the room must be open first. The talks are swapped
        // before Initialize, and the counter is hooked up after it.
        World.Current.Find<DialogueProvider>()!.Database = TextDatabase.Read([("house/t.talk", Talks)]).ConversationsOf("house");
        Dialogs.Initialize();
        Dialogs.OnDialogEnds += () => ends++;
        // Comes last, so that errors logged while the room was set up are not taken for those of a
        // talk.
        TestWorld.Errors.Clear();
    }

    static GameManager Game => GameManager.Instance;

    static DialogManager Dialogs => Game.Dialogs;

    public void Dispose() => guest.Dispose();

    [Fact]
    public void A_talk_with_nothing_left_to_say_is_over()
    {
        // KNOWN is not set, so both answers drop out after the porter's line and nothing can be
        // chosen.
        Dialogs.StartDialog("house_dead_end");
        guest.Rest(1);
        Game.Logic.ProcessTap(default, default, null);
        // Checked without any rest: the tap itself must end the talk.
        Assert.Equal((Interactive, 1), (Game.Logic.CurrentState, ends));
        Assert.Contains(TestWorld.Errors, error => error.Contains("house_dead_end offers nothing"));
    }

    [Fact]
    public void A_talk_within_a_talk_gives_control_back_for_both()
    {
        Dialogs.StartDialog("house_inner");
        guest.Rest(.5f);
        guest.Read();
        guest.Rest(.5f);
        Assert.True(Dialogs.Pause);
        Dialogs.StartDialog("house_short");
        guest.AwaitControl();
        // The inner talk has told its end, and the paused one adds none. Resuming it afterwards
        // must not take control away again.
        Assert.Equal(1, ends);
        Dialogs.ResumeDialog();
        Assert.Equal(Interactive, Game.Logic.CurrentState);
    }

    /// <summary>The graph that answers an event has ended the cutscene, and never lets the talk go on.</summary>
    [Fact]
    public void A_talk_that_was_broken_off_does_not_spoil_the_next()
    {
        Game.Logic.StartCutscene();
        Dialogs.StartDialog("house_inner");
        guest.Rest(.5f);
        // The reading leads to the event, and the talk stays paused there for the rest of the
        // test.
        guest.Read();
        Game.Logic.EndCutscene();
        Game.GameUI.InventorySetState(UIManager.InventoryStates.Inventory);
        Dialogs.StartDialog("house_short");
        // The bar was opened while the old talk hung in its pause; a new talk must hide it at
        // once.
        Assert.Equal(UIManager.InventoryStates.Hidden, Game.GameUI.State);
        guest.AwaitControl();
    }

    /// <summary>The first answer lies over the floor, not over the bar.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void The_answer_that_ends_a_talk_sends_him_nowhere(Device hands)
    {
        using var other = new Robot(hands);
        Arrive(other);
        Dialogs.StartDialog("house_farewell");
        other.Say(1);
        // Noted right after the answer. If the same press also counted as an order to walk, he
        // would stand elsewhere a second later.
        var place = Game.Logic.PlayerCharacter!.Object.Position;
        other.Rest(1);
        Assert.Equal((Interactive, place), (Game.Logic.CurrentState, Game.Logic.PlayerCharacter.Object.Position));
    }

    /// <summary>The button that leads back says the last answer, where that is a way out and nothing more.</summary>
    [Theory]
    [InlineData("house_question", true)]
    [InlineData("house_errand", false)]
    public void A_talk_can_be_left_by_the_way_back(string talk, bool isLeft)
    {
        using var other = new Robot(Device.Pad);
        Arrive(other);
        Dialogs.StartDialog(talk);
        other.Rest(1);
        other.Read();
        other.Rest(1.5f);
        // In house_question the last answer has no speaker and no event, so the button takes it
        // and the talk ends. In house_errand the last one is spoken by the guest and sets off
        // INNER, so the choices stay, although an earlier answer would lead out.
        World.Current.Devices.Pad.Press("Back");
        other.Rest(1);
        Assert.Equal(isLeft ? Interactive : DialogChoices, Game.Logic.CurrentState);
    }

    [Fact]
    public void Who_reads_on_once_too_often_does_not_begin_again()
    {
        var porter = Eyes.PlaceOf(Eyes.Find("ACT_PORTER"))!.Value;
        // The pointer lies on the porter himself, where a tap too many would address him anew.
        World.Current.Devices.Mouse.MoveTo(porter.X, porter.Y);
        Dialogs.StartDialog("house_short");
        guest.Read();
        guest.Rest(.2f);
        var place = Game.Logic.PlayerCharacter!.Object.Position;
        // These taps fall just after the end of the talk and must neither start another nor make
        // him walk.
        guest.Hammer(.2f);
        guest.Rest(1);
        Assert.Equal((Interactive, place), (Game.Logic.CurrentState, Game.Logic.PlayerCharacter.Object.Position));
    }

    [Fact]
    public void A_thumb_that_reads_on_chooses_no_answer_in_its_place()
    {
        using var other = new Robot(Device.Touch);
        Arrive(other);
        var thumb = new FingerHand(World.Current.Frame);
        // Scaled from a height of 1080, where it is 170. An answer appears at this spot, so the
        // thumb that reads on lies over it.
        Vector2 last = new(Screen.Width / 2, (240 - 70) * Screen.Height / 1080f);
        Dialogs.StartDialog("house_question");
        other.Rest(1);
        thumb.Tap(last);
        other.Rest(1);
        thumb.Tap(last);
        // This tap came too early to choose. The same tap a second later does choose, and ends the
        // talk.
        Assert.Equal(DialogChoices, Game.Logic.CurrentState);
        other.Rest(1);
        thumb.Tap(last);
        other.AwaitControl();
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_talk_stays_behind_in_its_room()
    {
        Dialogs.StartDialog("house_inner");
        guest.Rest(.5f);
        guest.Read();
        Game.LoadRoom("house_pantry", false);
        guest.Enter("house_pantry");
        // The paused talk belonged to the hall. Resuming it from the pantry must do nothing, so no
        // end is counted.
        Dialogs.ResumeDialog();
        guest.Rest(1);
        Assert.Equal((Interactive, 0), (Game.Logic.CurrentState, ends));
        // A frame that still took input could catch taps meant for the new room.
        Assert.False(World.Current.Find<FrameDialog>()!.Get<CanvasGroup>()!.Interactable);
    }

    [Fact]
    public void Who_waited_for_a_talk_that_stayed_behind_does_not_hear_the_end_of_the_next()
    {
        var waiter = new Act_PlayDialog();
        var finished = false;
        waiter.Finished += (_, _) => finished = true;
        // The talk opens with an event, so it is paused at once and the waiter is left waiting
        // when the room changes.
        waiter.In("house_aside");
        Game.LoadRoom("house_pantry", false);
        guest.Enter("house_pantry");
        Dialogs.StartDialog("house_short");
        guest.AwaitControl();
        // The end of house_short is counted, but the old waiter must not take it for the end of
        // its own talk.
        Assert.Equal((1, false), (ends, finished));
    }

    [Fact]
    public void Choices_bring_back_a_frame_that_a_graph_has_hidden()
    {
        Dialogs.StartDialog("house_aside");
        new Act_ShowDialogueFrame().In(false);
        // The choices come next, and Say needs the frame to be back before it can pick one.
        Dialogs.ResumeDialog();
        guest.Say(1);
        guest.Rest(1);
        Assert.Equal((Interactive, 1), (Game.Logic.CurrentState, ends));
    }

    /// <summary>The second thought follows from the first, as the lines of an item's graph do.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_talk_that_is_resumed_over_thoughts_lets_him_finish_them(bool controlComesBack)
    {
        var read = 0;
        Dialogs.StartDialog("house_aside");
        Game.Logic.StartCutscene();
        // The first end shows the second thought from within the event. The second ends the
        // cutscene in one case and leaves it running in the other.
        Game.Logic.OnThinkPhraseContinue += () =>
        {
            if (++read == 1)
                Game.Logic.ThinkPhrase("CLOCK_DESC");
            else if (controlComesBack)
                Game.Logic.EndCutscene();
        };
        Game.Logic.ThinkPhrase("CLOCK_DESC");
        // Resumed while the first thought is up: the choices have to wait for both, hence the two
        // dismissals.
        Dialogs.ResumeDialog();
        TestWorld.DismissText();
        TestWorld.DismissText();
        guest.Rest(3);
        // Both cases end alike: the choices take over even where nobody ended the cutscene.
        Assert.Equal((2, DialogChoices, UIManager.InventoryStates.Hidden), (read, Game.Logic.CurrentState, Game.GameUI.State));
        Game.Logic.DialogChoicePick(0);
        Assert.Equal(Interactive, Game.Logic.CurrentState);
    }
}
