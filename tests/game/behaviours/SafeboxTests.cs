/*
 * Turns the dial of a safe by mouse clicks and checks the flags that it leaves behind. The
 * constructor starts a game in a furnished hall, waits for control, and only then loads the two
 * buttons and the safe wired to them.
 */
namespace Lantern.Tests;

/// <summary>The code is 3, 6, 2; the dial shows 2 at first. "+" turns on by one number, "-" back.</summary>
public sealed class SafeboxTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);
    /// <summary>
    /// Turning and waiting take .1 second each, which the .3 second at the end of Turn outlasts.
    /// </summary>
    readonly PuzzleSafebox safe = new()
    {
        SolutionNumbers = [3, 6, 2],
        SolvedFlagR = "BACKWARDS",
        RotationDuration = .1f,
        WAIT_TIME = .1f,
    };
    readonly SceneObject[] buttons = [new("back"), new("on")];

    public SafeboxTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        foreach (var button in buttons)
        {
            button.Add(new CustomInteractive());
            button.Add(new PuzzleSafeboxButton());
        }
        (safe.ClocwiseButton, safe.AnticlockWiseButton) = (buttons[0].Get<PuzzleSafeboxButton>(), buttons[1].Get<PuzzleSafeboxButton>());
        World.Current.Load(buttons);
        NodeFixtures.Place("safe", safe);
    }

    static FlagsManager Flags => GameManager.Instance.Flags;

    public void Dispose() => guest.Dispose();

    /// <summary>
    /// The dial wraps after eight numbers. "+ ----- ++++" goes from 2 to 3, back past the wrap to
    /// 6, and on to 2. The second case makes a full round to 2, then 6, then 3: the code reversed.
    /// The last turns back at 1 instead of 2, which counts as a retry.
    /// </summary>
    [Theory]
    [InlineData("+ ----- ++++", true, false, 0)]
    [InlineData("++++++++ ---- +++++", true, true, 0)]
    [InlineData("- + ---- +++++", false, false, 0)]
    [InlineData("++ ------", false, false, 0)]
    [InlineData("+ ----- +++ -", false, false, 1)]
    public void A_safe_opens_to_its_code(string turns, bool opens, bool backwards, int retries)
    {
        foreach (var turn in turns.Where(turn => turn != ' '))
            Turn(buttons[turn == '+' ? 1 : 0]);
        Assert.Equal((opens, backwards), (Flags.GetFlagBool("PUZZLE_SAFEBOX_SOLVED"), Flags.GetFlagBool("BACKWARDS")));
        Assert.Equal(retries, Flags.GetFlagNumber("CYPHER_RETRIES"));
    }

    /// <summary>
    /// The button is held for two frames' time only, so that one click turns by one number.
    /// </summary>
    static void Turn(SceneObject button)
    {
        button.Get<CustomInteractive>()!.Enter();
        World.Current.Devices.Mouse.Press(MouseButton.Left);
        World.Current.Run(2 / 60f);
        World.Current.Devices.Mouse.Release(MouseButton.Left);
        button.Get<CustomInteractive>()!.Exit();
        World.Current.Run(.3f);
    }
}
