namespace Lantern.Graphs;

public sealed class ep2_bathroom_react_cant_flush_yet() : ThinkOnReact("TAP_MISSTHEOBJECT");
