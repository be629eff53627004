namespace Lantern.Tests;

/// <summary>Texts from the writer's file to the screen and to the translator.</summary>
public sealed class TextDatabaseTests
{
    const string Hall = """
        // The hall.

        // A clock.
        CLOCK_DESC: It has
          stopped.
        LETTER:
          Sir,

          we leave. \
          M.
        ...: (silence)
        """;

    static readonly TextDatabase book = TextDatabase.Read([
        ("ep9/ep9_hall/hall.texts", Hall),
        ("ep9/ep9_hall/porter.talk", "== ep9_porter (1)\nevent BELL\nif RICH\n  Porter 1: Yes?"),
        ("ep9/items/items.texts", "KEY: Key"),
        ("ui/menu.texts", "PLAY: Play"),
    ]);

    [Theory]
    [InlineData("CLOCK_DESC", "ep9_hall", "It has stopped.")]
    [InlineData("LETTER", "ep9_hall", "Sir,\n\nwe leave.\nM.")]
    [InlineData("...", "ep9_hall", "(silence)")]
    [InlineData("CLOCK_DESC", "ep9_attic", null)]
    [InlineData("KEY", "ep9_attic", "Key")]
    [InlineData("PLAY", "ep8_attic", "Play")]
    public void A_room_hears_its_own_texts_its_episodes_and_those_of_everywhere(string id, string room, string? text) =>
        Assert.Equal(text, book.Find(id, room)?.Text);

    [Fact]
    public void Quotes_are_typed_plainly_and_read_as_in_a_book()
    {
        const string Typed = """
            SAID: "Don't," he said ("please").
            """;
        Assert.Equal("“Don’t,” he said (“please”).", TextDatabase.Read([("ui/said.texts", Typed)]).Find("SAID", "ep8_attic")?.Text);
    }

    [Fact]
    public void A_translator_gets_every_text_with_its_comment()
    {
        const string Expected = """
            <translation>
              <episode id="EP9">
                <bundle id="EP9_HALL">
                  <!-- The hall. A clock. -->
                  <string id="CLOCK_DESC">It has stopped.</string>
                  <string id="LETTER">Sir,

            we leave.
            M.</string>
                  <string id="...">(silence)</string>
                  <string id="EP9_PORTER_1">Yes?</string>
                </bundle>
                <bundle id="EP9">
                  <string id="KEY">Key</string>
                </bundle>
              </episode>
              <episode id="UI">
                <bundle id="UI">
                  <string id="PLAY">Play</string>
                </bundle>
              </episode>
            </translation>
            """;
        Assert.Equal(Expected, Package.Of(book).ToString().ReplaceLineEndings("\n"));
    }

    [Fact]
    public void The_game_and_its_words_must_agree()
    {
        var check = new WordCheck(book);
        check.Shows("CLOCK_DESC", Frame.Label, "ep9_hall", "a.cs:1");
        check.Shows("CLOCK_DESC", Frame.Thought, "ep9_attic", "a.cs:2");
        check.Shows("CLOCK_DSC", Frame.Thought, "ep9_hall", "a.cs:3");
        check.Shows("LETTER", Frame.Label, "ep9_hall", "a.cs:4");
        check.Holds("ep9_porter", "ep9_attic", "a.cs:5");
        Assert.Equal(
            [
                "a.cs:2 shows CLOCK_DESC, which only ep9_hall hears",
                "a.cs:3 shows CLOCK_DSC, which nobody wrote",
                "ep9/ep9_hall/hall.texts:6 LETTER takes 4 lines of 22 letters; Label has 1",
                "a.cs:5 holds the conversation ep9_porter, which only ep9_hall hears",
                "ep9/ep9_hall/hall.texts:11 ... is never shown",
                "ep9/ep9_hall/porter.talk:1 ep9_porter is never held",
                "ep9/ep9_hall/porter.talk:3 asks for RICH, which nobody sets",
            ],
            check.Complaints()
        );
    }
}
