namespace Lantern.Graphs;

public sealed class ep4_previously() : AlbumRecap("ep4_finalRoom");
