/*
 * Holds one graph against the place where it stands and yields a sentence for each thing it would
 * lack or wait for in vain. Complaints joins two passes: OfPlacement looks at the graph's fields,
 * the objects it seeks and the events it listens for, while OfNames sends the names it uses
 * through Missing, Unfit and Endless. Things nearby come from placed, the rest of the episode from
 * known. Nothing is stored or changed; results are worked out anew whenever they are enumerated.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lantern;

/// <summary>What one graph needs of the place where it stands.</summary>
sealed class GraphCheck(PlacedGraph placed, KnownNames known)
{
    readonly GraphComponent component = placed.Component;
    readonly GraphRuntime graph = placed.Component.Graph;
    readonly string episode = placed.Episode;

    IEnumerable<CharacterTemplate> Heroes => known.CastOf(episode).Where(person => !person.IsExtra);

    string Name => graph.GetType().Name;

    /// <summary>
    /// OfPlacement yields bare predicates, so place and graph name are put before them here;
    /// OfNames builds whole sentences itself, since it also adds where in the graph the name is
    /// used.
    /// </summary>
    public IEnumerable<string> Complaints() => placed.IsUnplaced ? OfNames() : OfPlacement().Select(what => $"{placed.Place}: {Name} {what}").Concat(OfNames());

    IEnumerable<string> OfPlacement()
    {
        // GetFields without flags returns public fields only, so private ones are not examined.
        foreach (var variable in graph.GetType().GetFields().Where(IsLeftEmpty))
            yield return $"got nothing for {variable.Name}";
        foreach (var (variable, thing) in GraphRuntime.SoughtBy(graph.GetType()))
        {
            // A field that is already filled is passed over. An empty one needs a thing here of
            // exactly that name.
            if (variable.GetValue(graph) == null && placed.Here.All(here => here.Name != thing))
                yield return $"looks for {thing}, which is not here";
        }
        foreach (var node in graph.HeardNodes.Where(node => !CanBeRaised(node)))
            yield return $"waits for {node.Name}, which {component.Object} cannot raise";
    }

    /// <summary>
    /// One use gives one fault at most: the first that is not null wins, so a name that is missing
    /// is not also called unfit. A held use skips Missing but still goes through the other two.
    /// </summary>
    IEnumerable<string> OfNames() =>
        from use in placed.Uses
        where !use.IsPattern
        let fault = (use.IsHeld ? null : Missing(use)) ?? Unfit(use) ?? Endless(use)
        where fault != null
        select $"{placed.Place}: {Name} {fault} ({use.Place})";

    /// <summary>
    /// Null or an empty list of scene objects counts only if the field is declared required, which
    /// the compiler marks with RequiredMemberAttribute. An empty string counts only where a
    /// NamesAttribute says it is needed. Other values pass, so an optional list with Count 0 is no
    /// complaint.
    /// </summary>
    bool IsLeftEmpty(FieldInfo variable) =>
        variable.GetValue(graph) switch
        {
            null or List<SceneObject> { Count: 0 } => variable.IsDefined(typeof(RequiredMemberAttribute)),
            "" => variable.GetCustomAttributes<NamesAttribute>().Any(names => names.Needed),
            _ => false,
        };

    /// <summary>There is nothing of that name.</summary>
    string? Missing(NameReference use) =>
        use.Kind switch
        {
            Named.Object when !known.HasObject(episode, use.Name) => $"names {use.Name}, which no room of {episode} has",
            Named.Here when !IsRegistered(use) => $"needs {use.Name} here",
            Named.Standing when !placed.Find(use).Any() => $"needs {use.Name} here",
            Named.Seen when !IsRegistered(use) && !IsPlayed(use.Name) => $"needs {use.Name} here",
            Named.Room when !known.HasRoom(use.Name) => $"loads {use.Name}, which the build has not",
            Named.Template when known.CastOf(episode).All(person => person.Name != use.Name) => $"spawns {use.Name}, who is not in the cast",
            Named.Character when !IsPlayed(use.Name) => $"calls for {use.Name}, whom nobody plays",
            Named.Player when !IsPlayed(use.Name) && Heroes.All(hero => hero.Name != use.Name) => $"calls for {use.Name}, whom nobody plays",
            Named.Item when !known.HasItem(episode, use.Name) => $"names the item {use.Name}, which {episode} has not",
            Named.Sound when !known.HasSound(episode, use.Name) => $"plays the sound {use.Name}, which {episode} has not",
            Named.Floor when !known.HasSound(episode, use.Name) => $"lays the floor {use.Name}, on which no step is heard",
            Named.Song when !known.HasSong(episode, use.Name) => $"plays the song {use.Name}, which {episode} has not",
            _ => null,
        };

    /// <summary>The object can't do what is asked of it.</summary>
    string? Unfit(NameReference use) =>
        use.Kind switch
        {
            Named.Children when !placed.Find(use).Any(thing => thing.Children.Count > 0) => $"needs something below {use.Name}",
            Named.State when OwnerFails(use, thing => Plays(thing.Get<Animator>()?.Controller, use.Name)) =>
                $"plays {use.Owner!.Name}/{use.Name}, which that object has not",
            Named.Kept when OwnerFails(use, thing => thing.Get<ObjectStates>()?.States.Contains(use.Name) == true) =>
                $"sets {use.Owner!.Name}/{use.Name}, which that object does not keep",
            Named.Part when OwnerFails(use, thing => thing.Behaviours.Any(part => IsA(part.GetType(), use.Name))) => $"needs a {use.Name} on {use.Owner!.Name}",
            Named.Move when !Repertoires(use.Owner).Any(repertoire => Plays(repertoire, use.Name)) =>
                $"asks {use.Owner?.Name ?? "the player"} for {use.Name}, which he has not learnt",
            _ => null,
        };

    /// <summary>What the graph waits for never comes.</summary>
    string? Endless(NameReference use) =>
        use.Kind switch
        {
            Named.Expiring when placed.Find(use).Any(thing => thing.Get<FloatingText>() is { Autohide: false }) =>
                $"waits for the text over {use.Name}, which never hides by itself",
            Named.AnimatedAfterHidden when placed.Find(use).Any(StopsWhenHidden) => $"waits for an animation of {use.Name}, which it has just hidden",
            Named.AnimatedBeforeShown when StartsStopped(use) => $"waits for an animation of {use.Name} before it shows it",
            Named.Animated when StartsStopped(use) && !known.IsShown(episode, use.Name) => $"waits for an animation of {use.Name}, which stays hidden",
            _ => null,
        };

    static bool StopsWhenHidden(SceneObject thing) => thing.Get<ObjectDeactivable>() is { SkipAnimator: false };

    /// <summary>
    /// StopsWhenHidden comes first because its match proves that ObjectDeactivable is there to be
    /// read.
    /// </summary>
    bool StartsStopped(NameReference use) => placed.Find(use).Any(thing => StopsWhenHidden(thing) && !thing.Get<ObjectDeactivable>()!.EnabledAtStartup);

    /// <summary>
    /// Only the first layer is searched, and a thing without a controller plays nothing.
    /// </summary>
    static bool Plays(AnimatorController? controller, string state) => controller?.Layers[0].Find(state) != null;

    /// <summary>
    /// Climbs the base classes by simple name until there are none left; interfaces are not looked
    /// at. Asked for Behaviour, a ZividuWanderBehavior fails on its own name and passes on its
    /// base.
    /// </summary>
    static bool IsA(Type? part, string name) => part != null && (part.Name == name || IsA(part.BaseType, name));

    /// <summary>
    /// KnownNames lists room objects by the same test, an IndexableItem, so keep the two alike.
    /// </summary>
    bool IsRegistered(NameReference use) => placed.Find(use).Any(thing => thing.Get<IndexableItem>() != null);

    /// <summary>
    /// Compares CharacterName, not Name; the Player case in Missing accepts a hero's Name besides.
    /// Somebody standing here counts even if he is not in the cast.
    /// </summary>
    bool IsPlayed(string character) =>
        known.CastOf(episode).Any(person => person.CharacterName == character) || placed.Here.Any(thing => thing.Get<Character>()?.CharacterName == character);

    /// <summary>It is looked for here, then in the other rooms. One that is nowhere is another complaint.</summary>
    bool OwnerFails(NameReference use, Func<SceneObject, bool> can)
    {
        // Without one definite owner there is nobody to judge, so no fault is claimed.
        if (use.Owner is not { IsPattern: false } owner)
            return false;
        // Namesakes in other rooms are asked only if none is here; one that is here decides alone.
        var namesakes = placed.Find(owner).Any() ? placed.Find(owner) : known.ObjectsCalled(episode, owner.Name);
        // One able namesake is enough: of two objects with the same name, if one has the state,
        // nothing is reported.
        return namesakes.Any() && !namesakes.Any(can);
    }

    /// <summary>Of all who may be meant, the player in each of his coats, and of the things here, which can lend theirs.</summary>
    IEnumerable<AnimatorController?> Repertoires(NameReference? who)
    {
        var mayBePlayer = Heroes.Any(hero => IsMeant(hero.CharacterName) || IsMeant(hero.Name));
        // Extras are matched singly, but one hero who is meant brings in all heroes. With heroes A
        // and B and extra C, a move asked of A is sought with A and B, not C.
        var cast = known.CastOf(episode).Where(person => person.IsExtra ? IsMeant(person.CharacterName) : mayBePlayer);
        var here = placed.Here.Where(thing => thing.Get<Character>() is not { } person || IsMeant(person.CharacterName));
        return cast.Select(person => person.Repertoire).Concat(here.Select(thing => thing.Get<Animator>()?.Controller));

        // No owner, or a held one, may be anybody, so everyone is meant.
        bool IsMeant(string character) => who is not { IsHeld: false } || who.Means(character);
    }

    /// <summary>
    /// A graph on no object cannot be judged and passes. Nodes are told apart by type name, and one
    /// without an arm here counts as raisable, so a new event that depends on a component needs its
    /// own arm. Node_DoorLocked, for example, is refused on a door whose IsLocked is false.
    /// </summary>
    bool CanBeRaised(Type node) =>
        component.Object is not { } owner
        || node.Name switch
        {
            nameof(Node_InspectEvent) or nameof(Node_ReactEvent) => owner.Get<InteractiveObject>() != null,
            nameof(Node_ActorEvent) => owner.Get<DialogActor>() != null,
            nameof(Node_DoorOpen) => owner.Get<Door>() is { HasLogicWhenOpen: true },
            nameof(Node_DoorLocked) => owner.Get<Door>() is { IsLocked: true },
            nameof(Node_InvClickEvent) or nameof(Node_InvInspectEvent) or nameof(Node_InvCombineEvent) => owner.Get<InventoryItem>() != null,
            nameof(StdTrigger2D) => owner.Behaviours.OfType<Collider>().Any(collider => collider.IsTrigger),
            _ => true,
        };
}
