namespace Lantern.Graphs;

/// <summary>Where an editor of graphs offers a node, and what it calls it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PaletteAttribute(string path, string name) : Attribute
{
    public string Path => path;
    public string Name => name;
}
