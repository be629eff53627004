using System.Numerics;

namespace Lantern;

/// <summary>Mouse and finger have to point at the words of an answer: where they rest, or tap, while somebody reads on, they choose nothing.</summary>
sealed class AnswerRow : Behaviour
{
    /// <summary>Beyond the last letter.</summary>
    const float End = 30;
    const float EndForFinger = 120;

    public required Label Words { get; init; }

    /// <summary>Of the whole row.</summary>
    public required float Width { get; init; }

    /// <summary>From its left edge to the first letter.</summary>
    public required float Indent { get; init; }

    protected override void LateUpdate()
    {
        var mode = Controller.CurrentInputMode;
        var end = mode == InputMode.Touch ? EndForFinger : End;
        var (row, words) = (Get<Rectangle>()!, Words.Get<Rectangle>()!);
        var longer = (mode == InputMode.Gamepad ? Width : MathF.Min(Indent + Words.PreferredWidth + end, Width)) - row.Size.X;
        // the left edge and the first letter stay where they are
        row.Size += new Vector2(longer, 0);
        row.At += new Vector2(longer / 2, 0);
        words.Size += new Vector2(longer, 0);
    }
}
