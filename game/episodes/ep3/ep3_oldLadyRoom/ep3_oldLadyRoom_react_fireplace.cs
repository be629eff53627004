namespace Lantern.Graphs;

public sealed class ep3_oldLadyRoom_react_fireplace() : ThinkOnReact("SCN_CHIMNEY_CANT");
