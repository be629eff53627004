/*
 * Loops the inverted waltz under the same two flags.
 */
namespace Lantern.Graphs;

public sealed class ep8_play_piano_waltz_inverted : WaltzPlayerGraph
{
    public void External_1() => Play("WALTZ_INVERTED");
}
