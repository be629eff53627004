using System.Text.Json;

namespace Lantern.Platform;

/// <summary>Texts by key, all in one file; what is set is written at once.</summary>
public sealed class Preferences
{
    const string File = "preferences";
    const string Damaged = ".damaged";

    readonly UserFiles files;
    readonly Lazy<Dictionary<string, string>> texts;

    internal Preferences(UserFiles files)
    {
        this.files = files;
        texts = new(() => files.Read(File, Parse) ?? []);
    }

    public bool Has(string key) => texts.Value.ContainsKey(key);

    /// <summary>An empty text when nothing is kept under that key.</summary>
    public string Get(string key) => texts.Value.GetValueOrDefault(key, "");

    /// <summary>What a text says. One that can't be read is set aside under another key, and what can be saved of it takes its place.</summary>
    /// <inheritdoc cref="UserFiles.Read{T}"/>
    public T? Read<T>(string key, Func<string, T> read, Func<string, string> mend)
        where T : class
    {
        if (Get(key) is not { Length: > 0 } text)
            return null;
        try
        {
            return read(text);
        }
        catch (Exception exception)
        {
            Log.Error($"{key} can't be read and is set aside: {exception.Message}");
            files.HasFailedToRead = true;
        }
        KeepCopy(key, Damaged);
        Set(key, "");
        return UserFiles.Rescue(text, read, mend, mended => Set(key, mended));
    }

    /// <summary>Under the key with such an end, and the first number that is free.</summary>
    public void KeepCopy(string key, string end)
    {
        var number = 1;
        while (Has($"{key}{end}{number}"))
            number++;
        Set($"{key}{end}{number}", Get(key));
    }

    public void Set(string key, string text)
    {
        if (texts.Value.TryGetValue(key, out var old) && old == text)
            return;
        texts.Value[key] = text;
        files.Write(File, Written());
    }

    static Dictionary<string, string> Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        return document.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.ToString());
    }

    byte[] Written()
    {
        using var bytes = new MemoryStream();
        using var writer = new Utf8JsonWriter(bytes);
        writer.WriteStartObject();
        foreach (var (key, text) in texts.Value)
            writer.WriteString(key, text);
        writer.WriteEndObject();
        writer.Flush();
        return bytes.ToArray();
    }
}
