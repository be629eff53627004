namespace Lantern.Words;

/// <summary>Texts are typed with the keyboard's quotes and shown with those of a book.</summary>
static class Typography
{
    public static string WithCurledQuotes(string text)
    {
        var letters = text.ToCharArray();
        for (var i = 0; i < letters.Length; i++)
        {
            letters[i] = letters[i] switch
            {
                '\'' => '’',
                '"' when i == 0 || char.IsWhiteSpace(letters[i - 1]) || letters[i - 1] is '(' or '–' or '—' => '“',
                '"' => '”',
                var letter => letter,
            };
        }
        return new(letters);
    }
}
