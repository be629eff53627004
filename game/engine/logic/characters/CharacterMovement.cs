using System.Numerics;

namespace Lantern;

/// <summary>Walks and turns a character.</summary>
public sealed class CharacterMovement : Behaviour
{
    public enum CharacterOrientation
    {
        /// <summary>As he stands.</summary>
        Auto,
        NormalLeft,
        NormalRight,
        UpLeft,
        UpRight,
    }

    public enum AnimationActionStates
    {
        Idle,
        DontKnow,
        Crouch,
        OpenTheDoor,
        OpenTheDoorPing,
        OpenTheDoorPong,
        Pick,
        PickPing,
        PickPong,
        RiseUp,
        Covering,
        LookBack,
        OverTheFloor,
        Scratch,
        Waist,
    }

    /// <summary>On a long way: so many times his usual pace, which he takes again before he arrives.</summary>
    const float Brisk = 1.9f;

    /// <summary>In world units: half a screen, and two steps.</summary>
    const float LongWay = 8,
        LastSteps = 2.5f;

    bool hurries;
    PathAgent? agent;
    Animator? anim;
    bool moving;

    /// <summary>He keeps his x, or his y, wherever he is sent.</summary>
    public bool LockX { get; set; }
    public bool LockY { get; set; }

    /// <summary>The end of a walk, and whether he arrived.</summary>
    public event GameManager.GameManagerGenericParamEvent<bool>? OnReachedDestination;

    /// <summary>A walk has been accepted; tells where to, as a <see cref="Vector2"/>.</summary>
    public event GameManager.GameManagerParamEvent? OnTargetSet;

    /// <summary>Where he looks.</summary>
    public Vector2 NormalVelocity => anim == null ? default : Vector2.Normalize(new(anim.GetFloat("x"), anim.GetFloat("y")));

    Vector2 Place => new(Object.Position.X, Object.Position.Y);

    /// <param name="hurries">Nobody has to watch him cross a long room at his leisure.</param>
    /// <returns>False when he can't walk at all; then no end is told.</returns>
    public bool SetDestination(float x, float y, bool hurries = false) => SetDestination(new Vector2(x, y), hurries);

    /// <inheritdoc cref="SetDestination(float, float, bool)"/>
    public bool SetDestination(Vector2 point, bool hurries = false)
    {
        this.hurries = hurries;
        point = new(LockX ? Place.X : point.X, LockY ? Place.Y : point.Y);
        if (agent.OrNull()?.SetDestination(point, reachedCallback) != true)
            return false;
        OnTargetSet?.Invoke(point);
        return true;
    }

    public void AbortMovement() => agent.OrNull()?.Abort();

    /// <summary>Called by the path agent.</summary>
    public void OnNavigationStarted() => moving = true;

    /// <summary>A part that is 0 stays as it is.</summary>
    public void SetAnimVelocity(float x, float y)
    {
        if (x != 0)
            anim?.SetFloat("x", MathF.Sign(x));
        if (y != 0)
            anim?.SetFloat("y", MathF.Sign(y));
    }

    public void LookAt(float x, float y)
    {
        var way = new Vector2(x, y) - Place;
        SetAnimVelocity(way.X, way.Y);
    }

    public void LookAt(Usable target)
    {
        var place = (target.LookAt.OrNull() ?? target.Object).Position;
        LookAt(place.X, place.Y);
    }

    /// <summary>What can be used may have a place of its own to be looked at.</summary>
    public void LookAt(SceneObject? target)
    {
        if (target == null)
            return;
        if (target.Get<IndexableItem>() != null && UseOf(target) is { } use)
            LookAt(use);
        else
            LookAt(target.Position.X, target.Position.Y);
    }

    public void Face(SpawnPoint.LookAtDirections direction) =>
        SetAnimVelocity(
            direction is SpawnPoint.LookAtDirections.Left or SpawnPoint.LookAtDirections.UpLeft ? -1 : 1,
            direction is SpawnPoint.LookAtDirections.Left or SpawnPoint.LookAtDirections.Right ? -1 : 1
        );

    /// <summary>Called by the walk, whenever a foot comes down.</summary>
    public void AnimEvent_Footstep()
    {
        if (GameManager.Instance.CurrentRoom.OrNull() is { } room)
            GameManager.Instance.Audio?.PlayFootstep(this, room.FloorMaterial);
    }

    protected override void OnCreate() => (agent, anim) = (Get<PathAgent>(), Get<Animator>());

    protected override void Update()
    {
        if (!moving)
            return;
        // whose legs have been stopped does not walk on the spot
        anim?.SetBool("walk", agent!.IsLive);
        SetPace(hurries ? 1 + (Brisk - 1) * Math.Clamp((agent!.DistanceLeft - LastSteps) / (LongWay - LastSteps), 0, 1) : 1);
        var way = agent!.NextPoint - Place;
        var length = way.Length();
        // whoever walks straight along does not turn his back for a hair's breadth
        if (length > 0)
            SetAnimVelocity(Told(way.X / length), Told(way.Y / length));
    }

    /// <summary>His feet don't slide.</summary>
    void SetPace(float pace)
    {
        if (agent!.Pace == pace)
            return;
        agent.Pace = pace;
        if (anim != null)
            anim.Speed = pace;
    }

    static float Told(float part) => MathF.Abs(part) < .03f ? 0 : part;

    static Usable? UseOf(SceneObject target) =>
        target.Get<DialogActor>() ?? target.Get<InteractiveObject>() ?? target.Get<Door>() ?? (Usable?)target.Get<CombinableObject>();

    void reachedCallback(bool reached)
    {
        anim?.SetBool("walk", false);
        moving = false;
        SetPace(1);
        OnReachedDestination?.Invoke(reached);
    }
}
