/*
 * Records the letter as read and gives three thoughts the first time; later readings get one other
 * thought and leave the flag alone.
 */
namespace Lantern.Graphs;

public sealed class ep8_m1Office_written_letter_inspect : OfficeReadingGraph
{
    protected override async Chain Read()
    {
        if (!Once("LETTER_INSPECTED"))
        {
            await Think("LETTER_THINK_AFTER");
            return;
        }
        FlagBoolSet("WRITTEN_LETTER_READ", true);
        await Think("LETTER_THINK1");
        await Think("LETTER_THINK2");
        await Think("LETTER_THINK3");
    }
}
