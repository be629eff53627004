/*
 * Flattens the tree of active objects into lists, so that a frame's steps need not walk it. A
 * change only sets a flag; the next step or query that calls Write walks the tree from its roots
 * and refills everything at once. Start must come before the other steps reach a behaviour, for
 * Run passes over those not yet started. Each step has its own Turns, which holds only the
 * behaviours whose class overrides that step's method.
 */
using System.Reflection;

namespace Lantern.Platform;

/// <summary>Who takes part in which step of the frame, in the order of the scene. It is written anew only when the scene has changed.</summary>
public sealed class UpdateLists(World world)
{
    /// <summary>
    /// Keyed by class and step name and shared by all worlds, so reflection looks up each pair only
    /// once.
    /// </summary>
    static readonly Dictionary<(Type, string), bool> parts = [];

    readonly List<Behaviour> starting = [];
    readonly Turns updating = new(nameof(Behaviour.Update), static behaviour => behaviour.Update());
    readonly Turns animating = new(nameof(Behaviour.Animate), static behaviour => behaviour.Animate());
    readonly Turns finishing = new(nameof(Behaviour.LateUpdate), static behaviour => behaviour.LateUpdate());
    readonly Turns overlaying = new(nameof(Behaviour.OnOverlay), static behaviour => behaviour.OnOverlay());
    readonly List<Behaviour> all = [];
    readonly Dictionary<Type, object> kinds = [];
    bool changed = true;

    internal void Change() => changed = true;

    /// <summary>Another number each time that the scene has changed.</summary>
    public int Edition { get; private set; }

    /// <summary>Every behaviour on an active object, switched off or not.</summary>
    public ReadOnlyListView<Behaviour> All
    {
        get
        {
            Write();
            return new(all);
        }
    }

    /// <summary>All of one kind; looked for once, until the scene changes.</summary>
    internal T[] Of<T>()
        where T : class
    {
        Write();
        // The key is T itself, so the cast holds. Callers share one array until the scene changes;
        // a rewrite drops it from the table but leaves it whole for whoever is still looping over
        // it.
        if (kinds.TryGetValue(typeof(T), out var known))
            return (T[])known;
        T[] found = [.. all.OfType<T>()];
        kinds.Add(typeof(T), found);
        return found;
    }

    internal void Start()
    {
        Write();
        starting.Clear();
        foreach (var behaviour in all)
        {
            if (!behaviour.IsStarted && behaviour.IsLive)
                starting.Add(behaviour);
        }
        // Starting one may change the scene and have the full list rewritten, hence the separate
        // list. It may also switch off a later one, so that is asked again here.
        foreach (var behaviour in starting)
        {
            if (behaviour.IsLive)
                behaviour.BeginStart();
        }
    }

    internal void Update() => Run(updating);

    /// <summary>The animators are having their step.</summary>
    internal bool IsAnimating { get; private set; }

    internal void Animate()
    {
        IsAnimating = true;
        Run(animating);
        IsAnimating = false;
    }

    internal void LateUpdate() => Run(finishing);

    internal void Overlay() => Run(overlaying);

    /// <summary>
    /// One that throws is logged and the rest still have their turn. Whether each is live is asked
    /// just before its step, since an earlier one may have ended it.
    /// </summary>
    void Run(Turns turns)
    {
        Write();
        foreach (var behaviour in turns.Order())
        {
            if (!behaviour.IsLive || !behaviour.IsStarted)
                continue;
            try
            {
                turns.Step(behaviour);
            }
            catch (Exception exception)
            {
                Log.Exception(behaviour, exception);
            }
        }
    }

    void Write()
    {
        if (!changed)
            return;
        // Cleared before the walk, so that a change reported during it leads to another rewrite.
        changed = false;
        Edition++;
        all.Clear();
        kinds.Clear();
        foreach (var root in world.Roots)
            Add(root);
        updating.Forget();
        animating.Forget();
        finishing.Forget();
        overlaying.Forget();
        foreach (var behaviour in all)
        {
            updating.Consider(behaviour);
            animating.Consider(behaviour);
            finishing.Consider(behaviour);
            overlaying.Consider(behaviour);
        }
    }

    /// <summary>
    /// Parents come before their children, and an inactive object leaves out its whole branch.
    /// </summary>
    void Add(SceneObject branch)
    {
        if (!branch.Active || branch.IsDestroyed)
            return;
        foreach (var behaviour in branch.Behaviours)
            all.Add(behaviour);
        foreach (var child in branch.Children)
            Add(child);
    }

    /// <summary>Those that do something in one step. The list that is being run is never changed.</summary>
    sealed class Turns(string step, Action<Behaviour> run)
    {
        /// <summary>
        /// A rewrite in the middle of a run refills only this list; the other takes it over when
        /// the step is next run.
        /// </summary>
        readonly List<Behaviour> next = [];
        readonly List<Behaviour> running = [];
        bool isNew;

        public Action<Behaviour> Step => run;

        public void Forget()
        {
            next.Clear();
            isNew = true;
        }

        public void Consider(Behaviour behaviour)
        {
            if (TakesPart(behaviour.GetType()))
                next.Add(behaviour);
        }

        public List<Behaviour> Order()
        {
            if (!isNew)
                return running;
            isNew = false;
            running.Clear();
            // OrderBy is stable, so equal turns keep the scene's order: A 0, B -1, C 0 run as B,
            // A, C.
            running.AddRange(next.Exists(static behaviour => behaviour.Turn != 0) ? next.OrderBy(static behaviour => behaviour.Turn) : next);
            return running;
        }

        bool TakesPart(Type type)
        {
            if (parts.TryGetValue((type, step), out var known))
                return known;
            // An override is declared by a class below Behaviour; without one the method found is
            // Behaviour's own, and the class is left out.
            var method = type.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!;
            return parts[(type, step)] = method.DeclaringType != typeof(Behaviour);
        }
    }
}
