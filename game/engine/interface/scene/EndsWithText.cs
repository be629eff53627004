namespace Lantern;

/// <summary>A button that ends soon after its words: who taps beside them only wanted to read on.</summary>
sealed class EndsWithText : Behaviour
{
    /// <summary>What can be pressed before and after the words.</summary>
    const float Around = 160;

    public Label Text { get; set; } = null!;

    /// <summary>The words grow and shrink with the typeface that the player chooses.</summary>
    protected override void LateUpdate()
    {
        var (button, width) = (Get<Rectangle>()!, Around + Text.PreferredWidth);
        if (button.Size.X == width)
            return;
        var left = button.Pivot.X * button.Size.X;
        (button.Pivot, button.Size) = (button.Pivot with { X = left / width }, button.Size with { X = width });
    }
}
