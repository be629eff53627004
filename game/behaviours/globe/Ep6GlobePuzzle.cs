using static Lantern.Platform.Scripting.StdSendCustomEvent;

namespace Lantern;

/// <summary>Waits for its buttons to be pressed in one order; it is solved when the last is let go.</summary>
public sealed class Ep6GlobePuzzle : Behaviour
{
    readonly List<Ep6GlobeButton> buttons = [];
    readonly List<int> pressed = [];
    int expectedIndex;
    bool puzzleAlreadySolved;

    public int[] Solution { get; set; } = [];
    public string PuzzleSolvedEvent { get; set; } = "PUZZLE_SOLVED";

    /// <summary>Shakes its head at a whole course that has come to nothing.</summary>
    public SceneObject? Globe { get; set; }

    /// <summary>The latest presses, as many as the order has. Those that came to nothing are forgotten.</summary>
    public IEnumerable<int> Course => pressed.TakeLast(Solution.Length);

    public void RegisterButton(Ep6GlobeButton button) => buttons.Add(button);

    /// <summary>One more press after the last of the order spoils it.</summary>
    public void ClickedButton(int index)
    {
        var isRight = expectedIndex < Solution.Length && Solution[expectedIndex] == index;
        expectedIndex = isRight ? expectedIndex + 1 : 0;
        puzzleAlreadySolved = isRight && expectedIndex == Solution.Length;
        pressed.Add(index);
        if (pressed.Count < Solution.Length || isRight)
            return;
        pressed.Clear();
        Globe?.Get<Animator>()?.Play("ShakesHead", 0, 0);
    }

    protected override void Update()
    {
        if (!puzzleAlreadySolved || PuzzlePress.IsHeld)
            return;
        puzzleAlreadySolved = false;
        foreach (var button in buttons)
            button.Disable();
        new StdSendCustomEvent().In(PuzzleSolvedEvent, SendGroup.All, Object);
    }
}
