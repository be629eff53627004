/*
 * Sends a character to a waypoint and raises Reached when the walk is over. In settles who walks,
 * from the object, the player or the name, and Walk starts him and listens for the end.
 */
namespace Lantern.Graphs;

/// <summary>Walks a character to a place; it finishes with the walk, whether he arrived, was stopped, or can't walk at all.</summary>
[Palette("_QEV/Character", "CHA0 Move Character")]
public sealed class Act_MoveCharacter : LatentNode
{
    CharacterMovement? movement;

    public event GraphEventHandler? Reached;

    public bool Out => true;

    public void In(string CharacterName, SceneObject? CharacterObject, SceneObject? WayPoint)
    {
        // With no waypoint, or further down with no walker, the call ends in an error and Reached
        // is not raised.
        if (WayPoint.OrNull() == null)
        {
            GraphDebug.Error("Target not specified!");
            return;
        }
        // The player is taken only when neither an object nor a name is given.
        CharacterObject = CharacterObject.OrNull() ?? (CharacterName == "" ? Lookup.Player : null);
        if (CharacterObject != null)
            movement = CharacterObject.Get<CharacterMovement>();
        if (movement.OrNull() == null)
            movement = GameManager.Instance.Characters.Find(CharacterName)?.Object.Get<CharacterMovement>();
        if (movement == null)
        {
            var missing = CharacterObject?.Name ?? (CharacterName == "" ? "Not specified!" : CharacterName);
            GraphDebug.Error($"Character [{missing}] not found, or not movable!");
            return;
        }
        Walk(movement, WayPoint!);
    }

    void Walk(CharacterMovement walker, SceneObject to)
    {
        GameManager.Instance.Logic.DropErrandOf(walker);
        // Subscribed before the walk is asked for, so that an end reported during SetDestination
        // is heard too.
        walker.OnReachedDestination += End;
        // A refused walk is ended by hand, so that the graph still goes on.
        if (!walker.SetDestination(to.Position.X, to.Position.Y))
            End(false);

        // Unsubscribes first, or the character's next walk would finish this node again. The graph
        // is not told whether he arrived, since reached is not passed on.
        void End(bool reached)
        {
            walker.OnReachedDestination -= End;
            Finish(Reached);
        }
    }
}
