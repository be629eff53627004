using System.Text;

namespace Lantern.Platform;

/// <summary>
/// The player's own files. A text is written beside the old one, flushed to the disk and moved over it: whenever the power fails,
/// the old or the new one is there, whole. Disks are slow, so that happens behind the game's back; readers see the new text at once.
/// </summary>
public sealed class UserFiles
{
    readonly Lock door = new();
    readonly Dictionary<string, byte[]?> waiting = [];
    Task writing = Task.CompletedTask;

    internal UserFiles(string? folder)
    {
        Folder = folder;
        if (folder != null)
            AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();
    }

    /// <summary>Without one, everything is forgotten at the end of the run.</summary>
    public string? Folder { get; }

    /// <summary>None when there is no such file.</summary>
    public string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public void WriteText(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="ReadText"/>
    public byte[]? Read(string name)
    {
        lock (door)
        {
            if (waiting.TryGetValue(name, out var bytes))
                return bytes;
        }
        return Folder != null && File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;
    }

    public bool Exists(string name)
    {
        lock (door)
        {
            if (waiting.TryGetValue(name, out var bytes))
                return bytes != null;
        }
        return Folder != null && File.Exists(PathOf(name));
    }

    public void Write(string name, byte[] bytes) => Keep(name, bytes);

    public void Delete(string name) => Keep(name, null);

    /// <summary>Returns when all is on the disk.</summary>
    public void Finish()
    {
        Task last;
        lock (door)
            last = writing;
        last.Wait();
    }

    void Keep(string name, byte[]? bytes)
    {
        lock (door)
        {
            waiting[name] = bytes;
            if (Folder != null)
                writing = writing.ContinueWith(_ => CarryOut(name, bytes), TaskScheduler.Default);
        }
    }

    void CarryOut(string name, byte[]? bytes)
    {
        try
        {
            if (bytes == null)
                File.Delete(PathOf(name));
            else
                Replace(PathOf(name), bytes);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} can't be kept: {exception.Message}");
            return;
        }
        lock (door)
        {
            if (waiting.TryGetValue(name, out var latest) && latest == bytes)
                waiting.Remove(name);
        }
    }

    static void Replace(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = File.Create(beside))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    string PathOf(string name) => Path.Combine(Folder!, name);
}
