namespace Lantern.Graphs;

/// <summary>Whoever gives a line of the father's book gives the next one.</summary>
public abstract class BookReadingGraph : MinisodeGraph
{
    const int FamilyLines = 3;

    [Names(Named.Title)]
    public required List<string> BOOK_LINES;

    protected BookReadingGraph() => OnCustomEvent("CHECK_READ_LINES", TurnNotaryRound);

    static int LinesRead => (int)MathF.Round(FlagNumberGet("MS4_BOOK_LINES_READ"));

    protected async Chain ReadLine()
    {
        var line = At(BOOK_LINES, LinesRead);
        FlagNumberSet("MS4_BOOK_LINES_READ", LinesRead + 1);
        await ShowTitleUI(line);
    }

    /// <summary>When the family has said its part.</summary>
    static async Chain TurnNotaryRound()
    {
        if (LinesRead != FamilyLines)
            return;
        DisableObjects("ACT_DEBTOR", "ACT_NOTARY");
        EnableObjects("ACT_DEBTOR2", "ACT_NOTARY2", "notaryLeft");
        DisableObject("notaryRight");
    }
}
