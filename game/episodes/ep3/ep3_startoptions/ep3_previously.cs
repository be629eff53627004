namespace Lantern.Graphs;

public sealed class ep3_previously() : AlbumRecap("ep3_awakeningCoffin");
