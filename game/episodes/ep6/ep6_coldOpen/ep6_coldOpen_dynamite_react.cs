namespace Lantern.Graphs;

public sealed class ep6_coldOpen_dynamite_react() : Ep6LoggedWorkGraph("DYNAMITE_TEXT")
{
    protected override void Change()
    {
        DisableObject("GFX_DYNAMITE");
        EnableObject("INT_PILLAR");
    }
}
