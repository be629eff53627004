using static Lantern.GameManager;

namespace Lantern;

/// <summary>The button of one language. The game's own has a mark before it.</summary>
public sealed class LanguageButtonLogic : Behaviour
{
    const string Mark = "> ";

    public Label? uiText { get; set; }
    public string UiTextName { get; set; } = "text";
    public FrameLanguages FrameLanguages { get; set; } = null!;

    /// <summary>Its place in the list of languages. There are more buttons than most lists need.</summary>
    public int Index { get; set; } = -1;

    public static void LocalizeUiText(int index, Label text)
    {
        var languages = Instance.Locazalization.GetAllLanguagesLocale();
        if (index < 0 || index >= languages.Count)
        {
            text.Text = "";
            text.Object.Parent?.Active = false;
        }
        else if (index == Instance.Locazalization.GetCurrentLanguageIndex())
            text.Text = Mark + Instance.Locazalization.Localize("OPTS_LANGUAGE_NAME");
        else if (text.Text == "")
            text.Text = World.Current.Languages.Say(languages[index], "OPTS_LANGUAGE_NAME") ?? languages[index];
    }

    public void LanguageButton_Click()
    {
        Instance.Locazalization.SwitchLanguageByIndex(Index);
        foreach (var button in FrameLanguages.Object.GetAllBelow<LanguageButtonLogic>())
            button.MarkIfSpoken();
        FrameLanguages.BackButton_Click();
    }

    protected override void OnCreate()
    {
        uiText = Object.Child(UiTextName)?.Get<Label>() ?? uiText;
        StartRoutine(WaitForFrameLanguagesShown());
    }

    /// <summary>Not always the one that was pressed: a translation that can't be read is passed over.</summary>
    void MarkIfSpoken()
    {
        var isSpoken = Index == Instance.Locazalization.GetCurrentLanguageIndex();
        uiText?.Text = (isSpoken ? Mark : "") + uiText.Text.Replace(Mark, "");
    }

    /// <summary>By then all languages are known.</summary>
    IEnumerator<Wait?> WaitForFrameLanguagesShown()
    {
        var options = FrameLanguages.Object.Parent?.Get<FrameOptions>();
        while (options is { shown: false })
            yield return Wait.Frame;
        if (uiText != null)
            LocalizeUiText(Index, uiText);
    }
}
