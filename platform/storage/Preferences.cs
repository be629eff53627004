using System.Text.Json;

namespace Lantern.Platform;

/// <summary>Texts by key, all in one file; what is set is written at once.</summary>
public sealed class Preferences
{
    const string File = "preferences";

    readonly UserFiles files;
    readonly Lazy<Dictionary<string, string>> texts;

    internal Preferences(UserFiles files)
    {
        this.files = files;
        texts = new(Read);
    }

    public bool Has(string key) => texts.Value.ContainsKey(key);

    /// <summary>An empty text when nothing is kept under that key.</summary>
    public string Get(string key) => texts.Value.GetValueOrDefault(key, "");

    public void Set(string key, string text)
    {
        if (texts.Value.TryGetValue(key, out var old) && old == text)
            return;
        texts.Value[key] = text;
        files.WriteText(File, JsonSerializer.Serialize(texts.Value));
    }

    Dictionary<string, string> Read()
    {
        try
        {
            return files.ReadText(File) is { } text ? JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? [] : [];
        }
        catch (JsonException exception)
        {
            Log.Error($"The preferences can't be read: {exception.Message}");
            return [];
        }
    }
}
