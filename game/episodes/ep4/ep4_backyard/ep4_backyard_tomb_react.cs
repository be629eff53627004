/*
 * Has no steps of its own: ThinkOnReact is given the thought TOMB_BAREHANDS.
 */
namespace Lantern.Graphs;

public sealed class ep4_backyard_tomb_react() : ThinkOnReact("TOMB_BAREHANDS");
