using System.IO.Enumeration;

namespace Lantern;

/// <summary>A name that a graph uses. A * in it stands for what is worked out while playing.</summary>
/// <param name="Place">File and line, or the variable that a plan has set.</param>
sealed record NameReference(Named Kind, string Name, string Place)
{
    /// <summary>The graph holds the object itself, so it need not be found by the name.</summary>
    public bool IsHeld { get; init; }

    /// <summary>The object, when a plan has handed it over.</summary>
    public SceneObject? Thing { get; init; }

    /// <summary>Whose state, movement or behaviour it is.</summary>
    public NameReference? Owner { get; init; }

    public bool IsPattern => Name.Contains('*');

    public bool Means(string name) => IsPattern ? FileSystemName.MatchesSimpleExpression(Name, name, ignoreCase: false) : name == Name;
}
