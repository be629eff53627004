namespace Lantern;

/// <summary>
/// A button with empty paper beside its words, which does not belong to it: where the pointer still rests from the press that led to a
/// question, it must not choose the answer.
/// </summary>
sealed class AsWideAsWords : Behaviour
{
    /// <summary>A finger hits the shortest word, and a game controller steps to within this.</summary>
    const float Least = 280;

    public required Label Words { get; init; }

    protected override void LateUpdate()
    {
        var (button, room) = (Get<Rectangle>()!, Words.Get<Rectangle>()!.Size.X);
        button.Size = button.Size with { X = Math.Clamp(Words.PreferredWidth, Least, room) };
    }
}
