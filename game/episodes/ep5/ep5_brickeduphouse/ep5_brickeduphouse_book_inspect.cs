namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_book_inspect : Graph
{
    public ep5_brickeduphouse_book_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("INT_BOOK_DESC");
        await ShowPaperUI("INT_BOOK_TEXT", PaperSound.None);
        CutsceneEnd();
        InspectDone();
    }
}
