/*
 * Checks the writer that shows a text letter by letter: its pace, its line breaks and its ways of
 * being cut short. The constructor builds a sheet with a label and subscribes to the writer's two
 * events, so that each test can compare the visible text with the letters heard and the ends
 * counted.
 */
namespace Lantern.Tests;

/// <summary>Texts that are written letter by letter.</summary>
public sealed class TypewriterTests
{
    readonly LetterByLetterText writer;
    readonly List<char> heard = [];
    int ends;

    public TypewriterTests()
    {
        TestWorld.Open();
        var paper = new SceneObject("paper");
        paper.Add(new Rectangle { Size = new(400, 200) });
        writer = paper.Add(new LetterByLetterText { text = paper.Add(new Label()) });
        World.Current.Load(paper);
        writer.OnCharAppended += heard.Add;
        writer.OnAnimationFinished += _ => ends++;
    }

    string Text => writer.text.Text;

    [Fact]
    public void It_ends_a_pause_after_the_last_letter()
    {
        writer.ShowText("three words");
        Assert.Equal("t", Text);
        // The numbers fit a letter every quarter second, the first at once: 1 + 5 letters after
        // 1.25 seconds, and all 11 after 2.5. At 2.65 the text is whole but its end is still to be
        // announced; at 2.85 it has been.
        World.Current.Run(1.25f);
        Assert.Equal("three ", Text);
        World.Current.Run(1.4f);
        Assert.Equal(("three words", true, 0), (Text, writer.HasFinished, ends));
        World.Current.Run(.2f);
        Assert.Equal(1, ends);
        writer.ShowText("");
        // No time is run here: an empty text ends within the call.
        Assert.Equal(2, ends);
    }

    /// <summary>A word never begins on a line that it will leave.</summary>
    [Fact]
    public void A_word_that_does_not_fit_begins_the_next_line()
    {
        const string text = "a letter for somebody with patience";
        writer.ShowText(text, .01f);
        World.Current.Run(2);
        var lines = Text.Split('\n');
        // Joined without a separator the lines give the old text, so a break is added and takes no
        // space away.
        Assert.Equal(text, string.Concat(lines));
        Assert.True(lines.Length > 1);
        Assert.Equal(lines.Length - 1, heard.Count(letter => letter == '\n'));

        writer.SwapText("another");
        Assert.Equal("another", Text);
        writer.ShowTextFrom("from here on", .25f, 5);
        // Five letters are there from the start and the sixth is written at once.
        Assert.Equal("from h", Text);
        writer.CancelAnimation();
        Assert.Equal(("from here on", true), (Text, writer.HasFinished));
    }
}
