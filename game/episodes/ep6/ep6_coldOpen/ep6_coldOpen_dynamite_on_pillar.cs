namespace Lantern.Graphs;

public sealed class ep6_coldOpen_dynamite_on_pillar() : Ep6LoggedWorkGraph("PILLAR_TEXT")
{
    protected override void Change() => EnableObjects("GFX_DYNAMITE_ON_PILLAR", "INT_FUSE");
}
