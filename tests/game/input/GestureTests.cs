namespace Lantern.Tests;

public sealed class GestureTests
{
    readonly List<string> heard = [];

    public GestureTests() => TestWorld.Clear();

    /// <summary>One finger, that goes so many pixels in each frame. Half an inch is 48 here.</summary>
    [Theory]
    [InlineData(5, 0, "tap")]
    [InlineData(5, 9, "tap")]
    [InlineData(28, 0, "tap")]
    [InlineData(10, 20, "drag starts, no tap, drag")]
    [InlineData(40, 0, "no tap, drag starts, drag")]
    public void A_finger_taps_or_drags(int frames, float pixels, string expected)
    {
        var finger = new SceneObject("finger");
        Listen(finger.Add<TapGesture>(), "tap");
        Listen(finger.Add<DragGesture>(), "drag");
        World.Current.Load(finger);
        var touches = World.Current.Devices.Touches;

        touches.Begin(1, 100, 100);
        for (var frame = 1; frame <= frames; frame++)
        {
            World.Current.Frame();
            touches.Move(1, 100 + pixels * frame, 100);
        }
        touches.End(1);
        World.Current.Run(.1f);

        Assert.Equal(expected.Split(", ").Order(), heard.Where(said => said != "no drag").Order());
    }

    /// <summary>In a window that is late they come in two frames that follow on each other.</summary>
    [Fact]
    public void Two_quick_taps_are_two_in_their_own_places()
    {
        var finger = new SceneObject("finger");
        var (tap, drag) = (finger.Add<TapGesture>(), finger.Add<DragGesture>());
        tap.OnGestureRecognized += _ => heard.Add("tap");
        World.Current.Load(finger);
        var touches = World.Current.Devices.Touches;

        touches.Begin(1, 100, 100);
        touches.End(1);
        World.Current.Frame();
        World.Current.Frame();
        touches.Begin(2, 700, 300);
        touches.End(2);
        World.Current.Run(.1f);

        Assert.Equal(["tap", "tap"], heard);
        Assert.Equal(new(700, 300), drag.InputPosition());
    }

    void Listen(Gesture gesture, string name)
    {
        gesture.OnGestureRecognized += _ => heard.Add(name);
        gesture.OnGestureFailed += _ => heard.Add("no " + name);
        if (gesture is DragGesture)
            gesture.OnGestureStart += _ => heard.Add("drag starts");
    }
}
