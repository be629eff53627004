using Lantern.Words;

namespace Lantern.Platform;

/// <summary>The languages that the build speaks. The first is whole: what another one lacks is said in it.</summary>
public sealed class Languages
{
    const string Chosen = "language";

    readonly List<(string Name, TextDatabase Book)> languages = [];
    readonly List<string> sources = [TextDatabase.Everywhere];

    public IEnumerable<string> Names => languages.Select(language => language.Name);

    /// <summary>Whose texts are looked through, in this order: those of the room, of the episode, of everywhere.</summary>
    public IReadOnlyList<string> Sources => sources;

    /// <summary>Remembered across runs. A name that nobody speaks changes nothing.</summary>
    public string Current
    {
        get => Names.Contains(Remembered) ? Remembered : Names.FirstOrDefault("");
        set => World.Current.Machine.Preferences.Set(Chosen, value);
    }

    static string Remembered => World.Current.Machine.Preferences.Get(Chosen);

    public Languages Add(string name, TextDatabase book)
    {
        languages.Add((name, book));
        return this;
    }

    /// <summary>Puts a source before the others.</summary>
    public void Open(string source)
    {
        Close(source);
        sources.Insert(0, source);
    }

    public void Close(string source) => sources.Remove(source);

    /// <summary>A text of everywhere in that language, whichever is spoken.</summary>
    public string? Say(string language, string id) => languages.Find(known => known.Name == language).Book?.Source(TextDatabase.Everywhere)?.Find(id)?.Text;

    /// <summary>Any room, episode or menu has a text of that id.</summary>
    public bool Knows(string id) => languages.Exists(language => language.Book.Sources.Any(source => source.Find(id) != null));

    /// <summary>None when no open source knows the text; else also the source where it was found.</summary>
    public string? Translate(string id, out string? source)
    {
        var current = Current;
        foreach (var (name, book) in languages.OrderByDescending(language => language.Name == current))
        {
            source = sources.Find(source => book.Source(source)?.Find(id) != null);
            if (source != null)
                return book.Source(source)!.Find(id)!.Text;
        }
        source = null;
        return null;
    }
}
