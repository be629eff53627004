using System.Reflection;

namespace Lantern.Platform.Scripting;

// The event nodes that a graph listens to, and the objects that it looks up when it starts.
public abstract partial class GraphRuntime
{
    static readonly Dictionary<Type, (FieldInfo Variable, string Name)[]> sought = [];

    /// <summary>Those on the scene's master come first.</summary>
    readonly List<Listener> listeners = [];
    int onMasters;

    /// <summary>Whether it listens to that kind of event node.</summary>
    public bool Hears<T>()
        where T : GraphEventComponent => listeners.Exists(listener => listener.Node == typeof(T));

    public IEnumerable<Type> HeardNodes => listeners.Where(listener => !listener.IsElsewhere).Select(listener => listener.Node);

    /// <summary>The variables that it fills itself, and the names of the objects that it then needs.</summary>
    public static IReadOnlyList<(FieldInfo Variable, string Name)> SoughtBy(Type graph)
    {
        if (sought.TryGetValue(graph, out var known))
            return known;
        var found =
            from variable in graph.GetFields()
            let mark = variable.GetCustomAttribute<FoundAtStartAttribute>()
            where mark != null
            select (variable, mark.Name);
        return sought[graph] = [.. found];
    }

    /// <summary>
    /// Binds a handler to the event node of that class on the graph's own object, on the scene's master, or on another object
    /// that the graph knows by the time it starts.
    /// </summary>
    protected void Listen<T>(Action<T> subscribe, Action<T> unsubscribe, bool onMaster = false, Func<SceneObject?>? on = null)
        where T : GraphEventComponent, new()
    {
        var listener = new Listener<T>(subscribe, unsubscribe, onMaster ? static () => GraphMaster.LatestMaster?.Object : on);
        listeners.Insert(onMaster ? onMasters++ : listeners.Count, listener);
    }

    /// <summary>Repeated every frame, since a master may come late and go early.</summary>
    void Bind()
    {
        foreach (var listener in listeners)
            listener.Bind(Self);
    }

    void Unbind()
    {
        foreach (var listener in listeners)
            listener.Unbind();
    }

    void FindObjects()
    {
        foreach (var (variable, name) in SoughtBy(GetType()))
        {
            if ((variable.GetValue(this) as SceneObject).OrNull() == null)
                variable.SetValue(this, World.Current.Find(name));
        }
    }

    abstract class Listener
    {
        public abstract Type Node { get; }
        public abstract bool IsElsewhere { get; }
        public abstract void Bind(SceneObject owner);
        public abstract void Unbind();
    }

    sealed class Listener<T>(Action<T> subscribe, Action<T> unsubscribe, Func<SceneObject?>? elsewhere) : Listener
        where T : GraphEventComponent, new()
    {
        T? node;

        public override Type Node => typeof(T);
        public override bool IsElsewhere => elsewhere != null;

        public override void Bind(SceneObject owner)
        {
            if (node.OrNull() != null)
                return;
            node = null;
            var host = elsewhere == null ? owner : elsewhere();
            if (host.OrNull() == null)
                return;
            node = host!.GetOrAdd<T>();
            subscribe(node);
        }

        public override void Unbind()
        {
            if (node != null)
                unsubscribe(node);
            node = null;
        }
    }
}
