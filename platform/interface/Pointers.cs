using System.Numerics;
using System.Reflection;

namespace Lantern.Platform;

/// <summary>
/// Tells controls what the pointer does over them, and objects of the room that have a collider. The topmost control under it hears it,
/// or the nearest object above that one which listens.
/// </summary>
public sealed class Pointers
{
    static readonly string[] operations =
    [
        nameof(Behaviour.OnPointerEnter),
        nameof(Behaviour.OnPointerExit),
        nameof(Behaviour.OnPointerDown),
        nameof(Behaviour.OnPointerUp),
        nameof(Behaviour.OnPointerClick),
    ];
    static readonly Dictionary<Type, bool> listeners = [];

    /// <summary>What can be touched in the room itself.</summary>
    readonly List<Collider> touchable = [];
    int edition;
    SceneObject? over;
    SceneObject? pressed;

    /// <summary>Where the pointer was put aside.</summary>
    Vector2? asideAt;

    /// <summary>Pixels of the screen from its lower left.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>What the pointer is over, if it listens.</summary>
    public SceneObject? Over => over.OrNull();

    /// <summary>Another device is in use: the pointer is over nothing until it moves or presses again.</summary>
    public void PutAside() => asideAt = Position;

    // As if the pointer had done it: the game controller has none.
    public void Enter(SceneObject thing) => Tell(thing, static behaviour => behaviour.OnPointerEnter());

    public void Exit(SceneObject thing) => Tell(thing, static behaviour => behaviour.OnPointerExit());

    public void Down(SceneObject thing) => Tell(thing, static behaviour => behaviour.OnPointerDown());

    public void Up(SceneObject thing) => Tell(thing, static behaviour => behaviour.OnPointerUp());

    public void Click(SceneObject thing) => Tell(thing, static behaviour => behaviour.OnPointerClick());

    /// <summary>Once a frame, from the devices.</summary>
    internal void Deliver()
    {
        var mouse = World.Current.Devices.Mouse;
        Position = mouse.Position;
        if (Position != asideAt || mouse.WentDown())
            asideAt = null;
        // a finger that has left the screen is over nothing, once its press has ended
        var found = asideAt == null && mouse.Hovers || mouse.WentUp() ? Find(Position) : null;
        if (found != Over)
        {
            if (Over is { } left)
                Exit(left);
            over = found;
            if (found != null)
                Enter(found);
        }
        if (found != null && mouse.WentDown())
        {
            pressed = found;
            Down(found);
        }
        if (mouse.WentUp())
            Release(found);
    }

    void Release(SceneObject? found)
    {
        var held = pressed.OrNull();
        pressed = null;
        if (held == null)
            return;
        Up(held);
        if (held == found)
            Click(held);
    }

    /// <summary>A control hides what lies behind it, whether or not it listens.</summary>
    SceneObject? Find(Vector2 position)
    {
        if (World.Current.Interface.Top(position) is not { } control)
            return FindInRoom(position);
        for (var next = control; next != null; next = next.Parent)
        {
            if (Listens(next))
                return next;
        }
        return null;
    }

    SceneObject? FindInRoom(Vector2 position)
    {
        Survey();
        if (touchable.Count == 0 || Camera.Main is not { } camera)
            return null;
        var place = camera.ScreenToWorld(position);
        return touchable.FindLast(collider => collider.IsLive && Listens(collider.Object) && collider.Contains(place))?.Object;
    }

    void Survey()
    {
        var all = World.Current.UpdateLists.All;
        if (edition == World.Current.UpdateLists.Edition)
            return;
        edition = World.Current.UpdateLists.Edition;
        touchable.Clear();
        foreach (var behaviour in all)
        {
            if (behaviour is Collider collider && collider.Object.Behaviours.Any(listener => Listens(listener.GetType())))
                touchable.Add(collider);
        }
    }

    static bool Listens(SceneObject thing)
    {
        foreach (var behaviour in thing.Behaviours)
        {
            if (behaviour.IsLive && Listens(behaviour.GetType()))
                return true;
        }
        return false;
    }

    static bool Listens(Type type)
    {
        if (listeners.TryGetValue(type, out var known))
            return known;
        const BindingFlags any = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;
        return listeners[type] = Array.Exists(operations, operation => type.GetMethod(operation, any, [])!.DeclaringType != typeof(Behaviour));
    }

    static void Tell(SceneObject thing, Action<Behaviour> what)
    {
        foreach (var behaviour in thing.Behaviours.ToArray())
        {
            if (!behaviour.IsLive)
                continue;
            try
            {
                what(behaviour);
            }
            catch (Exception exception)
            {
                Log.Exception(behaviour, exception);
            }
        }
    }
}
