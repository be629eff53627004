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

    public void SetDestination(float x, float y) => SetDestination(new Vector2(x, y));

    public void SetDestination(Vector2 point)
    {
        point = new(LockX ? Place.X : point.X, LockY ? Place.Y : point.Y);
        if (agent.OrNull()?.SetDestination(point, reachedCallback) == true)
            OnTargetSet?.Invoke(point);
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
        var way = agent!.NextPoint - Place;
        var length = way.Length();
        // whoever walks straight along does not turn his back for a hair's breadth
        if (length > 0)
            SetAnimVelocity(Told(way.X / length), Told(way.Y / length));
    }

    static float Told(float part) => MathF.Abs(part) < .03f ? 0 : part;

    static Usable? UseOf(SceneObject target) =>
        target.Get<DialogActor>() ?? target.Get<InteractiveObject>() ?? target.Get<Door>() ?? (Usable?)target.Get<CombinableObject>();

    void reachedCallback(bool reached)
    {
        anim?.SetBool("walk", false);
        moving = false;
        OnReachedDestination?.Invoke(reached);
    }
}
