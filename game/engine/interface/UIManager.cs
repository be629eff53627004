using static Lantern.GameManager;

namespace Lantern;

/// <summary>The way from every other part of the game to what lies over the picture.</summary>
public sealed partial class UIManager
{
    const string Scene = "GameUI";

    UIRoot? gameUI;

    /// <summary>The frames are there.</summary>
    public event GameManagerEvent? OnReady;

    public bool Ready { get; private set; }

    // What texts ask for is multiplied by these.
    public float FontScaleRegular { get; set; } = 1;
    public float FontScaleDyslexic { get; set; } = .5f;
    public float FontLineSpacingDyslexic { get; set; } = 1;

    /// <summary>Of texts over the room, before the font in use counts.</summary>
    public int StartupFontSize { get; private set; }

    public Skin? CurrentSkin => gameUI?.CurrentSkin;
    public bool DyslexiaFontEnabled => gameUI?.DyslexiaFontActive ?? false;

    UIRoot Root => gameUI ?? throw new InvalidOperationException("The interface is not there yet");

    public void Initialize()
    {
        if (World.Current.Find<UIRoot>() is { } root)
            Wire(root);
        else
            Instance.StartRoutine(injectUI());
    }

    public void SetStartupfontSize(int size) => StartupFontSize = size;

    /// <summary>Through which the frames are seen: that of the room.</summary>
    public void SetCameraUI(Camera? camera)
    {
        if (Ready && gameUI?.Get<Canvas>() is { } canvas)
            canvas.Camera = camera;
    }

    /// <summary>The option is changed, not saved.</summary>
    public void ToggleDyslexiaFont()
    {
        Root.DyslexiaFontActive = !Root.DyslexiaFontActive;
        UpdateStylesForResolution();
        Instance.Options.DyslexicEnabled = Root.DyslexiaFontActive;
    }

    public void UpdateStylesForResolution()
    {
        Root.setGUIStyle();
        Instance.InvokeStyleSet();
    }

    /// <summary>Floating texts are copies of it.</summary>
    public Label? GetFTTemplate() => gameUI?.FTFrame.FTTemplate;

    /// <summary>An episode is left; the colour in which it faded stays behind too.</summary>
    public void HideAllFrames()
    {
        SetFadeColor(Color.Black);
        Root.HideAllFrames();
    }

    public void DebugToggleShowVariables() => Root.DebugShowVariables = !Root.DebugShowVariables;

    public void DebugToggleShowLogicStates() => Root.DebugShowLogicStates = !Root.DebugShowLogicStates;

    IEnumerator<Wait?> injectUI()
    {
        Log.Information("Injecting GameUI scene...");
        yield return World.Current.LoadSceneBesides(Scene);
        if (World.Current.Find<UIRoot>() is not { } root)
            yield break;
        Log.Information("GameUI scene SUCCESFULLY injected!");
        Wire(root);
    }

    void Wire(UIRoot root)
    {
        gameUI = root;
        root.InventoryFrame.ThinkFadeInDone += () => ThinkFadeInDone?.Invoke();
        root.InventoryFrame.ThinkFadeOutDone += () => ThinkFadeOutDone?.Invoke();
        root.PaperFrame.PaperFadeInDone += () => PaperFadeInDone?.Invoke();
        root.PaperFrame.PaperFadeOutDone += () => PaperFadeOutDone?.Invoke();
        root.TitleFrame.TitleFadeInDone += () => TitleFadeInDone?.Invoke();
        root.TitleFrame.TitleFadeOutDone += () => TitleFadeOutDone?.Invoke();
        root.MonologueFrame.FadeInDone += () => MonologueFadeInDone?.Invoke();
        root.MonologueFrame.FadeOutDone += () => MonologueFadeOutDone?.Invoke();
        root.FullImageFrame.FullImageFadeInDone += () => FullImageFadeInDone?.Invoke();
        root.FullImageFrame.FullImageFadeOutDone += () => FullImageFadeOutDone?.Invoke();
        ccEnabled = Instance.Options.CCEnabled;
        Ready = true;
        OnReady?.Invoke();
        Instance.InvokeStyleSet();
    }
}
