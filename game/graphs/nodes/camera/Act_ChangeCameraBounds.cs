/*
 * Gives the room camera a new bounds object; if either is missing, it logs an error and changes
 * nothing.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "CAM0 Change Camera Bounds")]
public sealed class Act_ChangeCameraBounds : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? CameraBounds)
    {
        if (CameraBounds.OrNull() == null)
        {
            GraphDebug.Error("No Camera Bounds found!");
        }
        else if (Lookup.RoomCamera is { } camera)
        {
            // Assigned first, so that PrecalcBounds runs with the new object in place.
            camera.BoundObject = CameraBounds;
            camera.PrecalcBounds();
        }
        else
        {
            GraphDebug.Error("This camera don't have a RoomCamera component attached!");
        }
    }
}
