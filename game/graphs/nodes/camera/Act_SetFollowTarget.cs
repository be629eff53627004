/*
 * Sets the target of the FollowForwardCamera on the main camera, and logs when there is none.
 */
namespace Lantern.Graphs;

/// <summary>For rooms whose camera looks ahead of the walker.</summary>
[Palette("_QEV/Scene", "CAM0 Camera Set Follow")]
public sealed class Act_SetFollowTarget : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, bool resetOrientation)
    {
        obj = obj.OrNull();
        if (obj == null)
            GraphDebug.Log("Camera Follow Object: Object not specified!");
        // Reached without an object too, in which case SetTarget is given null.
        if (Camera.Main?.Get<FollowForwardCamera>() is { } camera)
            camera.SetTarget(obj, resetOrientation);
        else
            GraphDebug.Log("Camera Follow Object: Camera not specified!");
    }
}
