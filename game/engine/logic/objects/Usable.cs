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

    /// <summary>The room to which it leads, if it is a way out.</summary>
    public string LeadsTo { get; set; } = "";

    /// <summary>He has to stand before it to decide: sent to it from where he can't see it, he only goes there.</summary>
    public bool IsChosenFromNear { get; set; }

    /// <summary>Not for the first time: pressed twice, he need not walk there again to the end.</summary>
    public bool GoneThrough => IsRemembered && Flags.GetFlagBool(UsedFlag);

    /// <summary>The name that the thing had when it was created; empty when it cannot be called by name.</summary>
    public string ObjectName { get; private set; } = "";

    /// <summary>The pointer finds it.</summary>
    internal virtual bool CanBeTouched => IsLive && (outline ??= Get<Collider>()) is { IsLive: true };

    /// <summary>Has to be opened first.</summary>
    internal virtual bool IsShut => false;

    internal bool LeadsWhereHeWas => LeadsTo != "" && LeadsTo.Equals(GameManager.Instance.PreviousRoom, StringComparison.OrdinalIgnoreCase);

    /// <summary>That he has left by it.</summary>
    protected virtual bool IsRemembered => LeadsTo != "";

    protected virtual string UsedFlag => $"_{ObjectName}_USED";

    protected static FlagsManager Flags => GameManager.Instance.Flags;

    internal Vector2 RallyPosition
    {
        get
        {
            var place = (RallyPoint.OrNull() ?? Object).Position;
            return new(place.X, place.Y);
        }
    }

    public void FlagUsed()
    {
        if (IsRemembered)
            Flags.SetFlagBool(UsedFlag, true);
    }

    /// <summary>From now on it is used from wherever the player stands.</summary>
    internal virtual void SkipWalk() { }

    protected override void OnCreate() => ObjectName = Get<IndexableItem>()?.ItemName ?? "";
}
