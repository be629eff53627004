namespace Lantern.Tests;

public sealed class LetterTests
{
    /// <summary>A greeting, then the clue that is written while one looks on. A tap completes it.</summary>
    [Theory]
    [InlineData("Dear friend,\nthe well.\n", "Dear friend,\n", "Dear friend,\nthe well.")]
    [InlineData("the well.", "", "the well.")]
    public void The_last_line_is_written_before_the_readers_eyes(string text, string first, string last)
    {
        TestWorld.Open();
        var effect = NodeFixtures.Place("INV_LETTER", new Ep6LetterEffect()).Get<Ep6LetterEffect>()!;
        var ends = 0;
        effect.Finished += () => ends++;
        GameManager.Instance.Logic.ShowPaper("LETTER", true);
        var label = GameManager.Instance.GameUI.GetPaperLabel();
        label.Text = text;
        effect.StartEffect();
        Assert.Equal(first, label.Text);
        TestWorld.Run(() => label.Text.Length == first.Length + 3);
        Assert.Equal(0, ends);
        World.Current.Run(1);
        Assert.Equal((last, 1), (label.Text, ends));
    }
}
