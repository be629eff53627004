namespace Lantern.Graphs;

public sealed class ep1_combo_matches_with_crow_dead_crow() : ThinkOnCombine("MATCHES_WITH_CROW", "INV_CROW", "INV_DEAD_CROW");
