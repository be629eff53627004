using SkiaSharp;

namespace Lantern;

/// <summary>The scene with all frames of the interface. It is loaded once, besides the first room, and stays.</summary>
sealed partial class GameUI
{
    public const string Name = "GameUI";

    /// <summary>What fills the screen goes a little beyond it: its edges may lie between two pixels.</summary>
    const float Edge = 8;

    readonly ControlBuilder canvas = new ControlBuilder("UICanvas", SKRect.Create(View.Width, View.Height)).On(UiLayers.Bar);
    readonly UIRoot root = new();

    GameUI()
    {
        canvas.With(root).With(new DontDestroyOnEpisodeSwitch());
        canvas.Add("EventSystem").With(new EventSystem());
        AddStyles();
        AddFloatingTexts();
        AddInventory();
        AddFullImage();
        AddFade();
        AddTitles();
        AddMonologue();
        AddPreviously();
        AddPapers();
        AddTapSigns();
        AddDialog();
        AddCaptions();
        AddPause();
        AddPauseButton();
        AddTouchHint();
        AddOptions();
        AddPopup();
        AddSavingIcon();
    }

    public static IReadOnlyList<SceneObject> Build()
    {
        var scene = new GameUI();
        return [scene.canvas, scene.MakeHub(), MakeAchievements()];
    }

    /// <summary>A frame that lies on a height of its own and is shown as a whole.</summary>
    ControlBuilder Frame(string name, int height, UIFrame frame) => canvas.Add(name).Group().On(height).With(frame);

    void AddStyles()
    {
        Fonts.Paper.Prepare();
        (root.FontRegularSmall, root.FontDyslexicSmall) = (Style("small", 13, false), Style("small", 13, true));
        (root.FontRegularMedium, root.FontDyslexicMedium) = (Style("medium", 16, false), Style("medium", 16, true));
        (root.FontRegularBig, root.FontDyslexicBig) = (Style("big", 20, false), Style("big", 20, true));
    }

    /// <param name="size">Of what is written over the game for those who build it.</param>
    static Skin Style(string name, int size, bool dyslexic)
    {
        var font = dyslexic ? Fonts.Plain : Fonts.Book;
        var spoken = new TextStyle("invlabel")
        {
            Font = font,
            Size = ControlBuilder.Running,
            Alignment = TextAnchor.Middle,
            WordWrap = true,
        };
        return new(name, font, spoken, new TextStyle("label") { Font = font, Size = dyslexic ? size / 2 : size });
    }

    void AddFloatingTexts()
    {
        var frame = new FrameFT();
        var texts = Frame("FloatingTexts", UiLayers.FloatingTexts, root.FTFrame = frame);
        // whoever copies it sets its size and face
        frame.FTTemplate = texts.Add("template", 760, 500, 400, 80).With(new Label { TakesPointer = false }).Get<Label>();
    }

    void AddFullImage()
    {
        var frame = root.FullImageFrame = root.FTFrame.FullImage = new();
        var close = Frame("FullImage", UiLayers.FullImage, frame);
        frame.Bg = close.Add("bg").Picture(PanelBackgrounds.Lamplight, Edge, takesPointer: true).Get<Image>();
        frame.FullImage = close.Add("image", 200, 36, 1520, 770).With(new Image { TakesPointer = false }).Get<Image>();
    }

    /// <summary>Closed at first: nobody sees the first room being built.</summary>
    void AddFade()
    {
        var frame = root.FadeFrame = new();
        // menus find it by its path
        frame.Bg = Frame("Fade", UiLayers.Cover, frame).Add("bg", -400, -400, View.Width + 800, View.Height + 800).Fill(Color.Black).Get<Image>();
    }
}
