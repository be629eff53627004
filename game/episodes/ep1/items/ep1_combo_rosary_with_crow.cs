namespace Lantern.Graphs;

public sealed class ep1_combo_rosary_with_crow() : ThinkOnCombine("ROSARY_WITH_CROW", "INV_CROW");
