namespace Lantern.Graphs;

/// <summary>Writes the roll, and its two last words of which one is kept.</summary>
public sealed class RollTexts : Graph
{
    public RollTexts() => OnRoom(Write);

    async Chain Write()
    {
        _ = ShowTextLabel("roll", "ROLL_COMPANY");
        _ = ShowTextLabel("VellmoorContent", "ROLL_LAST_WORD");
        _ = ShowTextLabel("QuillhartContent", "ROLL_LAST_WORD_CONSOLE");
    }
}
