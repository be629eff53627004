namespace Lantern.Graphs;

/// <summary>A letter that may have a second page, which is unfolded by itself.</summary>
public sealed class ep1_guestroom_letters() : PaperOnFloor("NOTE_1_3")
{
    [Names(Named.Paper)]
    public string PAPER_SENTENCE2 = "";
    public bool SECOND_PAGE;

    protected override async Chain Read()
    {
        await ReadPaper(PAPER_SENTENCE);
        if (SECOND_PAGE)
            await ReadPaper(PAPER_SENTENCE2);
    }
}
