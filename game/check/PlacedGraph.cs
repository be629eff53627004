using System.Reflection;

namespace Lantern;

/// <summary>A script where it stands: in a room, or on an item that is carried through every room of its episode.</summary>
/// <param name="Room">The room, or the episode.</param>
/// <param name="Here">What it can meet there.</param>
/// <param name="Place">The line of the plan that places it.</param>
sealed record PlacedGraph(GraphComponent Component, string Room, string Episode, IReadOnlyList<SceneObject> Here, string Place)
{
    public IReadOnlyList<NameReference> Uses { get; } = [.. NameReferences.Of(Component).Where(use => MarkOf(Component)?.Lacks.Contains(use.Name) != true)];

    /// <summary>It never runs; only its names are checked.</summary>
    public bool IsUnplaced => Component.Object == null && MarkOf(Component) != null;

    /// <summary>The objects that it switches on, in any room.</summary>
    public IEnumerable<NameReference> Shown => Switched(Named.Shown, Named.Below);

    /// <summary>The objects that it switches off, in any room; those of a group that it switches on count too.</summary>
    public IEnumerable<NameReference> Hidden => Switched(Named.Hidden, Named.Children);

    public static UnplacedAttribute? MarkOf(GraphComponent graph) => graph.Graph.GetType().GetCustomAttribute<UnplacedAttribute>();

    /// <summary>What it may mean by that, of the things here.</summary>
    public IEnumerable<SceneObject> Find(NameReference use) => use.Thing is { } thing ? [thing] : Here.Where(here => use.Means(here.Name));

    public bool Has(VerbEffect effect) => Uses.Any(use => use.Kind == Named.Effect && use.Name == effect.ToString());

    IEnumerable<NameReference> Switched(Named itself, Named group) =>
        Uses.Where(use => use.Kind == itself)
            .Concat(
                Uses.Where(use => use.Kind == group).SelectMany(use => Find(use).SelectMany(of => of.Children).Select(child => use with { Name = child.Name }))
            );
}
