namespace Lantern.Tests;

/// <summary>The game's own words.</summary>
public sealed class GameTextTests
{
    static readonly TextDatabase book = TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes"));

    [Fact]
    public void Nothing_is_wrong_in_any_file() => Assert.Empty(new WordCheck(book).Complaints());

    /// <summary>Whatever is picked and whatever is known: flags change at random while somebody talks at random.</summary>
    [Fact]
    public void Every_conversation_comes_to_an_end()
    {
        var chance = new Random(1);
        foreach (var episode in book.Sources.Select(source => source.Episode).Distinct())
        {
            foreach (var conversation in book.ConversationsOf(episode).Conversations)
            {
                var flags = conversation.entries.SelectMany(entry => entry.VariableCheck.Split(',')).Distinct().ToArray();
                for (var time = 0; time < 50; time++)
                {
                    var talk = new Talk(book, episode, chance.Next);
                    talk.Flags.UnionWith(flags.Where(_ => chance.Next(2) == 0));
                    Assert.True(talk.Hold(conversation.Title), $"{conversation.Title}: {string.Join("\n", talk.Heard.TakeLast(5))}");
                }
            }
        }
    }
}
