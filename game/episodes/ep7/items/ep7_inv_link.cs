/*
 * Mends the chain from the link's side, by the Mend it shares with ep7_inv_chainBroken.
 */
namespace Lantern.Graphs;

public sealed class ep7_inv_link : MendChainGraph
{
    public ep7_inv_link() => OnCombine("INV_CHAINBROKEN", Mend);
}
