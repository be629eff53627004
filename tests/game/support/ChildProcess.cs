using System.Diagnostics;

namespace Lantern.Tests;

/// <summary>This project once more, as a process that plays one part until it is killed.</summary>
sealed class ChildProcess(params string[] arguments) : IDisposable
{
    readonly Process process = Process.Start(
        new ProcessStartInfo("dotnet", [typeof(ChildProcess).Assembly.Location, .. arguments]) { RedirectStandardOutput = true }
    )!;

    /// <summary>Until it says so; whatever else it says is why it can't.</summary>
    public void Await(string cue)
    {
        if (process.StandardOutput.ReadLine() is var said && said != cue)
            Assert.Fail(said + process.StandardOutput.ReadToEnd());
    }

    /// <summary>Sends SIGTERM, and waits for the end.</summary>
    public void Terminate()
    {
        Process.Start("sh", ["-c", $"kill -TERM {process.Id}"]).WaitForExit();
        process.WaitForExit();
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }
}
