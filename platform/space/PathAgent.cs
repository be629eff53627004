using System.Numerics;

namespace Lantern.Platform;

/// <summary>
/// Leads whoever walks across the walk map; switched off, he stays where he is. Every walk is reported once, at its end;
/// one that another takes the place of is not.
/// </summary>
public sealed class PathAgent : Behaviour
{
    readonly Queue<Vector2> way = [];
    Vector2 goal;
    NavGraph? ground;
    Action<bool>? whenOver;

    /// <summary>World units in a second, for somebody as large as he is drawn. Farther back he walks slower, as he is smaller.</summary>
    public float Speed { get; set; } = 3;

    /// <summary>1 is his usual pace.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How much longer a way up the picture is than it looks.</summary>
    public float Slant { get; set; } = 1;

    /// <summary>From there on he has arrived.</summary>
    public float StoppingDistance { get; set; } = .02f;

    public bool HasPath { get; private set; }

    /// <summary>Where he is going in a straight line.</summary>
    public Vector2 NextPoint => way.TryPeek(out var next) ? next : Place;

    /// <summary>As the crow flies.</summary>
    public float DistanceLeft => way.Count > 0 ? Vector2.Distance(Place, way.Last()) : 0;

    Vector2 Place
    {
        get => new(Object.Position.X, Object.Position.Y);
        set => Object.Position = new(value, Object.Position.Z);
    }

    /// <summary>Before the walk begins, the object's behaviours hear "OnNavigationStarted"; who is there already has arrived before the call returns.</summary>
    /// <param name="ended">Whether he arrived, or was stopped.</param>
    /// <returns>False when he can't walk at all; then nothing is ever reported.</returns>
    public bool SetDestination(Vector2 point, Action<bool>? ended = null)
    {
        if (!IsLive || WalkMap.Current is not { } map)
        {
            Log.Error($"{Object} can't walk: {(IsLive ? "there is no walk map" : "the path agent is switched off")}");
            return false;
        }
        HasPath = true;
        (goal, whenOver) = (point, ended);
        Plan(map.Ground);
        if (way.Count == 0)
            End(false);
        else if (Vector2.Distance(Place, way.Last()) <= StoppingDistance)
            End(true);
        else
            Object.Send("OnNavigationStarted");
        return true;
    }

    /// <summary>Where he is; it is reported before the call returns.</summary>
    public void Abort()
    {
        if (HasPath)
            End(false);
    }

    protected internal override void Update()
    {
        if (!HasPath || WalkMap.Current is not { } map)
            return;
        if (map.Ground != ground)
            Plan(map.Ground);
        if (way.Count == 0)
        {
            End(false);
            return;
        }
        var left = Speed * Pace * (Get<SpriteRenderer>()?.Size ?? 1) * World.Current.Step;
        while (way.TryPeek(out var next) && left > 0)
        {
            var distance = ((next - Place) * new Vector2(1, Slant)).Length();
            if (distance > left)
            {
                Place += (next - Place) * (left / distance);
                break;
            }
            Place = next;
            left -= distance;
            way.Dequeue();
        }
        if (way.Count == 0 || way.Count == 1 && Vector2.Distance(Place, way.Peek()) <= StoppingDistance)
            End(true);
    }

    void Plan(NavGraph now)
    {
        ground = now;
        way.Clear();
        if (now.IsEmpty)
            return;
        foreach (var point in now.Way(Place, goal))
            way.Enqueue(point);
    }

    void End(bool arrived)
    {
        var told = whenOver;
        whenOver = null;
        HasPath = false;
        way.Clear();
        told?.Invoke(arrived);
    }
}
