/*
 * Hands the target to the player's LookAt even when it is null, where Act_LookAtObject would stop
 * with a warning.
 */
namespace Lantern.Graphs;

/// <summary>Turns the player character.</summary>
[Palette("_QEV/Character", "CHA0 Player Look At door")]
public sealed class Act_LookAtDoor : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? ObjectToLook) => Lookup.Player?.Get<CharacterMovement>()?.LookAt(ObjectToLook.OrNull());
}
