using static Lantern.GameManager;

namespace Lantern;

/// <summary>Owns every frame of the interface, chooses its letters, covers and uncovers the screen.</summary>
public sealed partial class UIRoot : Behaviour
{
    // Set by the scene that holds them.
    public FrameDialog DialogFrame { get; set; } = null!;
    public FrameFade FadeFrame { get; set; } = null!;
    public FrameInventory InventoryFrame { get; set; } = null!;
    public FramePaper PaperFrame { get; set; } = null!;
    public FramePaperTale PaperTaleFrame { get; set; } = null!;
    public FrameCC CCFrame { get; set; } = null!;
    public FrameTitle TitleFrame { get; set; } = null!;
    public FrameMonologue MonologueFrame { get; set; } = null!;
    public PreviouslyFrame PreviouslyFrame { get; set; } = null!;
    public FrameFullImage FullImageFrame { get; set; } = null!;
    public FramePause PauseFrame { get; set; } = null!;
    public FrameFT FTFrame { get; set; } = null!;
    public FrameOptions OptionsFrame { get; set; } = null!;
    public FramePopup PopupFrame { get; set; } = null!;

    public Skin FontRegularSmall { get; set; } = null!;
    public Skin FontRegularMedium { get; set; } = null!;
    public Skin FontRegularBig { get; set; } = null!;
    public Skin FontDyslexicSmall { get; set; } = null!;
    public Skin FontDyslexicMedium { get; set; } = null!;
    public Skin FontDyslexicBig { get; set; } = null!;

    public Skin? CurrentSkin { get; private set; }
    public bool DyslexiaFontActive { get; internal set; }

    public void setGUIStyle()
    {
        var (regular, dyslexic) = Screen.Width switch
        {
            <= 1200 => (FontRegularSmall, FontDyslexicSmall),
            > 1900 => (FontRegularBig, FontDyslexicBig),
            _ => (FontRegularMedium, FontDyslexicMedium),
        };
        var size =
            regular == FontRegularSmall ? "SMALL"
            : regular == FontRegularBig ? "BIG"
            : "MEDIUM";
        Log.Information($"Using {size} style.");
        CurrentSkin = DyslexiaFontActive ? dyslexic : regular;
    }

    public void ShowDialogFrame(bool show) => DialogFrame.Show(show);

    public void ShowPause() => PauseFrame.Show(true);

    public void HidePause() => PauseFrame.Show(false);

    /// <summary>Captions, options, questions and texts over the room stay as they are.</summary>
    public void HideAllFrames()
    {
        ShowDialogFrame(false);
        PaperFrame.Show(false);
        PaperTaleFrame.Show(false);
        FadeFrame.Show(false);
        InventoryFrame.DropThinkPhrase();
        InventoryFrame.Show(false);
        PauseFrame.Show(false);
        TitleFrame.Hide();
        MonologueFrame.Hide();
        FullImageFrame.Hide();
    }

    protected override void OnCreate()
    {
        Object.StaysAcrossScenes = true;
        if (World.Current.Find<EventSystem>() is { } events)
            events.Object.Root.StaysAcrossScenes = true;
        DyslexiaFontActive = Instance.Options.DyslexicEnabled;
        Instance.GameUI.SetStartupfontSize(FTFrame.FTTemplate.Size);
        setGUIStyle();
        PauseFrame.OnContinueClick += pauseFrame_continue_click;
        PauseFrame.OnOptionsClick += pauseFrame_options_click;
        PauseFrame.OnExitClick += pauseFrame_exit_click;
        OptionsFrame.OnBackButton += options_BackButton;
    }

    protected override void Start()
    {
        HideAllFrames();
        FadeShowInmediate(Color.Black);
    }

    protected override void Update() => updateFades(World.Current.Step);

    void pauseFrame_continue_click() => Instance.Logic.Resume();

    void pauseFrame_options_click()
    {
        OptionsFrame.OnBackButton += pauseFrame_options_back;
        OptionsFrame.Show(null);
    }

    void pauseFrame_exit_click() => Instance.Logic.ExitFromPause();

    /// <summary>The only way by which options are saved.</summary>
    void options_BackButton()
    {
        OptionsFrame.Hide();
        Instance.Savegame.SaveOptions();
    }

    void pauseFrame_options_back()
    {
        OptionsFrame.OnBackButton -= pauseFrame_options_back;
        PauseFrame.FocusPauseFrame();
    }
}
