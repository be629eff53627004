/*
 * Points the room camera at an object.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "CAM0 Camera Follow Object")]
public sealed class Act_CameraFollowObject : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? obj, bool Inmediate)
    {
        if (Lookup.RoomCamera is not { } camera)
        {
            GraphDebug.Log("Camera Follow Object: Camera not specified!");
            return;
        }
        obj = obj.OrNull();
        if (obj == null)
            GraphDebug.Log("Camera Follow Object: Object not specified!");
        // A missing object is logged but does not end the call: SetTarget then gets null. Only a
        // missing camera returns early.
        camera.SetTarget(obj, Inmediate);
    }
}
