/*
 * Gives the attic's telegraph the behaviour of LeverGraph, with nothing added.
 */
namespace Lantern.Graphs;

public sealed class ep6_attic_switch : LeverGraph;
