using System.Numerics;

namespace Lantern;

/// <summary>Walks a small creature in straight lines, and never out of its circle.</summary>
public sealed class ZividuMovement : Behaviour
{
    /// <summary>A squared distance that counts as there.</summary>
    const float THRESHOLD = .0001f;

    Animator? anim;
    Routine? walk;

    /// <summary>Where it lives.</summary>
    public CircleCollider range { get; set; } = null!;

    /// <summary>Units in a second.</summary>
    public float Speed { get; set; } = 2;
    public string SFX_FOOTSTEP { get; set; } = "FS_ZIVIDU";

    public Vector3 Position => Object.Position;
    public Vector3 RangeCenter => range.Object.Position + new Vector3(range.Offset, 0);

    /// <summary>Another walk takes the place of the last one.</summary>
    public void SetDestination(Vector3 dest)
    {
        StopRoutine(walk);
        anim?.SetBool("walk", false);
        walk = StartRoutine(moveTo(dest));
    }

    /// <summary>A part that is 0 stays as it is.</summary>
    public void SetDirection(float x, float y)
    {
        if (x != 0)
            anim?.SetFloat("x", x > 0 ? 1 : -1);
        if (y != 0)
            anim?.SetFloat("y", y > 0 ? 1 : -1);
    }

    public Vector2 GetDirection()
    {
        var way = Unit(new(anim?.GetFloat("x") ?? -1, anim?.GetFloat("y") ?? 0, 0));
        return new(way.X, way.Y);
    }

    public Vector3 ClampInsideRange(Vector3 pos)
    {
        var way = pos - RangeCenter;
        return way.LengthSquared() <= range.Radius * range.Radius ? pos : RangeCenter + Unit(way) * (range.Radius * .99f);
    }

    /// <summary>Just inside the circle where the way there leaves it, or the place itself.</summary>
    public Vector3 ClampDestination(Vector3 pos) => CalculateIntersection(pos) ?? pos;

    /// <summary>As far away as the circle is wide, past its middle.</summary>
    public Vector3 CalculateFurthestPoint()
    {
        var way = Position - RangeCenter;
        if (way == Vector3.Zero)
            way = new(World.Current.Random.InsideCircle(), 0);
        return Position - Unit(way) * range.Radius;
    }

    /// <summary>Called by the walk, whenever a foot comes down.</summary>
    public void AnimEvent_Footstep() => GameManager.Instance.Audio.PlayFootstep(Object, SFX_FOOTSTEP);

    protected override void OnCreate()
    {
        anim = Get<Animator>();
        Object.Position = ClampInsideRange(Position);
    }

    protected override void Start() => SetDirection(-1, 0);

    static Vector3 Unit(Vector3 way) => way == Vector3.Zero ? way : Vector3.Normalize(way);

    /// <summary>Where the line from a place to the walker crosses the circle, and a hundredth of the line farther.</summary>
    Vector3? CalculateIntersection(Vector3 place)
    {
        var (way, from) = (Position - place, place - RangeCenter);
        var (a, b, c) = (Vector3.Dot(way, way), 2 * Vector3.Dot(from, way), Vector3.Dot(from, from) - range.Radius * range.Radius);
        var square = b * b - 4 * a * c;
        if (a == 0 || square < 0)
            return null;
        var root = MathF.Sqrt(square);
        if ((-b - root) / (2 * a) is >= 0 and <= 1 and var entry)
            return place + way * (entry + .01f);
        return (root - b) / (2 * a) is >= 0 and <= 1 and var exit ? place + way * (exit - .01f) : null;
    }

    IEnumerator<Wait?> moveTo(Vector3 dest)
    {
        if (CalculateIntersection(dest) is { } crossing)
        {
            dest = crossing;
            if (Vector3.Distance(dest, RangeCenter) > range.Radius)
            {
                Log.Error("Outside of range");
                yield break;
            }
        }
        var last = dest - Position;
        anim?.SetBool("walk", true);
        for (var left = last; left.LengthSquared() > THRESHOLD; left = dest - Position)
        {
            var step = Speed * World.Current.Step;
            SetDirection(left.X, left.Y);
            Object.Position = left.LengthSquared() <= step * step ? dest : Position + Unit(left) * step;
            yield return Wait.Frame;
        }
        anim?.SetBool("walk", false);
        SetDirection(last.X, last.Y);
    }
}
