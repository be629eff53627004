using System.Text;

namespace Lantern.Platform;

/// <summary>
/// The player's own files. A text is written beside the old one, flushed to the disk and moved over it: whenever the power fails,
/// the old or the new one is there, whole. Disks are slow, so that happens behind the game's back; readers see the new text at once.
/// </summary>
public sealed class UserFiles
{
    /// <summary>The text before the newest.</summary>
    const string Last = ".last";
    const string Damaged = ".damaged";

    readonly Lock door = new();
    readonly Dictionary<string, byte[]?> waiting = [];
    Task writing = Task.CompletedTask;
    string? failure;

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

    /// <summary>
    /// What a text says. One that can't be read is set aside under another name, and the one that was there before it takes its place.
    /// </summary>
    /// <param name="read">Fails when anything is wrong with the text.</param>
    public T? Read<T>(string name, Func<string, T> read)
        where T : class
    {
        if (!Exists(name))
            return null;
        try
        {
            var text = Encoding.UTF8.GetString(Open(name) ?? []);
            // an empty text says nothing, unless it has taken the place of one that did
            return text == "" && !Exists(name + Last) ? null : read(text);
        }
        catch (Exception exception)
        {
            Log.Error($"{name} can't be read and is set aside: {exception.Message}");
        }
        return SetAside(name) ? Read(name, read) : null;
    }

    /// <inheritdoc cref="ReadText"/>
    public byte[]? Read(string name)
    {
        try
        {
            return Open(name);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} can't be opened: {exception.Message}");
            return null;
        }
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

    public void WriteText(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    public void Write(string name, byte[] bytes) => Keep(name, bytes);

    public void Delete(string name)
    {
        Keep(name, null);
        Keep(name + Last, null);
    }

    /// <summary>Returns when all is on the disk.</summary>
    public void Finish()
    {
        Task last;
        lock (door)
            last = writing;
        last.Wait();
    }

    /// <summary>The first time is slow, so it is not left to the first saved game. Nothing stays on the disk.</summary>
    internal void Rehearse()
    {
        const string trial = "trial";
        WriteText(trial, "");
        Delete(trial);
    }

    /// <summary>Once a frame: what has gone wrong behind the game's back.</summary>
    internal void Report()
    {
        if (Interlocked.Exchange(ref failure, null) is { } told)
            Log.Error(told);
    }

    byte[]? Open(string name)
    {
        lock (door)
        {
            if (waiting.TryGetValue(name, out var bytes))
                return bytes;
        }
        return Folder != null && File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;
    }

    /// <summary>By its name alone, for it may be that it can't even be opened.</summary>
    /// <returns>Whether the text before it has taken its place.</returns>
    bool SetAside(string name)
    {
        var number = 1;
        while (Exists($"{name}{Damaged}{number}"))
            number++;
        return Rename(name, $"{name}{Damaged}{number}") && Rename(name + Last, name);
    }

    bool Rename(string name, string to)
    {
        Finish();
        lock (door)
        {
            if (waiting.TryGetValue(name, out var bytes))
                (waiting[to], waiting[name]) = (bytes, null);
            if (Folder == null || bytes != null)
                return bytes != null;
            if (!Exists(name))
                return false;
            waiting.Remove(to);
        }
        try
        {
            File.Move(PathOf(name), PathOf(to), overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} can't be moved: {exception.Message}");
            return false;
        }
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
        lock (door)
        {
            if (!IsNewest(name, bytes))
                return;
        }
        try
        {
            if (bytes != null)
                Replace(PathOf(name), bytes);
            else if (File.Exists(PathOf(name)))
                File.Delete(PathOf(name));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            failure = $"{name} can't be kept: {exception.Message}";
            return;
        }
        lock (door)
        {
            if (IsNewest(name, bytes))
                waiting.Remove(name);
        }
    }

    bool IsNewest(string name, byte[]? bytes) => waiting.TryGetValue(name, out var newest) && newest == bytes;

    static void Replace(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = File.Create(beside))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(beside, path, path + Last);
        else
            File.Move(beside, path);
    }

    string PathOf(string name) => Path.Combine(Folder!, name);
}
