/*
 * Gives three thoughts on the first reading of the books and a single one on later readings.
 */
namespace Lantern.Graphs;

public sealed class ep8_m1Office_books_inspect : OfficeReadingGraph
{
    public float DELAY;

    protected override async Chain Read()
    {
        if (!Once("BOOK_INSPECTED"))
        {
            await Think("BOOK_THINK_AFTER");
            return;
        }
        // Set before the thoughts, yet the ending waits for them, as the event goes out after Read
        // returns.
        FlagBoolSet("BOOKS_READ", true);
        await Delay(DELAY);
        await Think("BOOK_THINK1");
        await Think("BOOK_THINK2");
        await Think("BOOK_THINK3");
    }
}
