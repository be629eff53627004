/*
 * Turns the player towards an object by way of his CharacterMovement. Without an object it warns
 * and does not turn him; without a player it does nothing and logs nothing.
 */
namespace Lantern.Graphs;

/// <summary>Turns the player character.</summary>
[Palette("_QEV/Character", "CHA0 Player Look At Element")]
public sealed class Act_LookAtObject : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? ObjectToLook)
    {
        ObjectToLook = ObjectToLook.OrNull();
        if (ObjectToLook == null)
            GraphDebug.Warning("No object has been setted!");
        else
            Lookup.Player?.Get<CharacterMovement>()?.LookAt(ObjectToLook);
    }
}
