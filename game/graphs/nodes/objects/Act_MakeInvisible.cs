namespace Lantern.Graphs;

public sealed class Act_MakeInvisible() : VisibilityNode(visible: false);
