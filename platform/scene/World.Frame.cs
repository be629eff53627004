namespace Lantern.Platform;

// The frame. Every host plays the same one, always as long.
public sealed partial class World
{
    public const float FrameSeconds = 1 / 60f;

    double time;
    double realTime;

    /// <summary>0 while the game is paused: routines and updates go on, but the game's clock stands still.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The game's clock.</summary>
    public float Time => (float)time;
    public float RealTime => (float)realTime;

    /// <summary>How long the running frame is by the game's clock.</summary>
    public float Step => FrameSeconds * TimeScale;
    public int FrameCount { get; private set; }

    public void Run(float seconds)
    {
        for (var left = (int)MathF.Round(seconds / FrameSeconds); left > 0; left--)
            Frame();
    }

    /// <summary>A whole frame that nobody sees.</summary>
    public void Frame()
    {
        Update();
        EndFrame();
    }

    /// <summary>All that comes before the picture.</summary>
    public void Update()
    {
        FrameCount++;
        time += Step;
        realTime += FrameSeconds;
        UpdateLists.Start();
        if (TimeScale > 0)
            Areas.Step();
        Devices.Sample();
        Pointers.Deliver();
        UpdateLists.Start();
        UpdateLists.Update();
        Routines.Resume();
        UpdateLists.Animate();
        UpdateLists.LateUpdate();
        CarryOutDestroys();
        Overlay.Begin();
        UpdateLists.Overlay();
        Sound.Step();
    }

    /// <summary>What comes after the picture: only here one scene takes the place of another.</summary>
    public void EndFrame()
    {
        Routines.ResumeAtFrameEnd();
        CarryOutDestroys();
        CarryOutLoads();
        Machine.Files.Report();
    }
}
