using Lantern.Art;
using Lantern.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>The MonoGame host: runs a world, draws it, plays its mixer and feeds it input.</summary>
public class LanternWindow : Game
{
    internal const string Name = "Lantern House";

    /// <summary>Seconds of sound that lie ready while a scene is built, and while its pictures are hung.</summary>
    const double Change = .25;

    /// <summary>Under which the player's machine remembers it.</summary>
    const string FullScreen = "FULLSCREEN";

    readonly BackgroundStartup startup;
    readonly GraphicsDeviceManager graphics;
    readonly FramePacer pacer = new();
    readonly GarbageSweeper sweeper = new();
    (int Width, int Height) windowed = (BackgroundStartup.Width, BackgroundStartup.Height);
    DrawList drawList = null!;
    Compositor compositor = null!;
    InputBridge? input;
    Speakers? speakers;
    Task<SKImage>? icon;

    /// <summary>A frame has been played, and its picture is still to be taken.</summary>
    bool isOpen;

    /// <summary>A room is being baked, or has just been.</summary>
    bool isChanging;

    /// <param name="open">Builds the world and its first scene, on another core while the window opens.</param>
    public LanternWindow(Func<World> open)
        : this(new BackgroundStartup(open)) { }

    LanternWindow(BackgroundStartup startup)
    {
        this.startup = startup;
        if (!Sdl.HasDisplay)
            throw new StartException("There is no display to open a window on.");
        graphics = new(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = windowed.Width,
            PreferredBackBufferHeight = windowed.Height,
            PreferredDepthStencilFormat = DepthFormat.None,
            HardwareModeSwitch = false,
        };
        graphics.PreparingDeviceSettings += (_, settings) =>
            settings.GraphicsDeviceInformation.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        // the pace is kept here
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = Name;
    }

    /// <summary>Saves a picture of itself after so many seconds of play, and closes.</summary>
    public (float Seconds, string File)? Screenshot { get; set; }

    /// <summary>Asked when the player closes it. Without one it closes.</summary>
    public Func<bool>? MayClose { get; init; }

    /// <summary>None while it is being built.</summary>
    protected World? World { get; private set; }

    TextureBaker Baker => startup.Baker;
    bool IsScreenshotDue => World!.RealTime >= Screenshot?.Seconds;

    /// <summary>Until it is closed.</summary>
    public new void Run()
    {
        try
        {
            base.Run();
        }
        catch (NoSuitableGraphicsDeviceException exception)
        {
            throw new StartException($"The window can't be drawn in: this machine offers no OpenGL. ({exception.Message})");
        }
    }

    protected override void LoadContent()
    {
        compositor = new(GraphicsDevice);
        World = startup.Wait();
        drawList = new(Baker);
        Baker.HandOver = compositor.TakeOver;
    }

    protected override void Update(GameTime time)
    {
        Measure();
        if (input == null)
        {
            // the first frame was played while the window opened
            isOpen = Baker.IsReady(World!);
            if (!isOpen)
                pacer.Wait();
            return;
        }
        var frames = pacer.Wait();
        speakers!.Update(frames * World.FrameSeconds);
        // time stands still while a room is being baked: nothing of its first moments is lost
        if (!Baker.IsReady(World!))
        {
            isChanging = true;
            return;
        }
        input.Feed();
        IsMouseVisible = World!.Devices.Mouse.CursorVisible;
        if (isChanging)
            speakers.Bridge(Change);
        World.Update();
        for (; frames > 1 && !World.Machine.HasQuit && !World.IsAboutToLoad; frames--)
        {
            World.EndFrame();
            World.Update();
        }
        isOpen = true;
        if (World.Machine.HasQuit)
            Exit();
    }

    protected override bool BeginDraw()
    {
        if (!isOpen)
            return false;
        var display = World!.Display;
        drawList.Take(World, display.Width, display.Height);
        if (IsScreenshotDue)
            compositor.Forget();
        if (compositor.HasChanged(drawList.Commands, display.Width, display.Height) && base.BeginDraw())
            return true;
        FinishFrame();
        return false;
    }

    protected override void Draw(GameTime time)
    {
        compositor.Draw(drawList.Commands);
        if (!IsScreenshotDue)
            return;
        compositor.Save(Screenshot!.Value.File);
        Exit();
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        OnShown();
        compositor.Shown();
        FinishFrame();
    }

    /// <summary>A new picture is in the window.</summary>
    protected virtual void OnShown() { }

    protected override void OnDeactivated(object sender, EventArgs arguments) => World?.Devices.LetGo();

    protected override void OnExiting(object sender, ExitingEventArgs arguments)
    {
        arguments.Cancel = World is { Machine.HasQuit: false } && MayClose?.Invoke() == false;
        base.OnExiting(sender, arguments);
    }

    protected override void Dispose(bool disposing)
    {
        SdlEvents.Received -= Hear;
        compositor?.Dispose();
        input?.Dispose();
        speakers?.Dispose();
        base.Dispose(disposing);
        // last, for it waits for rooms that are being drawn, and nobody should see the window hang
        Baker.Dispose();
    }

    /// <summary>All that the first picture need not wait for.</summary>
    void Settle(World world)
    {
        Task.Run(Paper.Prepare);
        world.BuildsAhead = true;
        input = new(world.Devices, Window);
        speakers = new(world.Sound.Mixer);
        icon = Task.Run(() => CursorRenderer.Make(Items.Lantern(), 128, .9f, lit: true));
        SdlEvents.Received += Hear;
        Sdl.SDL_SetWindowMinimumSize(Window.Handle, 480, 270);
        world.Display.Change = Resize;
        world.Display.Dpi = Sdl.Dpi(Window.Handle) ?? world.Display.Dpi;
        world.Display.Resolutions = [.. GraphicsAdapter.DefaultAdapter.SupportedDisplayModes.Select(mode => (mode.Width, mode.Height)).Distinct().Order()];
        if (world.Machine.Preferences.Get(FullScreen) != "")
            Resize(windowed.Width, windowed.Height, full: true);
    }

    void Hear(SdlEvents.Message message)
    {
        if (message.AsksForPicture)
            compositor.Forget();
    }

    void FinishFrame()
    {
        isOpen = false;
        if (input == null)
            Settle(World!);
        if (icon is { IsCompletedSuccessfully: true })
        {
            Sdl.SetIcon(Window.Handle, icon.Result);
            icon = null;
        }
        if (isChanging)
            sweeper.Sweep();
        else
            sweeper.Look(World!.Sound.LargeClipsOver);
        isChanging = World!.IsAboutToLoad;
        if (isChanging)
        {
            speakers!.Bridge(Change);
            NativeMemoryTuning.ReuseLargeBlocks();
        }
        World.EndFrame();
    }

    void Measure()
    {
        var window = GraphicsDevice.PresentationParameters.Bounds;
        var (width, height) = (Math.Max(16, window.Width), Math.Max(9, window.Height));
        var display = World!.Display;
        (display.Width, display.Height, display.FullScreen) = (width, height, graphics.IsFullScreen);
        Baker.Fit(display);
    }

    /// <summary>The whole screen stays in its own mode, and the window comes back as large as it was.</summary>
    void Resize(int width, int height, bool full)
    {
        if (!graphics.IsFullScreen)
            windowed = full ? (World!.Display.Width, World.Display.Height) : (width, height);
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = full ? (screen.Width, screen.Height) : windowed;
        graphics.IsFullScreen = full;
        graphics.ApplyChanges();
        Measure();
        World!.Machine.Preferences.Set(FullScreen, full ? "true" : "");
    }
}
