using System.Numerics;

namespace Lantern.Platform;

/// <summary>The floor of a room, less the obstacles that stand on it.</summary>
public sealed class WalkMap : Behaviour
{
    readonly List<(PathObstacle Obstacle, Matrix4x4 Place)> known = [];
    Matrix4x4 place;
    NavGraph? ground;

    /// <summary>The one that people walk on.</summary>
    public static WalkMap? Current => World.Current.Find<WalkMap>();

    /// <summary>Outlines in the object's own units; one inside another is a hole.</summary>
    public IReadOnlyList<Vector2[]> Floor { get; set; } = [];

    /// <summary>All that are in the way now. Whoever walks isn't in his own.</summary>
    public IReadOnlyList<PathObstacle> Obstacles => [.. World.Current.UpdateLists.Of<PathObstacle>().Where(IsThere)];

    /// <summary>Somebody can stand there now.</summary>
    public bool Contains(Vector2 point) => Ground.Contains(point);

    /// <summary>After its floor has been changed. Obstacles that come, go or move are seen by themselves.</summary>
    public void Regenerate() => ground = null;

    /// <summary>As everything stands at this moment; the same one for as long as nothing has changed.</summary>
    internal NavGraph Ground
    {
        get
        {
            if (ground != null && place == Object.ToWorld && IsKnown())
                return ground;
            place = Object.ToWorld;
            known.Clear();
            foreach (var obstacle in Obstacles)
                known.Add((obstacle, obstacle.Object.ToWorld));
            return ground = new(Floor.Select(outline => Place(outline, place)), known.Select(obstacle => Place(obstacle.Obstacle.Points, obstacle.Place)));
        }
    }

    static bool IsThere(PathObstacle obstacle) => obstacle.IsLive && obstacle.Get<PathAgent>() is not { HasPath: true };

    static Vector2[] Place(IEnumerable<Vector2> outline, Matrix4x4 place) => [.. outline.Select(point => Vector2.Transform(point, place))];

    bool IsKnown()
    {
        var next = 0;
        foreach (var obstacle in World.Current.UpdateLists.Of<PathObstacle>())
        {
            if (!IsThere(obstacle))
                continue;
            if (next == known.Count || known[next] != (obstacle, obstacle.Object.ToWorld))
                return false;
            next++;
        }
        return next == known.Count;
    }
}
