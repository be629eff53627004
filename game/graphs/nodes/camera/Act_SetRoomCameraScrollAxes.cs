namespace Lantern.Graphs;

public sealed class Act_SetRoomCameraScrollAxes : GraphLogic
{
    public bool Out => true;

    public void In(bool scrollYAxis, bool scrollXAxis)
    {
        if (Lookup.RoomCamera is { } camera)
            (camera.ScrollYAxis, camera.ScrollXAxis) = (scrollYAxis, scrollXAxis);
    }
}
