using static Lantern.GameManager;

namespace Lantern;

/// <summary>What the player can choose for himself. Every choice counts at once; all are saved when the frame closes.</summary>
public sealed partial class FrameOptions : MenuFrame
{
    GameManagerEvent? onOptionsHidden;
    string lsEnabled = "";
    string lsDisabled = "";

    public event GameManagerEvent? OnBackButton;

    public OptionsSlider SliderEffects { get; set; } = null!;
    public OptionsSlider SliderMusic { get; set; } = null!;
    public Label LanguageCaption { get; set; } = null!;
    public Button LanguageButton { get; set; } = null!;
    public Label LanguageButtonText { get; set; } = null!;
    public Label MappingCaption { get; set; } = null!;
    public Button MappingButton { get; set; } = null!;
    public Label MappingButtonText { get; set; } = null!;

    /// <summary>The whole row.</summary>
    public CanvasGroup WindowedOption { get; set; } = null!;
    public Label WindowedCaption { get; set; } = null!;
    public Button WindowedButton { get; set; } = null!;
    public Label WindowedButtonText { get; set; } = null!;
    public Label CCCaption { get; set; } = null!;
    public Button CCButton { get; set; } = null!;
    public Label CCButtonText { get; set; } = null!;
    public Label DyslexiaCaption { get; set; } = null!;
    public Button DyslexiaButton { get; set; } = null!;
    public Label DyslexiaButtonText { get; set; } = null!;
    public Label RestoreButtonText { get; set; } = null!;
    public Button RestoreButton { get; set; } = null!;
    public Label SliderSfxCaption { get; set; } = null!;
    public Label SliderMusicCaption { get; set; } = null!;
    public FrameLanguages LanguagesFrame { get; set; } = null!;
    public FrameMapping MappingFrame { get; set; } = null!;

    static OptionsManager Options => Instance.Options;

    /// <summary>The sliders are filled before anybody listens to them.</summary>
    public void Show(GameManagerEvent? onOptionsHidden)
    {
        WindowedOption.Object.Active = World.Current.Machine.Platform is Machine.Platforms.Desktop or Machine.Platforms.Web;
        Listen(false);
        localizeTexts();
        copyOptionsToControls();
        Listen(true);
        this.onOptionsHidden = onOptionsHidden;
        Open();
    }

    public void Hide()
    {
        Listen(false);
        Close();
        var told = onOptionsHidden;
        onOptionsHidden = null;
        told?.Invoke();
    }

    public override void BackButton_Click() => OnBackButton?.Invoke();

    /// <summary>As if the player went back from each.</summary>
    public void CloseAll()
    {
        foreach (var frame in (MenuFrame[])[LanguagesFrame, MappingFrame, this])
        {
            if (frame.shown)
                frame.BackButton_Click();
        }
    }

    public void CCButton_Click()
    {
        Instance.GameUI.ToggleCCEnabled();
        copyOptionsToControls();
    }

    public void DyslexiaButton_Click()
    {
        Instance.GameUI.ToggleDyslexiaFont();
        copyOptionsToControls();
    }

    /// <summary>What is shown follows what is stored.</summary>
    public void RestoreButton_Click()
    {
        var (captions, dyslexic) = (Options.CCEnabled, Options.DyslexicEnabled);
        Options.RestoreDefaults();
        if (Options.CCEnabled != captions)
            Instance.GameUI.ToggleCCEnabled();
        if (Options.DyslexicEnabled != dyslexic)
            Instance.GameUI.ToggleDyslexiaFont();
        copyOptionsToControls();
    }

    public void WindowedButton_Click() => ToogleFullScreen();

    public void ToogleFullScreen()
    {
        Screen.FullScreen = !Screen.FullScreen;
        WindowedButton.Interactable = false;
        StartRoutine(FollowScreen());
    }

    protected override void OnCreate()
    {
        checkBackButtons();
        LanguagesFrame.OnLanguagesClick += optionsFrame_language_click;
        MappingFrame.OnMappingClick += optionsFrame_mapping_click;
        Group.Show(false);
        Locale.OnLanguageChange += onLanguageChange;
    }

    void Listen(bool listens)
    {
        SliderEffects.OnValueChanged -= effects_valueChanged;
        SliderMusic.OnValueChanged -= music_valueChanged;
        if (!listens)
            return;
        SliderEffects.OnValueChanged += effects_valueChanged;
        SliderMusic.OnValueChanged += music_valueChanged;
    }

    /// <summary>The screen changes with the next frame.</summary>
    IEnumerator<Wait?> FollowScreen()
    {
        yield return Wait.Frame;
        Instance.UpdateResolution();
        WindowedButtonText.Text = OnOrOff(Instance.IsFullscreen != (World.Current.Machine.Platform == Machine.Platforms.Web));
        WindowedButton.Interactable = true;
    }

    void effects_valueChanged()
    {
        Options.SfxVolume = SliderEffects.Value;
        Instance.Audio.UpdateSfxVolume(Options.SfxVolume);
        Instance.Audio.PlaySfx("CLICK");
    }

    void music_valueChanged()
    {
        Options.MusicVolume = SliderMusic.Value;
        Instance.Audio.UpdateMusicVolume(Options.MusicVolume);
        Instance.Audio.PlaySfx("CLICK");
    }

    void onLanguageChange()
    {
        localizeTexts();
        copyOptionsToControls();
        Options.Language = Locale.CurrentLocale;
    }

    void optionsFrame_language_click()
    {
        EscapeWatcher.Remove();
        LanguagesFrame.OnBackButton += optionsFrame_language_back;
        LanguagesFrame.Show();
    }

    void optionsFrame_language_back()
    {
        LanguagesFrame.OnBackButton -= optionsFrame_language_back;
        LanguagesFrame.Hide();
        EscapeWatcher.Install(BackButton_Click);
    }

    void optionsFrame_mapping_click()
    {
        EscapeWatcher.Remove();
        MappingFrame.OnBackButton += optionsFrame_mapping_back;
        MappingFrame.Show();
    }

    void optionsFrame_mapping_back()
    {
        MappingFrame.OnBackButton -= optionsFrame_mapping_back;
        MappingFrame.Hide();
        EscapeWatcher.Install(BackButton_Click);
    }
}
