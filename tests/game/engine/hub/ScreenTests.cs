/*
 * Checks that the game notices by itself when the display changes size, and that the camera then
 * keeps its picture in shape. The display gets two resolutions before the start, one for the
 * window and one for the full screen. The test switches over without telling the hub, then counts
 * style events and reads the camera's viewport.
 */
namespace Lantern.Tests;

/// <summary>A browser goes to full screen and back without telling.</summary>
public sealed class ScreenTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    static GameManager Hub => GameManager.Instance;

    public void Dispose() => lodging.Dispose();

    [Theory]
    [InlineData(2560, 1080, .125f, .75f)]
    [InlineData(1920, 1080, 0, 1)]
    [InlineData(1600, 1200, 0, 1)]
    public void The_picture_keeps_its_shape_on_a_wide_screen(int width, int height, float left, float part)
    {
        lodging.Start("episodes=EP9\nsavegame=false", Machine.Platforms.Web, prepare: () => World.Current.Display.Resolutions = [(800, 600), (width, height)]);
        PlainRoom.Build("ep9_hall");
        TestWorld.Enter("ep9_hall");
        var camera = new SceneObject("camera").Add(new Camera());
        World.Current.Load(camera.Object);
        var styles = 0;
        Hub.OnGUIStyleSet += _ => styles++;

        World.Current.Display.FullScreen = true;
        World.Current.Run(3 / 60f);
        // After three frames the screen has its new width but the hub has not reacted yet. Three
        // more frames bring one event, not one per frame.
        Assert.Equal((width, 0), (Screen.Width, styles));
        World.Current.Run(3 / 60f);
        Assert.Equal(1, styles);
        Assert.Equal((left, part), (camera.Viewport.X, camera.Viewport.Width));
    }
}
