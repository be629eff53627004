/*
 * Answers INV_SCREW with the thought CHAIN_WITH_SCREW, beside the graph that does mend the chain.
 */
namespace Lantern.Graphs;

public sealed class ep7_inv_chainBroken_wrong() : ThinkOnCombine("CHAIN_WITH_SCREW", "INV_SCREW");
