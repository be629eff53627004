using System.Numerics;

namespace Lantern;

/// <summary>A finger may come down anywhere in the row of an answer. The mouse has to point at the words: where it rests while somebody reads on, it chooses nothing.</summary>
sealed class AnswerRow : Behaviour
{
    /// <summary>Beyond the last letter.</summary>
    const float End = 30;

    public required Label Words { get; init; }

    /// <summary>Of the whole row.</summary>
    public required float Width { get; init; }

    /// <summary>From its left edge to the first letter.</summary>
    public required float Indent { get; init; }

    protected override void LateUpdate()
    {
        var isPointedAt = Controller.CurrentInputMode == InputMode.Mouse;
        var (row, words) = (Get<Rectangle>()!, Words.Get<Rectangle>()!);
        var longer = (isPointedAt ? MathF.Min(Indent + Words.PreferredWidth + End, Width) : Width) - row.Size.X;
        // the left edge and the first letter stay where they are
        row.Size += new Vector2(longer, 0);
        row.At += new Vector2(longer / 2, 0);
        words.Size += new Vector2(longer, 0);
    }
}
