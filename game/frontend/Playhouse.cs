/*
 * Builds the theatre that the menu rooms share and offers the parts they are written with. Build
 * sets up the house in a fixed order and calls two steps of the derived room on the way: Set for
 * what is on the stage, and Write for the controls. Logo hangs on the stage, while Board, Back and
 * the rest put their controls on the one Canvas, which Objects adds to the things of the room.
 * Choice, Label and Back each make a button and give it its words through Text, which takes a key
 * and not the words themselves.
 */
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>A menu of the front of the house. All of them are in the theatre; what is on the stage says which one it is.</summary>
public abstract class Playhouse : RoomScene
{
    const float LineHeight = 80;
    const float LogoFoot = 300;

    /// <summary>Boards hang from the letters of the title.</summary>
    private protected const float BoardTop = LogoFoot + Playbill.Thread;

    /// <summary>
    /// The canvas is not hung like the scenery, so it has to be added here to belong to the room.
    /// </summary>
    public override IEnumerable<SceneObject> Objects => [Canvas, .. base.Objects];

    public override string Episode => "general";

    protected override bool IsMenu => true;

    private protected Control Canvas { get; } = new Control("Canvas", SKRect.Create(View.Width, View.Height)).On(Heights.Menus);

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Lit(1080, 275, 1100, .5f);
        Floor(Ground.Boards);
        // Runs after the floor and before the valance and frame, so a derived room changes only
        // the stage between them.
        Set();
        Hang(960, 35, Valance(1900, 190, 9));
        Frame(.08f, 690, "290,1075 290,275 ~400,125 ~960,45 ~1520,125 1630,275 1630,1075", gilt: true);
        Brink(875);
        Hang(960, 877, Footlights(13, 140));
        Front(960, 1090, Seats(12, 170));
        Write();
    }

    /// <summary>What is on the stage: the curtain, when nothing is played.</summary>
    protected virtual void Set()
    {
        // A room that overrides Set without calling this has no shut curtain; CreditsRoom does so
        // and calls Open.
        Hang(430, 35, Curtain(1240, 880));
        Hang(250, 35, Curtain(730, 880));
        Hang(1670, 35, Curtain(730, 880)).Flip();
    }

    protected abstract void Write();

    /// <summary>
    /// Hangs the two side curtains from the same points as the shut ones, but 270 wide instead of
    /// 730, and leaves out the middle one.
    /// </summary>
    protected void Open()
    {
        Hang(250, 35, Curtain(270, 880));
        Hang(1670, 35, Curtain(270, 880)).Flip();
    }

    /// <summary>The name of the game; it comes into the light by itself.</summary>
    protected Thing Logo(string name = "GameLogo") => Hang(960, LogoFoot, Banner("Lantern House"), name).Forgets().Fades("fade_in_logo", 2, 0, 1);

    static Cut Banner(string text)
    {
        // The board is cut to fit the letters, with a point at either end. Letters 800 wide and
        // 100 high give x = 444 and y = 100: the edge runs from -22 to 122, and the points reach
        // 478 to each side at half height, 50.
        var letters = Lettering(text, 112);
        var (x, y) = (letters.Bounds().Width / 2 + 44, letters.Bounds().Height);
        return new Cut().Deep.Shape($"{-x},-22 {x},-22 {x + 34},{y / 2} {x},{y + 22} {-x},{y + 22} {-x - 34},{y / 2}").Put(letters);
    }

    /// <summary>A board under one head, with what can be chosen.</summary>
    private protected Control Board(float x, float y, float width, string head, params ReadOnlySpan<(string Term, Action Click)> lines)
    {
        var board = Canvas.Add("board", x, y, width, 110 + lines.Length * LineHeight);
        board.Picture(Playbill.Board, Playbill.Margin);
        Text(board, head, x, y + 14, width, 64, 40, Inks.Gold.Colour());
        for (var i = 0; i < lines.Length; i++)
            Choice(board, lines[i].Term, x + 20, y + 84 + i * LineHeight, width - 40, lines[i].Click);
        return board;
    }

    private protected static Control Choice(Control on, string term, float x, float y, float width, Action click, string name = "")
    {
        // Without a name the control is called by its term, and SeasonMenuRoom finds its first
        // line by that name.
        var choice = on.Add(name == "" ? term : name, x, y, width, LineHeight).Button(click);
        Text(choice, term, x, y, width, LineHeight, 52);
        return choice;
    }

    /// <summary>On a paper of its own.</summary>
    private protected static Control Label(Control on, string term, float x, float y, float width, Action click)
    {
        var label = on.Add(term, x, y, width, 74).Button(click);
        label.Add("paper").Picture(Playbill.Paper, Playbill.Margin);
        Text(label, term, x, y + 4, width, 74, 48);
        return label;
    }

    /// <summary>
    /// The control is named "text" whatever its term, so its path is the name of its parent and
    /// "/text".
    /// </summary>
    private protected static Control Text(
        Control on,
        string term,
        float x,
        float y,
        float width,
        float height,
        float size = Control.Running,
        Color? colour = null,
        TextAnchor alignment = TextAnchor.Middle
    ) => on.Add("text", x, y, width, height).Text(alignment, size, colour).With(new LocalizableText { StringId = term });

    /// <summary>The way back, with the key that leads there.</summary>
    private protected Button Back(Menu menu, Action click)
    {
        var back = Canvas.Add("back", 60, 968, 320, 84).Button(click);
        Text(back, "MAINMENU_BACK", 140, 968, 240, 84, alignment: TextAnchor.MiddleLeft);
        // The three key pictures lie on the same spot, and the menu holds each by itself.
        menu.backButton = Key("back key", Looks.Less);
        menu.backButtonPs4 = Key("back key PS4", Looks.RoundKey);
        menu.backButtonOtherConsoles = Key("back key B", Looks.LetterKey);
        return back.Get<Button>();

        SceneObject Key(string name, Action<SKCanvas, SKSize> draw) => back.Add(name, 64, 975, 70, 70).Picture(draw);
    }
}
