namespace Lantern.Tests;

/// <summary>The words of every language but English.</summary>
public sealed class LanguageTests
{
    /// <summary>Whoever switches sees no word of English in menus and frames.</summary>
    [Fact]
    public void Every_language_has_all_texts_of_the_interface()
    {
        var english = TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes"));
        foreach (var folder in Directory.GetDirectories(Path.Combine(AppContext.BaseDirectory, "languages")))
        {
            var book = TextDatabase.Read(folder);
            Assert.Empty(book.Complaints);
            Assert.Equal(Ids(english), Ids(book));
        }

        static IEnumerable<string> Ids(TextDatabase book) => book.Source(TextDatabase.Everywhere)!.Terms.Select(term => term.Id).Order();
    }
}
