/*
 * Shows BOOK_DAPHNE inside a cutscene, waits for the paper before it sets NOTE_3_2, and calls
 * InspectDone last.
 */
namespace Lantern.Graphs;

/// <summary>He reads the shop's order book.</summary>
public sealed class ep3_bookstoreReception_inspect_open_book : Graph
{
    public ep3_bookstoreReception_inspect_open_book() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI("BOOK_DAPHNE");
        StatBoolSet("NOTE_3_2", true);
        CutsceneEnd();
        InspectDone();
    }
}
