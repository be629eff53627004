/*
 * Sets the room camera's top speeds and accelerations, all four on each call: In(XMaxSpeed: 6)
 * also writes 5, 2.5 and 4 to the others.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Scene", "CAM0 Set Room Camera Params")]
public sealed class Act_SetRoomCameraParameters : GraphLogic
{
    public bool Out => true;

    public void In(float XMaxSpeed = 3, float XAcceleration = 5, float YMaxSpeed = 2.5f, float YAcceleration = 4)
    {
        if (Lookup.RoomCamera is not { } camera)
            return;
        (camera.XMaxSpeed, camera.XAcceleration) = (XMaxSpeed, XAcceleration);
        (camera.YMaxSpeed, camera.YAcceleration) = (YMaxSpeed, YAcceleration);
    }
}
