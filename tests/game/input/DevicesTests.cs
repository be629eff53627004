namespace Lantern.Tests;

public sealed class DevicesTests
{
    readonly Devices devices = new();

    [Fact]
    public void A_click_between_two_frames_is_seen_in_both_its_halves()
    {
        var mouse = devices.Mouse;
        mouse.Press();
        mouse.Release();
        mouse.Press();

        List<string> seen = [];
        for (var frame = 0; frame < 4; frame++)
        {
            devices.Sample();
            seen.Add((mouse.WentDown() ? "down" : "") + (mouse.WentUp() ? "up" : ""));
        }

        Assert.Equal(["down", "up", "down", ""], seen);
        Assert.True(mouse.IsDown());
    }

    [Fact]
    public void A_finger_is_followed_by_its_number_and_by_the_mouse()
    {
        var touches = devices.Touches;
        touches.Begin(9041, 10, 20);
        touches.Move(9041, 30, 20);
        touches.End(9041);
        devices.Sample();
        Assert.Equal((0, TouchPhase.Began), (touches[0].FingerId, touches[0].Phase));
        Assert.True(devices.Mouse.WentDown());

        touches.Begin(9042, 500, 500);
        devices.Sample();
        Assert.Equal([TouchPhase.Ended, TouchPhase.Began], [touches[0].Phase, touches[1].Phase]);
        Assert.Equal(new(30, 20), devices.Mouse.Position);

        touches.End(9042);
        devices.Sample();
        devices.Sample();
        Assert.Equal(0, touches.Count);
        Assert.False(devices.Mouse.Hovers);
    }

    [Theory]
    [InlineData(.2f, 0)]
    [InlineData(-.24f, 0)]
    [InlineData(.625f, .5f)]
    [InlineData(-1, -1)]
    public void A_worn_stick_rests(float value, float felt)
    {
        var pad = devices.Pad;
        pad.Layout = new(new Dictionary<string, PadButton[]>(), new Dictionary<string, PadAxis> { ["across"] = PadAxis.LeftX });

        pad.Lean("across", value);

        Assert.Equal(felt, pad.Axis("across"), 3);
    }

    [Fact]
    public void Nothing_stays_held_when_the_window_goes()
    {
        devices.Keys.Press(Key.Space);
        devices.Touches.Begin(1, 5, 5);
        devices.Sample();

        devices.LetGo();
        devices.Sample();

        Assert.False(devices.Keys.IsDown(Key.Space));
        Assert.Equal(TouchPhase.Cancelled, devices.Touches[0].Phase);
    }
}
