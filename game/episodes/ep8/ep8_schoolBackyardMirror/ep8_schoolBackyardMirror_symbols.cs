namespace Lantern.Graphs;

public sealed class ep8_schoolBackyardMirror_symbols : EngravingCloseUpGraph
{
    protected override Chain BeforeGoingClose() => Think("COFFIN_TREE_INSPECT");
}
