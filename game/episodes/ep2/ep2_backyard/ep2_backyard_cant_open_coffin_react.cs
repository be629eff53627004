namespace Lantern.Graphs;

public sealed class ep2_backyard_cant_open_coffin_react() : ThinkOnReact("CANT_OPEN_COFFIN");
