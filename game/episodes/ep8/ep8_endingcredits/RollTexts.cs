namespace Lantern.Graphs;

/// <summary>Writes the roll, and its two last words of which one is kept.</summary>
public sealed class RollTexts : Graph
{
    public const int Blocks = 5;

    public RollTexts() => OnRoom(Write);

    async Chain Write()
    {
        for (var block = 1; block <= Blocks; block++)
            _ = ShowTextLabel("roll" + block, "ROLL_" + block);
        _ = ShowTextLabel("VellmoorContent", "ROLL_LAST_WORD");
        _ = ShowTextLabel("QuillhartContent", "ROLL_LAST_WORD_CONSOLE");
    }
}
