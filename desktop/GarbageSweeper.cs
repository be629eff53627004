using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>
/// Making sounds leaves much garbage, and the runtime collects only when more is allocated, which a running room hardly does.
/// So it is collected as soon as such a burst is over, and when a song is.
/// </summary>
sealed class GarbageSweeper
{
    /// <summary>Frames from one look to the next.</summary>
    const int Period = 15;

    /// <summary>Bytes in a period: with fewer, nothing is being made.</summary>
    const long Calm = 200_000;

    /// <summary>Fewer bytes are not worth the few milliseconds.</summary>
    const long Worth = 12_000_000;

    /// <summary>The textures of a room that was left are freed only some pictures later.</summary>
    static readonly TimeSpan lateFrees = TimeSpan.FromSeconds(1.5);

    int left = Period;
    long atLastLook;
    long atLastSweep;
    int songsAtLastSweep;

    /// <summary>After each frame, when there is most time until the next.</summary>
    /// <param name="songsOver">So far.</param>
    public void Look(int songsOver)
    {
        if (--left > 0)
            return;
        ForgetBlurs();
        var allocated = GC.GetTotalAllocatedBytes();
        if (allocated - atLastLook < Calm && (allocated - atLastSweep > Worth || songsOver != songsAtLastSweep))
        {
            Sweep();
            songsAtLastSweep = songsOver;
        }
        (left, atLastLook) = (Period, allocated);
    }

    public void Sweep()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        atLastSweep = GC.GetTotalAllocatedBytes();
        Task.Run(GiveBack);
    }

    /// <summary>Skia keeps what every blur has made, up to 128 MB, but the game keeps its pictures itself and draws none twice.</summary>
    static void ForgetBlurs() => SKGraphics.PurgeResourceCache();

    static async Task GiveBack()
    {
        ForgetBlurs();
        GC.WaitForPendingFinalizers();
        NativeMemoryTuning.Trim();
        await Task.Delay(lateFrees);
        NativeMemoryTuning.Trim();
    }
}
