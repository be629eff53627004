namespace Lantern.Words;

/// <summary>Everything that is written in the game, read from a folder with one folder per episode and in it one per room.</summary>
public sealed class TextDatabase
{
    /// <summary>The episode of the texts that are heard everywhere: menus and buttons.</summary>
    public const string Everywhere = "ui";

    readonly Dictionary<string, Source> sources = [];
    readonly Dictionary<string, ConversationDatabase> conversations = [];
    readonly List<string> complaints = [];

    TextDatabase() { }

    /// <summary>What is wrong in the files themselves, each with its file and line.</summary>
    public IReadOnlyList<string> Complaints => complaints;
    public IEnumerable<Source> Sources => sources.Values;

    public static TextDatabase Read(string folder)
    {
        var book = new TextDatabase();
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            book.Read(Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllLines(file));
        return book;
    }

    /// <param name="folder">A name for each file, as "ep1/ep1_hall/hall.texts".</param>
    public static TextDatabase Read(IEnumerable<(string File, string Text)> files)
    {
        var book = new TextDatabase();
        foreach (var (file, text) in files)
            book.Read(file, text.ReplaceLineEndings("\n").Split('\n'));
        return book;
    }

    /// <summary>The conversations of an episode; none is an empty database.</summary>
    public ConversationDatabase ConversationsOf(string episode) =>
        conversations.TryGetValue(episode, out var database) ? database : conversations[episode] = new();

    /// <summary>What is written for a room, an episode or everywhere.</summary>
    public Source? Source(string name) => sources.GetValueOrDefault(name);

    /// <summary>What a room of that name hears: its own texts, its episode's, and those of everywhere.</summary>
    public IEnumerable<Source> HeardIn(string room) => new[] { room, EpisodeId.Of(room), Everywhere }.Distinct().Select(Source).OfType<Source>();

    public Term? Find(string id, string room) => HeardIn(room).Select(source => source.Find(id)).FirstOrDefault(term => term != null);

    void Read(string file, string[] lines)
    {
        switch (Path.GetExtension(file))
        {
            case ".texts":
                new TextFile(SourceOf(file), file, complaints).Read(lines);
                break;
            case ".talk":
                foreach (var (place, title, last, steps) in new Screenplay(file, lines, complaints).Conversations())
                {
                    var source = SourceOf(file);
                    var database = ConversationsOf(source.Episode);
                    var conversation = new ConversationRecord(title, source, place);
                    if (database.Add(conversation))
                        ConversationCompiler.Stage(conversation, last, steps, database, complaints);
                    else
                        complaints.Add($"{place} {title} is written already ({database.Find(title)!.Place})");
                }
                break;
        }
    }

    /// <summary>The folder says where words are heard: in one room, or in the whole episode.</summary>
    Source SourceOf(string file)
    {
        var folders = file.Split('/')[..^1];
        var room = folders.LastOrDefault(folder => folder.StartsWith(folders[0] + "_")) ?? folders[0];
        return sources.TryGetValue(room, out var source) ? source : sources[room] = new(folders[0], room);
    }
}
