/*
 * Sets its flag on the first look only, but gives the same thought at each.
 */
namespace Lantern.Graphs;

public sealed class ep8_m1Office_wall_cuttings_inspect : OfficeReadingGraph
{
    protected override async Chain Read()
    {
        if (Once("CUTTINGS_INSPECTED"))
            FlagBoolSet("WALL_CUTTING_READ", true);
        await Think("WALL_CUTTINGS_THINK1");
    }
}
