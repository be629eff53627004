namespace Lantern.Graphs;

/// <summary>The item that lies on an altar.</summary>
[Palette("_QEV/Scene/ep7", "SCN0 Get Clap On Altar")]
public sealed class Act_GetAltarClapName : AltarNode
{
    public void In(SceneObject? obj, string objectName, out string invClapName) =>
        invClapName = Find(obj, objectName) is { SymbolIndex: >= 0 and <= 3 and var symbol } ? $"INV_CLAPBOARD{symbol + 1}" : "";
}
