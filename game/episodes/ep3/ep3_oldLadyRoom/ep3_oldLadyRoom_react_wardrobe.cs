namespace Lantern.Graphs;

public sealed class ep3_oldLadyRoom_react_wardrobe() : ThinkOnReact("SCN_WARDROBE_CLOSED");
