/*
 * Checks that the room's camera follows a target at once, gradually or not at all, depending on
 * the axes, the speed and the target it is given through three nodes.
 */
namespace Lantern.Tests;

public sealed class CameraNodeTests : NodeTestBase
{
    static SceneObject Trunk => World.Current.Find("INT_TRUNK")!;

    /// <summary>Whether it has moved within the call, and whether it has after three seconds.</summary>
    [Theory]
    [InlineData("jumps", true, true)]
    [InlineData("glides", false, true)]
    [InlineData("may not scroll", false, false)]
    [InlineData("has no speed", false, false)]
    [InlineData("follows nothing", false, false)]
    public void The_camera_goes_to_its_target_as_it_is_told(string how, bool atOnce, bool later)
    {
        var before = Camera.Main!.Object.Position.X;
        new Act_SetRoomCameraScrollAxes().In(scrollYAxis: false, scrollXAxis: how != "may not scroll");
        new Act_SetRoomCameraParameters().In(XMaxSpeed: how == "has no speed" ? 0 : 3);
        new Act_CameraFollowObject().In(how == "follows nothing" ? null : Trunk, Inmediate: how == "jumps");
        Assert.Equal(atOnce, HasMoved());
        World.Current.Run(3);
        Assert.Equal(later, HasMoved());

        // The vertical axis is locked, so X alone is compared, and moving counts from more than
        // one unit to the right.
        bool HasMoved() => Camera.Main!.Object.Position.X > before + 1;
    }
}
