/*
 * Mends the chain when INV_LINK is used with it, through the inherited Mend.
 */
namespace Lantern.Graphs;

public sealed class ep7_inv_chainBroken : MendChainGraph
{
    public ep7_inv_chainBroken() => OnCombine("INV_LINK", Mend);
}
