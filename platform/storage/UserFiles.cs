using System.Text;

namespace Lantern.Platform;

/// <summary>
/// The player's own files. A text is written beside the old one, flushed to the disk and moved over it: whenever the power fails,
/// the old or the new one is there, whole. Writes run on a background thread, and one that fails is tried again; readers see the new text at once.
/// </summary>
public sealed partial class UserFiles
{
    /// <summary>The text before the newest.</summary>
    const string Last = ".last";
    const string Damaged = ".damaged";

    /// <summary>A text that this run could do nothing with, and then wrote over.</summary>
    const string Unread = ".unread";

    /// <summary>A backup or a virus scanner may hold a file for a moment: so often it is tried, with so many milliseconds between.</summary>
    const int OpenAttempts = 10;
    const int OpenPause = 100;

    const int FramesBetweenRetries = 300;

    readonly Lock gate = new();
    readonly HashSet<string> unwritten = [];
    readonly HashSet<string> unread = [];
    readonly Dictionary<string, byte[]?> waiting = [];
    readonly Dictionary<string, string?> deletionMessages = [];
    Task writing = Task.CompletedTask;
    string? failure;
    int frames;

    internal UserFiles(string? folder)
    {
        Folder = folder;
        if (folder != null)
            AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();
    }

    /// <summary>Without one, everything is forgotten at the end of the run.</summary>
    public string? Folder { get; }

    /// <summary>Texts that the disk has refused, and that still wait to be written.</summary>
    public IReadOnlyCollection<string> Refused
    {
        get
        {
            lock (gate)
                return [.. unwritten];
        }
    }

    /// <summary>Something could not be read, or not all of it. Whoever tells the player sets it back.</summary>
    public bool HasFailedToRead { get; set; }

    public bool IsFailing
    {
        get
        {
            lock (gate)
                return unwritten.Count > 0;
        }
    }

    /// <summary>None when there is no such file. An editor may have left a mark of the byte order in it.</summary>
    public string? ReadText(string name)
    {
        if (Read(name) is not { } bytes)
            return null;
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }

    /// <summary>
    /// What a text says. One that can't be parsed is set aside under another name, and the one that was there before it takes its place, or else
    /// what can be saved of it. One that can't be opened stays where it is.
    /// </summary>
    /// <param name="read">Fails when anything is wrong with the text.</param>
    /// <param name="mend">Leaves out what is wrong with it, or fails.</param>
    public T? Read<T>(string name, Func<string, T> read, Func<string, string>? mend = null)
        where T : class
    {
        if (!Exists(name))
            return null;
        if (ReadText(name) is not { } text)
            return Read(name + Last, read, mend);
        if (text == "" && !Exists(name + Last))
        {
            // nothing is left that could be set aside
            HasFailedToRead = true;
            return null;
        }
        try
        {
            return read(text);
        }
        catch (Exception exception)
        {
            Log.Error($"{name} can't be read and is set aside: {exception.Message}");
            HasFailedToRead = true;
        }
        var before = SetAside(name) ? Read(name, read, mend) : null;
        return before ?? (mend == null ? null : Rescue(text, read, mend, mended => WriteText(name, mended)));
    }

    /// <summary>None when nothing of it can be saved.</summary>
    /// <inheritdoc cref="Read{T}"/>
    /// <param name="keep">Is given the mended text.</param>
    public static T? Rescue<T>(string text, Func<string, T> read, Func<string, string> mend, Action<string> keep)
        where T : class
    {
        try
        {
            var mended = mend(text);
            var result = read(mended);
            keep(mended);
            return result;
        }
        catch (Exception exception)
        {
            Log.Information($"Nothing of it can be saved: {exception.Message}");
            return null;
        }
    }

    /// <inheritdoc cref="ReadText"/>
    public byte[]? Read(string name)
    {
        try
        {
            return OpenPatiently(name);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} can't be opened: {exception.Message}");
            HasFailedToRead = true;
            lock (gate)
                unread.Add(name);
            return null;
        }
    }

    public bool Exists(string name)
    {
        lock (gate)
        {
            if (waiting.TryGetValue(name, out var bytes))
                return bytes != null;
        }
        return Folder != null && File.Exists(PathOf(name));
    }

    public void WriteText(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    public void Write(string name, byte[] bytes) => Keep(name, bytes);

    /// <summary>Keeps it under another name as well, before the game writes over it.</summary>
    public void KeepCopy(string name)
    {
        if (Read(name) is { } bytes)
            Write(Numbered(name + Unread), bytes);
    }

    /// <param name="ifRefused">Logged in place of the usual message when the file can't be deleted.</param>
    public void Delete(string name, string? ifRefused = null)
    {
        lock (gate)
            deletionMessages[name] = ifRefused;
        Keep(name, null);
        Keep(name + Last, null);
    }

    /// <summary>Returns when all is on the disk, or has been refused once more.</summary>
    public void Finish()
    {
        Retry();
        Task last;
        lock (gate)
            last = writing;
        last.Wait();
    }

    /// <summary>The first time is slow, so it is not left to the first saved game. Nothing stays on the disk.</summary>
    internal void WarmUp()
    {
        const string trial = "trial";
        WriteText(trial, "");
        Delete(trial);
    }

    /// <summary>Once a frame: logs what has failed on the background thread, and now and then tries it again.</summary>
    internal void Report()
    {
        if (Interlocked.Exchange(ref failure, null) is { } told)
            Log.Error(told);
        if (++frames % FramesBetweenRetries == 0)
            Retry();
    }

    void Retry()
    {
        lock (gate)
        {
            foreach (var name in unwritten.Where(waiting.ContainsKey))
                Keep(name, waiting[name]);
        }
    }

    byte[]? OpenPatiently(string name)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                var bytes = Open(name);
                lock (gate)
                {
                    if (!waiting.ContainsKey(name))
                        unread.Remove(name);
                }
                return bytes;
            }
            catch (IOException) when (attempt < OpenAttempts)
            {
                Thread.Sleep(OpenPause);
            }
        }
    }

    byte[]? Open(string name)
    {
        lock (gate)
        {
            if (waiting.TryGetValue(name, out var bytes))
                return bytes;
        }
        return Folder != null && File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;
    }

    /// <returns>Whether the text before it has taken its place.</returns>
    bool SetAside(string name) => Rename(name, Numbered(name + Damaged)) && Rename(name + Last, name);

    /// <summary>The first such name that is free.</summary>
    string Numbered(string name)
    {
        var number = 1;
        while (Exists($"{name}{number}"))
            number++;
        return $"{name}{number}";
    }

    bool Rename(string name, string to)
    {
        Finish();
        lock (gate)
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
        lock (gate)
        {
            waiting[name] = bytes;
            if (Folder != null)
                writing = writing.ContinueWith(_ => CarryOut(name, bytes), TaskScheduler.Default);
        }
    }

    void CarryOut(string name, byte[]? bytes)
    {
        bool wasRead;
        lock (gate)
        {
            if (!IsNewest(name, bytes))
                return;
            wasRead = !unread.Contains(name);
        }
        try
        {
            if (bytes != null)
                Replace(PathOf(name), bytes, PathOf(wasRead ? name + Last : Numbered(name + Unread)));
            else if (File.Exists(PathOf(name)))
                File.Delete(PathOf(name));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            lock (gate)
            {
                if (unwritten.Add(name))
                    failure = (bytes == null ? deletionMessages.GetValueOrDefault(name) : null) ?? $"{name} can't be kept: {exception.Message}";
            }
            return;
        }
        lock (gate)
        {
            unwritten.Remove(name);
            unread.Remove(name);
            if (IsNewest(name, bytes))
                waiting.Remove(name);
        }
    }

    bool IsNewest(string name, byte[]? bytes) => waiting.TryGetValue(name, out var newest) && newest == bytes;

    /// <param name="backup">Where the old text goes.</param>
    static void Replace(string path, byte[] bytes, string backup)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        using (var file = File.Create(beside))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        if (!File.Exists(path))
            File.Move(beside, path);
        else if (Path.GetDirectoryName(path) == Path.GetDirectoryName(backup))
            File.Replace(beside, path, backup);
        else
        {
            // a link may lead to another disk, and nothing can be moved there in one step
            File.Copy(path, backup, overwrite: true);
            File.Move(beside, path, overwrite: true);
        }
    }

    /// <summary>Where a link leads: whoever has put his records elsewhere finds the new ones there, too.</summary>
    string PathOf(string name)
    {
        var path = Path.Combine(Folder!, name);
        try
        {
            return File.ResolveLinkTarget(path, returnFinalTarget: true)?.FullName ?? path;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return path;
        }
    }
}
