using System.Numerics;
using static Lantern.InteractiveObject;

namespace Lantern;

/// <summary>While the player holds the poster against something, he can do only what needs no step. The first that does ends it.</summary>
public sealed class PosterLogicBehavior : Behaviour, LogicManagerFilter
{
    /// <summary>Squared, in world units.</summary>
    const float Reach = 1;

    public string GRAPH_EVENT_NAME { get; set; } = "POSTER_WRONG_COMBINATION";

    public void EnablePosterController() => GameManager.Instance.Logic.CurrentFilter = this;

    public void DisablePosterController() => GameManager.Instance.Logic.CurrentFilter = null;

    /// <summary>A room that is left with the poster up must not cost a tap in the next.</summary>
    protected override void OnDisable()
    {
        if (GameManager.Instance?.Logic is { } logic && logic.CurrentFilter == this)
            logic.CurrentFilter = null;
    }

    public bool ApplyFilter(Behaviour obj) => NeedsNoStep(obj.Object) || Refuse();

    public bool CanMove(Vector3 destination) => Refuse();

    static bool NeedsNoStep(SceneObject target)
    {
        if (target.Get<InteractiveObject>() is { } thing)
        {
            return thing.InteractiveState switch
            {
                InteractiveStates.React => thing.InmediateReact || IsNear(thing),
                InteractiveStates.Inspect => thing.InmediateInspect || IsNear(thing),
                _ => false,
            };
        }
        if (target.Get<Door>() is { } door)
            return IsNear(door);
        return target.Get<CombinableObject>() is { InmediateCombine: true };
    }

    static bool IsNear(Usable target) =>
        GameManager.Instance.Logic.PlayerCharacter.OrNull() is { } player
        && target.RallyPoint.OrNull() is { } place
        && Vector3.DistanceSquared(player.Object.Position, place.Position) <= Reach;

    bool Refuse()
    {
        GameManager.Instance.Logic.QueueBroadcastEvent(GRAPH_EVENT_NAME);
        DisablePosterController();
        return false;
    }
}
