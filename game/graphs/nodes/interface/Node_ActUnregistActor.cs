namespace Lantern.Graphs;

/// <summary>Conversations no longer know that person.</summary>
public sealed class Node_ActUnregistActor : GraphLogic
{
    public bool Out => true;

    public void In(string name) => GameManager.Instance.Dialogs.RemoveActor(name);
}
