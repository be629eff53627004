namespace Lantern.Graphs;

/// <summary>Turns the player character.</summary>
public sealed class Act_LookAtDoor : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? ObjectToLook) => Lookup.Player?.Get<CharacterMovement>()?.LookAt(ObjectToLook.Living());
}
