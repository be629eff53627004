using System.Numerics;

namespace Lantern;

/// <summary>What the player can use: where he stands to use it, and what he turns to there.</summary>
public abstract class Usable : Behaviour
{
    Collider? outline;

    /// <summary>Without one he walks to the thing itself.</summary>
    public SceneObject? RallyPoint { get; set; }
    public SceneObject? LookAt { get; set; }

    /// <summary>Puts away what is seen from close by: the button that leads back uses it.</summary>
    public bool LeadsBack { get; set; }

    /// <summary>The name that the thing had when it was created; empty when it cannot be called by name.</summary>
    public string ObjectName { get; private set; } = "";

    /// <summary>The pointer finds it.</summary>
    internal virtual bool CanBeTouched => IsLive && (outline ??= Get<Collider>()) is { IsLive: true };

    internal Vector2 RallyPosition
    {
        get
        {
            var place = (RallyPoint.OrNull() ?? Object).Position;
            return new(place.X, place.Y);
        }
    }

    /// <summary>From now on it is used from wherever the player stands.</summary>
    internal virtual void SkipWalk() { }

    protected override void OnCreate() => ObjectName = Get<IndexableItem>()?.ItemName ?? "";
}
