namespace Lantern.Graphs;

/// <summary>-1 when nothing lies there.</summary>
[Palette("_QEV/Scene/ep7", "SCN0 Get Symbol Index")]
public sealed class Act_GetAltarSymbolIndex : AltarNode
{
    public void In(SceneObject? obj, string objectName, out int symbolIndex) => symbolIndex = Find(obj, objectName)?.SymbolIndex ?? -1;
}
