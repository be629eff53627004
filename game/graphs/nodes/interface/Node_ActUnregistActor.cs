namespace Lantern.Graphs;

/// <summary>Conversations no longer know that person.</summary>
[Palette("_QEV", "Remove an actor from the actor list")]
public sealed class Node_ActUnregistActor : GraphLogic
{
    public bool Out => true;

    public void In(string name) => GameManager.Instance.Dialogs.RemoveActor(name);
}
