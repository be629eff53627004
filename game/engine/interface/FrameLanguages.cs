using static Lantern.GameManager;

namespace Lantern;

/// <summary>One button for each language. It lies over the options, below whose object it stands.</summary>
public sealed class FrameLanguages : MenuFrame
{
    public event GameManagerEvent? OnBackButton;
    public event GameManagerEvent? OnLanguagesClick;

    public void Show()
    {
        localizeTexts();
        Open();
    }

    public void Hide() => Close();

    /// <summary>The row of the options that leads here.</summary>
    public void LanguageButton_Click()
    {
        if (OnLanguagesClick == null)
            Log.Information("FrameLanguage::LanguageButton_Click: this.OnLanguagesClick == null");
        OnLanguagesClick?.Invoke();
    }

    public override void BackButton_Click()
    {
        if (OnBackButton == null)
            Log.Information("FrameLanguage::BackButton_Click: this.OnBackButton == null");
        OnBackButton?.Invoke();
    }

    protected override void OnCreate()
    {
        checkBackButtons();
        Group.Show(false);
        Locale.OnLanguageChange += onLanguageChange;
    }

    void onLanguageChange() => localizeTexts();

    void localizeTexts()
    {
        Title.Text = Locale.Localize("OPTS_LANGUAGE");
        BackButtonText?.Text = Locale.Localize("OPTS_BACK");
    }
}
