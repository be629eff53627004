using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lantern.Tests;

/// <summary>Has the player's folder, in a process of its own.</summary>
static class ClaimProcess
{
    const int SetDescriptorFlags = 2;

    /// <summary>On Linux, a second process then has all its files open, as a message box does, and outlives it by some seconds.</summary>
    public static void ClaimAndLeaveCopy(string folder)
    {
        var files = new Machine(folder).Files;
        var isClaimed = files.Claim();
        if (OperatingSystem.IsLinux())
        {
            var open = Directory.GetFiles("/proc/self/fd").Single(file => new FileInfo(file).LinkTarget == Path.Combine(folder, "lock"));
            _ = fcntl(int.Parse(Path.GetFileName(open)), SetDescriptorFlags, 0);
            Process.Start("sleep", "8");
        }
        Console.WriteLine(isClaimed ? "claimed" : "refused");
        Thread.Sleep(Timeout.Infinite);
        GC.KeepAlive(files);
    }

    [DllImport("libc")]
    static extern int fcntl(int file, int command, int flags);
}
