using System.Numerics;

namespace Lantern.Platform;

/// <summary>
/// The outline by which an object is touched, or meets others. Outlines are in its own units, from its place, and go along with it.
/// </summary>
public abstract class Collider : Behaviour
{
    Matrix4x4 place;
    Vector2[] outline = [];
    Bounds bounds;
    float reach;
    bool isDrawn;

    /// <summary>Notices who comes in; see <see cref="Behaviour.OnTriggerEnter"/>.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The layers whose objects it notices; all, when none is named.</summary>
    public string[] Admits { get; set; } = [];

    public Bounds Bounds
    {
        get
        {
            Follow();
            return bounds;
        }
    }

    /// <summary>How often it has been switched on: what was inside it before does not count any more.</summary>
    internal int Life { get; private set; }

    /// <summary>Whether the last point is joined to the first.</summary>
    protected virtual bool IsClosed => true;

    /// <summary>How far it reaches beyond its outline, in its own units.</summary>
    protected virtual float Round => 0;

    /// <param name="least">Where it is narrower or lower than this, in world units, what is beside it counts as well.</param>
    public bool Contains(Vector2 point, float least = 0)
    {
        var around = MathF.Max(0, least - MathF.Min(Bounds.Size.X, Bounds.Size.Y)) / 2;
        return bounds.Wider(around).Contains(point)
            && outline.Length > 0
            && (IsClosed && Outlines.Contains(outline, point) || Outlines.Distance(outline, IsClosed, point) <= reach + around);
    }

    public bool Touches(Collider other)
    {
        if (!Meet(Bounds, other.Bounds) || outline.Length == 0 || other.outline.Length == 0)
            return false;
        return IsClosed && Outlines.Contains(outline, other.outline[0])
            || other.IsClosed && Outlines.Contains(other.outline, outline[0])
            || Outlines.Distance(outline, IsClosed, other.outline, other.IsClosed) <= reach + other.reach;
    }

    internal bool Notices(Collider other) => Admits.Length == 0 || Admits.Contains(other.Object.Layer);

    protected internal override void OnEnable() => Life++;

    /// <summary>In its own units.</summary>
    protected abstract IReadOnlyList<Vector2> Outline();

    /// <summary>Its measures have changed.</summary>
    protected void Redraw() => isDrawn = false;

    void Follow()
    {
        var now = Object.ToWorld;
        if (isDrawn && now == place)
            return;
        (isDrawn, place) = (true, now);
        var own = Outline();
        if (outline.Length != own.Count)
            outline = new Vector2[own.Count];
        for (var i = 0; i < outline.Length; i++)
            outline[i] = Vector2.Transform(own[i], now);
        reach = Round * MathF.Max(new Vector2(now.M11, now.M12).Length(), new Vector2(now.M21, now.M22).Length());
        bounds = Bounds.Around(outline).Wider(reach);
    }

    static bool Meet(in Bounds a, in Bounds b) => a.Min.X <= b.Max.X && b.Min.X <= a.Max.X && a.Min.Y <= b.Max.Y && b.Min.Y <= a.Max.Y;
}
