namespace Lantern;

/// <summary>Solved when every altar holds its own clapboard.</summary>
public sealed class AltarPuzzle : Behaviour
{
    public const string EVENT_NAME = "ALTAR_PUZZLE_SOLVED";
    public const string PUZZLE_SOLVED_FLAG = "ALTAR_PUZZLE_SOLVED";

    public Altar[] Altars { get; set; } = [];

    /// <summary>In the order of the altars.</summary>
    public int[] Solution { get; set; } = [];

    public void UpdateAltarsPuzzle()
    {
        if (!Altars.Select(altar => altar.SymbolIndex).SequenceEqual(Solution.Take(Altars.Length)))
            return;
        foreach (var altar in Altars)
            altar.OnPuzzleSolved();
        GameManager.Instance.Flags.SetFlagBool(PUZZLE_SOLVED_FLAG, true);
        GameManager.Instance.Logic.QueueBroadcastEvent(EVENT_NAME);
    }
}
