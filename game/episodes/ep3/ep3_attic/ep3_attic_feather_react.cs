namespace Lantern.Graphs;

public sealed class ep3_attic_feather_react() : ThinkOnReact("SCN_FEATHER_CANT");
