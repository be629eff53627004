/*
 * Sets an object to be inspected or to react, at once or by a flag for later. In looks for the
 * object by reference and name: one that is found gets its state directly, and one that is only
 * named gets the flag.
 */
using static Lantern.InteractiveObject;

namespace Lantern.Graphs;

/// <summary>Whether an object is looked at or used; one of another room remembers it until that room is loaded.</summary>
[Palette("_QEV/Scene", "SCN0 Set Interactive Object State")]
public sealed class Act_SetInteractiveState : GraphLogic
{
    public enum InteractiveState
    {
        Inspect,
        React,
    }

    public bool Out => true;

    public void In(SceneObject? obj, string ObjectName, InteractiveState state)
    {
        obj = Lookup.Item(obj, ObjectName);
        // Without a name no flag can be formed, so only this case of a missing object is an error.
        if (obj == null && ObjectName == "")
        {
            GraphDebug.Error("Enable Object: Object not found or not specified!");
        }
        else if (obj == null)
        {
            GraphDebug.Log($"Enable Object: Assumed object {ObjectName} is Deactivable in other room.");
            // For an object named DOOR the flag is _DOOR_REACT, true for React and false for
            // Inspect.
            GameManager.Instance.Flags.SetFlagBool($"_{ObjectName}_REACT", state == InteractiveState.React);
        }
        else if (obj.Get<InteractiveObject>() is { } interactive)
        {
            // An object that is present is changed directly, and this node writes no flag for it.
            interactive.SetState(state == InteractiveState.React ? InteractiveStates.React : InteractiveStates.Inspect);
        }
        else
        {
            GraphDebug.Error("The given object is not interactive");
        }
    }
}
