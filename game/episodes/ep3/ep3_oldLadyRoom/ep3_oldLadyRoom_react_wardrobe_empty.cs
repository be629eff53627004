namespace Lantern.Graphs;

public sealed class ep3_oldLadyRoom_react_wardrobe_empty() : ThinkOnReact("SCN_WARDROBE_EMPTY");
