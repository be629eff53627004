/*
 * Collects the names that a placed graph uses, from two sources. The first is the UsesAttribute
 * notes of its assembly, which Written walks class by class and Read and Resolve turn into
 * references; the second is the values in the graph's public fields marked with NamesAttribute.
 * Nested graphs are followed through Written again, with one shared set of seen classes that ends
 * cycles. The sequences are lazy, so the set fills only as the result is enumerated.
 */
using System.Reflection;

namespace Lantern;

/// <summary>The names that a placed graph uses: those in its script, its bases and its nested graphs, and those that its plan has put into variables.</summary>
static class NameReferences
{
    /// <summary>
    /// DeclaredOnly limits a search to one class; InVariable walks the bases itself, since
    /// reflection does not return a base's private fields from a derived type.
    /// </summary>
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// The notes of each assembly, read once and then kept, by the graph class they belong to.
    /// </summary>
    static readonly Dictionary<Assembly, ILookup<Type, string>> notes = [];

    public static IEnumerable<NameReference> Of(GraphComponent component)
    {
        // The empty name is only a placeholder: Held puts in the real one, or yields nothing.
        var given =
            from variable in component.Graph.GetType().GetFields()
            from names in variable.GetCustomAttributes<NamesAttribute>()
            from use in Held(new(names.Kind, "", variable.Name), variable.GetValue(component.Graph))
            select use;
        var written = Written(component.Graph.GetType(), component, []);
        // Place and IsHeld are not part of the key. DistinctBy keeps the first of equals, so a
        // written use wins over a given one.
        return written.Concat(given).DistinctBy(use => (use.Kind, use.Name, use.Thing, use.Owner?.Name, use.Owner?.Thing));
    }

    /// <summary>Its own class, its bases, and the graphs nested in them.</summary>
    public static IReadOnlySet<Type> ClassesIn(GraphComponent component)
    {
        HashSet<Type> seen = [];
        // Count is called only to run the lazy sequence to its end, which fills the set.
        _ = Written(component.Graph.GetType(), component, seen).Count();
        return seen;
    }

    /// <summary>
    /// Add is false for a class already seen, so a graph that nests itself, or a base shared by two
    /// graphs, is read once.
    /// </summary>
    static IEnumerable<NameReference> Written(Type graph, GraphComponent component, HashSet<Type> seen) =>
        ClassesOf(graph).Where(seen.Add).SelectMany(type => LinesOf(type).SelectMany(line => Read(line, type, component, seen)));

    static IEnumerable<NameReference> Read(string line, Type graph, GraphComponent component, HashSet<Type> seen)
    {
        // A line has four parts with tabs between them: kind, name, owner, place. An empty owner
        // means that there is none.
        var parts = line.Split('\t');
        var (noted, owner) = (new NameReference(Enum.Parse<Named>(parts[0]), parts[1], parts[3]), parts[2]);
        // A nested graph adds the names it uses, not its own. Its class is sought in the assembly
        // of the noting graph, then in that of Graph; one found in neither adds nothing.
        if (noted.Kind == Named.Graph)
            return (graph.Assembly.GetType(noted.Name) ?? typeof(Graph).Assembly.GetType(noted.Name)) is { } nested ? Written(nested, component, seen) : [];
        var uses = Resolve(noted, graph, component);
        // Pairs every owner with every use: two owners and three names give six references, and an
        // owner that resolves to nothing leaves none.
        return owner == "" ? uses : Resolve(noted with { Name = owner }, graph, component).SelectMany(of => uses.Select(use => use with { Owner = of }));
    }

    /// <summary>What the variables of a nested graph will hold is not known.</summary>
    static IEnumerable<NameReference> Resolve(NameReference noted, Type graph, GraphComponent component) =>
        noted.Name switch
        {
            "@Self" => Held(noted, component.Object),
            ['@', .. var name] => graph.IsInstanceOfType(component.Graph) ? InVariable(noted, name, graph, component.Graph) : [],
            ['#', .. var name] => [noted with { Name = name, IsHeld = true }],
            _ => [noted],
        };

    /// <summary>
    /// Starts at the class that wrote the note, not at the graph's actual class, so a field of the
    /// same name in a derived class is not taken by mistake.
    /// </summary>
    static IEnumerable<NameReference> InVariable(NameReference noted, string name, Type type, GraphRuntime graph)
    {
        var variable = ClassesOf(type).Select(known => known.GetField(name, OwnFields)).FirstOrDefault(found => found != null);
        var value = variable?.GetValue(graph);
        // A null variable with this attribute still yields a name, the one the attribute gives.
        if (value == null && variable?.GetCustomAttribute<FoundAtStartAttribute>() is { } sought)
            return [noted with { Name = sought.Name, IsHeld = true }];
        return Held(noted, value);
    }

    /// <summary>
    /// Goes into lists, nested ones too: "a", "" and "b" give two references, because an empty name
    /// is dropped. Null and values of other types give none.
    /// </summary>
    static IEnumerable<NameReference> Held(NameReference noted, object? value) =>
        value switch
        {
            string name => name == "" ? [] : [noted with { Name = name }],
            SceneObject thing => [noted with { Name = thing.Name, Thing = thing, IsHeld = true }],
            IEnumerable<object?> list => list.SelectMany(entry => Held(noted, entry)),
            _ => [],
        };

    static IEnumerable<string> LinesOf(Type graph)
    {
        if (!notes.TryGetValue(graph.Assembly, out var noted))
            notes[graph.Assembly] = noted = graph.Assembly.GetCustomAttributes<UsesAttribute>().ToLookup(uses => uses.Graph, uses => uses.Lines);
        // Notes are looked up under the open generic type, so a closed one is turned into its
        // definition first. A class without notes gives an empty sequence.
        return noted[graph.IsGenericType ? graph.GetGenericTypeDefinition() : graph].SelectMany(lines => lines.Split('\n'));
    }

    static IEnumerable<Type> ClassesOf(Type graph)
    {
        // Goes from the class itself up to its last base below Graph; Graph is not its own
        // subclass, so it ends the walk.
        for (var type = graph; type.IsSubclassOf(typeof(Graph)); type = type.BaseType!)
            yield return type;
    }
}
