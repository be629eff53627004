/*
 * Loops the normal waltz between the solved piano and the scare.
 */
namespace Lantern.Graphs;

public sealed class ep8_play_piano_waltz : WaltzPlayerGraph
{
    public void External_1() => Play("WALTZ_NORMAL");
}
