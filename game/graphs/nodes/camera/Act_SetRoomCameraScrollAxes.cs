/*
 * Sets both scroll switches of the room camera, if there is one; the Y switch is the first
 * argument.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "CAM0 Set Room Camera Scroll Axes")]
public sealed class Act_SetRoomCameraScrollAxes : GraphLogic
{
    public bool Out => true;

    public void In(bool scrollYAxis, bool scrollXAxis)
    {
        if (Lookup.RoomCamera is { } camera)
            (camera.ScrollYAxis, camera.ScrollXAxis) = (scrollYAxis, scrollXAxis);
    }
}
