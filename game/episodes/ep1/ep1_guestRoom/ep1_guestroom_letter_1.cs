namespace Lantern.Graphs;

/// <summary>Two pages, one over the other.</summary>
public sealed class ep1_guestroom_letter_1() : PaperOnFloor("NOTE_1_6")
{
    [Names(Named.Paper)]
    public string PAPER_SENTENCE2 = "";

    protected override Chain Read() => ReadPaper(PAPER_SENTENCE, PAPER_SENTENCE2);
}
