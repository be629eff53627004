namespace Lantern.Graphs;

/// <summary>The kept state of an object, also of one in another room.</summary>
[Palette("_QEV/State", "STA0 State Get")]
public sealed class Act_GetState : GraphLogic
{
    public bool Out => true;

    public void In(string objName, SceneObject? obj, out string State)
    {
        State = "";
        if (Lookup.Item(obj, objName) is { } found)
            State = found.Get<ObjectStates>()?.CurrentState ?? "";
        else if (!ObjectStates.GetStateFromFlag(objName, out State))
            GraphDebug.Log("Object state cannot be retrieved from existing object, nor existing flag.");
    }
}
