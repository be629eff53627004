namespace Lantern.Graphs;

/// <summary>The face itself.</summary>
public sealed class ep7_face : FaceGraph;
