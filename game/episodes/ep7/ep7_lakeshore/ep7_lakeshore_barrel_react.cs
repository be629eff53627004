namespace Lantern.Graphs;

/// <summary>The barrel is too much for bare hands.</summary>
public sealed class ep7_lakeshore_barrel_react() : ThinkOnReact("CANT_TAKE_WITH_MY_HANDS");
