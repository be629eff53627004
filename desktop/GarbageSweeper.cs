namespace Lantern.Desktop;

/// <summary>
/// Making sounds leaves much garbage, and the runtime collects only when more is allocated, which a running room hardly does.
/// So it is collected as soon as such a burst is over.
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

    /// <summary>After each frame, when there is most time until the next.</summary>
    public void Look()
    {
        if (--left > 0)
            return;
        var allocated = GC.GetTotalAllocatedBytes();
        if (allocated - atLastLook < Calm && allocated - atLastSweep > Worth)
            Sweep();
        (left, atLastLook) = (Period, allocated);
    }

    public void Sweep()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        atLastSweep = GC.GetTotalAllocatedBytes();
        Task.Run(GiveBack);
    }

    static async Task GiveBack()
    {
        GC.WaitForPendingFinalizers();
        NativeMemoryTuning.Trim();
        await Task.Delay(lateFrees);
        NativeMemoryTuning.Trim();
    }
}
