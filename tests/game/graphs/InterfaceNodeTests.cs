/*
 * Checks how nodes change the game's state, the cursor and the inventory bar. The class builds on
 * NodeTestBase, which begins a room with a player before each test. A table pairs steps with the
 * state and cursor they must lead to, and one theory runs it row by row; the remaining tests
 * question the bar and a waiting tap.
 */
using static Lantern.InputManager;
using static Lantern.LogicManager;

namespace Lantern.Tests;

/// <summary>The cursor, the state of the game and the bar.</summary>
public sealed class InterfaceNodeTests : NodeTestBase
{
    /// <summary>
    /// Neither starts nor pops are counted strictly: one end undoes two starts, and a pop too many
    /// leaves the game interactive.
    /// </summary>
    static readonly Cases<(Action Steps, LogicStates State, CursorModes Cursor)> cases = new()
    {
        ["a cutscene"] = (() => new Act_CutsceneStart().In(), LogicStates.NoInteractive, CursorModes.None),
        ["two starts and one end"] = (Times(2, new Act_CutsceneStart().In) + new Act_CutsceneEnd().In, LogicStates.Interactive, CursorModes.Normal),
        ["no mouse"] = (() => new Act_HideMouse().In(), LogicStates.Interactive, CursorModes.None),
        ["a cross"] = (() => new Act_SetCursorState().In(CursorModes.CrossOnly, null), LogicStates.Interactive, CursorModes.CrossOnly),
        ["a pushed state"] = (Push, LogicStates.NoInteractive, CursorModes.Normal),
        ["one push and two pops"] = (Push + Times(2, new Node_ActPopGameState().In), LogicStates.Interactive, CursorModes.Normal),
        ["a wrong combination"] = (() => new Node_InvWrongCombination().In(), LogicStates.InvalidSkip, CursorModes.Invalid),
        ["an item in hand"] = (() => new Act_InvStartCombine().In("INV_LENS"), LogicStates.Combining, CursorModes.Inventory),
        ["a pause"] = (() => new Act_GamePause().In(ForcePause: true, ShowOptions: false), LogicStates.Pause, CursorModes.Custom),
    };

    public static TheoryData<string> Cases => cases.Names;

    [Theory, MemberData(nameof(Cases))]
    public void The_game_takes_taps_as_it_is_told(string what)
    {
        // The steps run only here, after the base constructor has begun the game they act on.
        var (steps, state, cursor) = cases[what];
        steps();
        Assert.Equal((state, cursor), (Game.Logic.CurrentState, Game.Input.CurrentCursorMode));
    }

    [Theory]
    [InlineData(UIManager.InventoryStates.Inventory, true, true)]
    [InlineData(UIManager.InventoryStates.Think, false, true)]
    [InlineData(UIManager.InventoryStates.Hidden, false, false)]
    public void The_bar_is_asked_what_it_shows(UIManager.InventoryStates state, bool items, bool anything)
    {
        // Thoughts use the bar without showing items, so the two questions must differ for Think.
        Game.GameUI.InventorySetState(state);
        new Cond_IsInventoryVisible().In(out var showsItems);
        new Cond_IsUIVisible().In(out var shows);
        Assert.Equal((items, anything), (showsItems, shows));
    }

    [Fact]
    public void A_tap_in_the_pause_is_not_the_one_that_is_waited_for()
    {
        NodeFixtures.Begun<Act_WaitForClickUI>(node => node.In()).Finished += Hear("tapped");
        Game.Logic.Pause();
        Guest.Rest(1);
        Guest.Hammer(.2f);
        // The wait must outlive the pause: taps made meanwhile neither answer it nor use it up.
        Assert.Empty(Heard);
        Game.Logic.Resume();
        Guest.Rest(1);
        Guest.Hammer(1);
        Assert.Equal(["tapped"], Heard);
    }

    static void Push() => new Node_ActPushGameState().In(LogicStates.NoInteractive);

    /// <summary>
    /// Joins one delegate to itself, so the same node is called each time. The count must be at
    /// least 1, since Aggregate without a seed throws on an empty sequence.
    /// </summary>
    static Action Times(int count, Action step) => Enumerable.Repeat(step, count).Aggregate((all, one) => all + one);
}
