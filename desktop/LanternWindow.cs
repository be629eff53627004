using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lantern.Desktop;

/// <summary>Runs a world in a window: it draws what is seen, plays what sounds, and hands on what the player does.</summary>
public class LanternWindow : Game
{
    readonly World world;
    readonly GraphicsDeviceManager graphics;
    readonly Darkroom darkroom = new();
    readonly Sight sight;
    readonly Speakers speakers;
    readonly Hands hands;
    readonly Pace pace = new();
    Easel easel = null!;

    /// <summary>When the same picture is shown once more, though nothing moves: nobody tells when a window was uncovered.</summary>
    double due;
    double rest;

    public LanternWindow(World world)
    {
        this.world = world;
        graphics = new(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = world.Display.Width,
            PreferredBackBufferHeight = world.Display.Height,
            PreferredDepthStencilFormat = DepthFormat.None,
            IsFullScreen = world.Display.FullScreen,
            HardwareModeSwitch = false,
        };
        // the pace is kept here
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = "Lantern House";
        Window.ClientSizeChanged += (_, _) => Measure();
        sight = new(darkroom);
        hands = new(world.Devices, Window);
        speakers = new(world.Sound.Mixer);
        world.Sound.IsHeard = true;
        world.Display.Change = Resize;
        _ = Paper.Prepare();
    }

    /// <summary>Saves a picture of itself after so many seconds of play, and closes.</summary>
    public (float Seconds, string File)? Portrait { get; set; }

    protected override void LoadContent()
    {
        easel = new(GraphicsDevice);
        Measure();
        world.Display.Resolutions = [.. GraphicsAdapter.DefaultAdapter.SupportedDisplayModes.Select(mode => (mode.Width, mode.Height)).Distinct().Order()];
    }

    protected override void Update(GameTime time)
    {
        var frames = pace.Wait();
        speakers.Update(frames * World.FrameSeconds);
        if (!darkroom.IsReady(world))
        {
            // time stands still while a room is being baked: nothing of its first moments is lost
            return;
        }
        hands.Feed();
        IsMouseVisible = world.Devices.Mouse.CursorVisible;
        for (; frames > 1 && !world.Machine.HasQuit; frames--)
            world.Frame();
        world.Play();
        isOpen = true;
        if (world.Machine.HasQuit)
            Exit();
    }

    /// <summary>A frame has been played, and its picture is still to be taken.</summary>
    bool isOpen;

    protected override bool BeginDraw()
    {
        if (!isOpen)
            return false;
        sight.Take(world, world.Display.Width, world.Display.Height);
        if (easel.HasChanged(sight.Prints, world.Display.Width, world.Display.Height))
            (due, rest) = (0, 0);
        if (world.RealTime >= due && base.BeginDraw())
            return true;
        Close();
        return false;
    }

    protected override void Draw(GameTime time)
    {
        easel.Draw(sight.Prints);
        easel.Show();
        due = world.RealTime + rest;
        rest = Math.Min(1, 2 * rest + .01);
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        Close();
    }

    void Close()
    {
        if (Portrait is { } portrait && world.RealTime >= portrait.Seconds)
        {
            easel.Save(portrait.File);
            Exit();
        }
        isOpen = false;
        world.EndFrame();
    }

    protected override void OnDeactivated(object sender, EventArgs arguments) => world.Devices.LetGo();

    protected override void Dispose(bool disposing)
    {
        easel?.Dispose();
        darkroom.Dispose();
        speakers.Dispose();
        base.Dispose(disposing);
    }

    void Measure()
    {
        var window = GraphicsDevice.PresentationParameters.Bounds;
        var (width, height) = (Math.Max(16, window.Width), Math.Max(9, window.Height));
        (world.Display.Width, world.Display.Height, world.Display.FullScreen) = (width, height, graphics.IsFullScreen);
        darkroom.Height = Math.Min(height, width * Scene.Height / Scene.View);
    }

    void Resize(int width, int height, bool full)
    {
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight, graphics.IsFullScreen) = (width, height, full);
        graphics.ApplyChanges();
        Measure();
    }
}
