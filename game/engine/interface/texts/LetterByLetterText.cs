using System.Globalization;

namespace Lantern;

/// <summary>Writes a text as on a typewriter. A word that does not fit on its line begins the next one.</summary>
public sealed class LetterByLetterText : Behaviour
{
    Routine? writing;
    string originalText = "";
    int currentChar;

    public delegate void OnChar(char letter);

    public delegate void OnTextCompleted(LetterByLetterText text);

    public event OnChar? OnCharAppended;
    public event OnTextCompleted? OnAnimationFinished;

    public Label text { get; set; } = null!;

    /// <summary>Seconds for each letter.</summary>
    public float DefaultInterval { get; set; } = .25f;

    /// <summary>Blanks and the end are also told to the behaviours of its object, as letters always are.</summary>
    public bool useMessages { get; set; }
    public string TextCompletedNotificationName { get; set; } = "TextCompleted";
    public string OnCharNotificationName { get; set; } = "OnChar";

    public bool HasFinished => currentChar == originalText.Length;

    /// <summary>How far it has come.</summary>
    public int GetCurrentChar => currentChar;

    public void ShowText(string text) => ShowText(text, DefaultInterval);

    public void ShowText(string text, float interval) => ShowTextFrom(text, interval, 0);

    /// <summary>What comes before that place is there at once.</summary>
    public void ShowTextFrom(string text, float interval, int startIndex)
    {
        StopRoutine(writing);
        originalText = text;
        showText(text[..Math.Clamp(startIndex, 0, text.Length)]);
        writing = StartRoutine(showTextAnimation(interval));
    }

    /// <summary>Another text from the same place on.</summary>
    public void SwapText(string text) => ShowTextFrom(text, DefaultInterval, currentChar);

    /// <summary>All of it at once; nobody is told.</summary>
    public void CancelAnimation()
    {
        StopRoutine(writing);
        text.Text = originalText;
        currentChar = originalText.Length;
    }

    static bool IsSeparator(char letter) =>
        char.GetUnicodeCategory(letter) is UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    /// <summary>Where the word ends that begins there.</summary>
    static int obtaineNextWord(int startIndex, string text)
    {
        var end = startIndex;
        while (end < text.Length && !IsSeparator(text[end]))
            end++;
        return end;
    }

    void showText(string prefix)
    {
        text.Text = "";
        for (currentChar = 0; currentChar < prefix.Length; currentChar++)
        {
            BreakLine();
            text.Text += prefix[currentChar];
        }
    }

    IEnumerator<Wait?> showTextAnimation(float interval)
    {
        while (!HasFinished)
        {
            if (BreakLine())
                NotifyCharAppended('\n');
            var letter = originalText[currentChar];
            if (IsSeparator(letter))
                NotifyCharAppended(letter);
            else
                Object.Send(OnCharNotificationName, letter);
            text.Text += letter;
            currentChar++;
            yield return Wait.Seconds(interval);
        }
        NotifyTextCompleted();
    }

    void NotifyTextCompleted()
    {
        OnAnimationFinished?.Invoke(this);
        if (useMessages)
            Object.Send(TextCompletedNotificationName);
    }

    /// <summary>Where a word begins that would only fit on the next line.</summary>
    bool BreakLine()
    {
        var at = currentChar;
        if (IsSeparator(originalText[at]) || at > 0 && !IsSeparator(originalText[at - 1]))
            return false;
        var (written, height) = (text.Text, text.PreferredHeight);
        text.Text = written + originalText[at..obtaineNextWord(at, originalText)];
        var breaks = text.PreferredHeight > height && written != "";
        text.Text = breaks ? written + '\n' : written;
        return breaks;
    }

    void NotifyCharAppended(char letter)
    {
        OnCharAppended?.Invoke(letter);
        if (useMessages)
            Object.Send(OnCharNotificationName, letter);
    }
}
