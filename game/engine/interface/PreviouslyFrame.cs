namespace Lantern;

/// <summary>What happened before this episode.</summary>
public sealed class PreviouslyFrame : SpokenFrame
{
    public void SetText(string text, Color color)
    {
        SetColor(color);
        SetText(text);
    }
}
