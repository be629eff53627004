namespace Lantern.Graphs;

/// <summary>-1 when nothing lies there.</summary>
public sealed class Act_GetAltarSymbolIndex : AltarNode
{
    public void In(SceneObject? obj, string objectName, out int symbolIndex) => symbolIndex = Find(obj, objectName)?.SymbolIndex ?? -1;
}
