namespace Lantern.Graphs;

/// <summary>The bell push beside the face.</summary>
public sealed class ep7_secret_switch : FaceGraph;
