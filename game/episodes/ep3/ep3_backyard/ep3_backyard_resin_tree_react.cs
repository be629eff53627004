/*
 * Answers a touch of the resin tree with the thought SCN_LOGS_CANT.
 */
namespace Lantern.Graphs;

public sealed class ep3_backyard_resin_tree_react() : ThinkOnReact("SCN_LOGS_CANT");
