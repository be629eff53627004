using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lantern.Desktop;

/// <summary>Runs a world in a window: it draws what is seen, plays what sounds, and hands on what the player does.</summary>
public class LanternWindow : Game
{
    const int Width = 1280;
    const int Height = 720;

    readonly Task<World> opening;
    readonly GraphicsDeviceManager graphics;
    readonly Darkroom darkroom = new() { Height = Height };
    readonly Pace pace = new();
    Sight sight = null!;
    Easel easel = null!;
    Hands hands = null!;
    Speakers? speakers;

    /// <summary>A frame has been played, and its picture is still to be taken.</summary>
    bool isOpen;

    /// <summary>When the same picture is shown once more, though nothing moves: nobody tells when a window was uncovered.</summary>
    double due;
    double rest;

    /// <param name="open">Builds the world and its first scene, on another core while the window opens.</param>
    public LanternWindow(Func<World> open)
    {
        _ = Paper.Prepare();
        Fonts.Book.Prepare();
        opening = Task.Run(() =>
        {
            var world = open();
            darkroom.IsReady(world); // into the oven with it
            return world;
        });
        graphics = new(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = Width,
            PreferredBackBufferHeight = Height,
            PreferredDepthStencilFormat = DepthFormat.None,
            HardwareModeSwitch = false,
        };
        graphics.PreparingDeviceSettings += (_, settings) =>
            settings.GraphicsDeviceInformation.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        // the pace is kept here
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = "Lantern House";
    }

    /// <summary>Saves a picture of itself after so many seconds of play, and closes.</summary>
    public (float Seconds, string File)? Portrait { get; set; }

    /// <summary>None while it is being built.</summary>
    protected World? World { get; private set; }

    protected override void LoadContent()
    {
        easel = new(GraphicsDevice);
        easel.Wake();
    }

    protected override void Update(GameTime time)
    {
        var frames = pace.Wait();
        if (World == null && opening.IsCompleted)
            Enter(opening.GetAwaiter().GetResult());
        if (World == null)
            return;
        speakers!.Update(frames * World.FrameSeconds);
        // time stands still while a room is being baked: nothing of its first moments is lost
        if (!darkroom.IsReady(World))
            return;
        hands.Feed();
        IsMouseVisible = World.Devices.Mouse.CursorVisible;
        for (; frames > 1 && !World.Machine.HasQuit; frames--)
            World.Frame();
        World.Play();
        isOpen = true;
        if (World.Machine.HasQuit)
            Exit();
    }

    protected override bool BeginDraw()
    {
        if (!isOpen)
            return false;
        var display = World!.Display;
        sight.Take(World, display.Width, display.Height);
        if (easel.HasChanged(sight.Prints, display.Width, display.Height))
            (due, rest) = (0, 0);
        if (World.RealTime >= due && base.BeginDraw())
            return true;
        Close();
        return false;
    }

    protected override void Draw(GameTime time)
    {
        easel.Draw(sight.Prints);
        easel.Show();
        due = World!.RealTime + rest;
        rest = Math.Min(1, 2 * rest + .01);
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        Close();
    }

    protected override void OnDeactivated(object sender, EventArgs arguments) => World?.Devices.LetGo();

    protected override void Dispose(bool disposing)
    {
        easel?.Dispose();
        darkroom.Dispose();
        hands?.Dispose();
        speakers?.Dispose();
        base.Dispose(disposing);
    }

    void Enter(World world)
    {
        World = world;
        sight = new(darkroom);
        hands = new(world.Devices, Window);
        speakers = new(world.Sound.Mixer);
        world.Sound.IsHeard = true;
        world.Display.Change = Resize;
        world.Display.Resolutions = [.. GraphicsAdapter.DefaultAdapter.SupportedDisplayModes.Select(mode => (mode.Width, mode.Height)).Distinct().Order()];
        Window.ClientSizeChanged += (_, _) => Measure();
        Measure();
    }

    void Close()
    {
        isOpen = false;
        if (Portrait is { } portrait && World!.RealTime >= portrait.Seconds)
        {
            easel.Save(portrait.File);
            Exit();
        }
        World!.EndFrame();
    }

    void Measure()
    {
        var window = GraphicsDevice.PresentationParameters.Bounds;
        var (width, height) = (Math.Max(16, window.Width), Math.Max(9, window.Height));
        var display = World!.Display;
        (display.Width, display.Height, display.FullScreen) = (width, height, graphics.IsFullScreen);
        darkroom.Height = Math.Min(height, width * Scene.Height / Scene.View);
    }

    void Resize(int width, int height, bool full)
    {
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight, graphics.IsFullScreen) = (width, height, full);
        graphics.ApplyChanges();
        Measure();
    }
}
