namespace Lantern;

/// <summary>Runs out under the text of a button while the pointer is over that. It lies in the text's place.</summary>
sealed class Underline : Behaviour
{
    const float Seconds = .14f;

    float drawn;

    public Button Button { get; set; } = null!;
    public Label Text { get; set; } = null!;

    /// <summary>By the clock on the wall: in menus the game's own stands still.</summary>
    protected override void LateUpdate()
    {
        drawn = Button.IsAimedAt ? MathF.Min(1, drawn + World.FrameSeconds / Seconds) : 0;
        Get<Image>()!.Alpha = drawn > 0 ? Text.Alpha : 0;
        if (drawn == 0)
            return;
        var (room, box) = (Text.Get<Rectangle>()!.Size.X, Get<Rectangle>()!);
        var width = MathF.Min(Text.PreferredWidth, room) * drawn;
        box.Size = box.Size with { X = width };
        box.At = box.At with { X = Text.Alignment == TextAnchor.MiddleLeft ? (width - room) / 2 : 0 };
    }
}
