namespace Lantern.Tests;

/// <summary>What is logged while it lives, each line after its level.</summary>
sealed class LogCapture : IDisposable
{
    public LogCapture() => Log.Written += Note;

    public List<string> Lines { get; } = [];

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string message) => Lines.Add($"{level}: {message}");
}
