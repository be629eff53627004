namespace Lantern;

/// <summary>Stands under a text in the middle of its place, however high that is.</summary>
sealed class UnderText : Behaviour
{
    public Label Text { get; set; } = null!;
    public float Gap { get; set; } = 70;

    protected override void LateUpdate()
    {
        var box = Get<Rectangle>()!;
        box.At = box.At with { Y = Text.Get<Rectangle>()!.At.Y - Text.ShownHeight / 2 - Gap };
    }
}
