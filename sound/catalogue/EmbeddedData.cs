using System.Reflection;

namespace Lantern.Sound;

/// <summary>The text files of `data`, which are carried inside the library.</summary>
static class EmbeddedData
{
    static readonly Assembly Library = typeof(EmbeddedData).Assembly;

    public static IEnumerable<string> Folders => Library.GetManifestResourceNames().Select(file => file.Split('/')[0]).Distinct();

    public static IEnumerable<string> Files(string folder) => Library.GetManifestResourceNames().Where(file => file.StartsWith(folder + "/"));

    /// <summary>The lines that say something. No file is an empty one.</summary>
    public static IReadOnlyList<TextLine> Read(string file)
    {
        using var stream = Library.GetManifestResourceStream(file);
        return stream == null ? [] : Lines(file, new StreamReader(stream).ReadToEnd());
    }

    public static IReadOnlyList<TextLine> Lines(string file, string text) =>
        [.. text.Split('\n').Select((line, i) => new TextLine(file, i + 1, line.Trim())).Where(line => line.Text != "" && !line.Text.StartsWith('#'))];
}
