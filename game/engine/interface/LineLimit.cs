namespace Lantern;

/// <summary>Shows as many lines of a text as there is room for.</summary>
static class LineLimit
{
    /// <summary>What is left for the next time, from its first word; empty when all of it fits.</summary>
    public static string Fit(Label label, string text, int most)
    {
        label.Text = "";
        var oneLine = label.PreferredHeight;
        var (line, shown, closed) = ("", "", 0);
        foreach (var word in text.Split(' '))
        {
            label.Text = line + word + " ";
            if (label.PreferredHeight <= oneLine)
            {
                line = label.Text;
                continue;
            }
            shown += line;
            line = word + " ";
            if (++closed < most)
                continue;
            label.Text = shown;
            return text[shown.Length..];
        }
        label.Text = text;
        return "";
    }
}
