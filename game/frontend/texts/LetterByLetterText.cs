using System.Globalization;

namespace Lantern;

/// <summary>Writes a text as on a typewriter. A word that does not fit on its line begins the next one.</summary>
public sealed class LetterByLetterText : Behaviour
{
    Routine? writing;
    string originalText = "";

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

    public bool HasFinished => GetCurrentChar == originalText.Length;

    /// <summary>How far it has come.</summary>
    public int GetCurrentChar { get; private set; }

    public void ShowText(string text) => ShowText(text, DefaultInterval);

    public void ShowText(string text, float interval) => ShowTextFrom(text, interval, 0);

    /// <summary>What comes before that place is there at once.</summary>
    public void ShowTextFrom(string text, float interval, int startIndex)
    {
        StopRoutine(writing);
        originalText = text;
        this.text.Text = "";
        for (GetCurrentChar = 0; GetCurrentChar < Math.Clamp(startIndex, 0, text.Length); GetCurrentChar++)
        {
            BreakLine(upTo: Math.Clamp(startIndex, 0, text.Length));
            this.text.Text += text[GetCurrentChar];
        }
        writing = StartRoutine(Write(interval));
    }

    /// <summary>Another text from the same place on.</summary>
    public void SwapText(string text) => ShowTextFrom(text, DefaultInterval, GetCurrentChar);

    /// <summary>All of it at once; nobody is told.</summary>
    public void CancelAnimation()
    {
        StopRoutine(writing);
        text.Text = originalText;
        GetCurrentChar = originalText.Length;
    }

    static bool IsSeparator(char letter) =>
        char.GetUnicodeCategory(letter) is UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    IEnumerator<Wait?> Write(float interval)
    {
        while (!HasFinished)
        {
            if (BreakLine(originalText.Length))
                NotifyCharAppended('\n');
            var letter = originalText[GetCurrentChar];
            if (IsSeparator(letter))
                NotifyCharAppended(letter);
            else
                Object.Send(OnCharNotificationName, letter);
            text.Text += letter;
            GetCurrentChar++;
            yield return Wait.Seconds(interval);
        }
        OnAnimationFinished?.Invoke(this);
        if (useMessages)
            Object.Send(TextCompletedNotificationName);
    }

    /// <summary>Where a word begins that would only fit on the next line.</summary>
    bool BreakLine(int upTo)
    {
        var at = GetCurrentChar;
        if (IsSeparator(originalText[at]) || at > 0 && !IsSeparator(originalText[at - 1]))
            return false;
        var end = at;
        while (end < upTo && !IsSeparator(originalText[end]))
            end++;
        var (written, height) = (text.Text, text.PreferredHeight);
        text.Text = written + originalText[at..end];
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
