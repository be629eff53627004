using SkiaSharp;

namespace Lantern.Rooms;

// What a menu is written with.
public abstract partial class MenuRoom
{
    private protected const float TicketHeight = 84;

    /// <summary>The name of the game and the words below it keep their place from the first menu to the next.</summary>
    private protected const float LeftColumn = 190,
        LogoY = 150;

    private protected static Color Gold => UiColors.Gold.Colour();

    private protected static ControlBuilder Text(
        ControlBuilder on,
        string term,
        float x,
        float y,
        float width,
        float height,
        float size = ControlBuilder.Running,
        Color? colour = null,
        TextAnchor alignment = TextAnchor.Middle
    ) => on.Add("text", x, y, width, height).Text(alignment, size, colour).With(new LocalizableText { StringId = term });

    private protected ControlBuilder Heading(string term)
    {
        var heading = Canvas.Add("heading");
        Text(heading, term, 460, 96, 1000, 84, 66);
        heading.Add("flourish", 730, 176, 460, 40).Picture(PanelBackgrounds.Flourish);
        return heading;
    }

    /// <summary>The name of the game; the room's graph brings it into the light.</summary>
    private protected ControlBuilder Title(string name, float x, float y, float size = 1)
    {
        var logo = Logo.AddTo(Canvas, name, x, y, size);
        var dark = new AnimationClip("dark", 1) { Tracks = [Light((0, 0))] };
        var dawn = new AnimationClip("fade_in_logo", 1.6f) { Tracks = [Light((0, 0), (1.6f, 1))] };
        return logo.With(new Animator { Controller = new AnimatorController().Add(dark.Name, dark).Add(dawn.Name, dawn) });
    }

    private protected static Track Light(params (float At, float Alpha)[] keys) => Track.Numbers<CanvasGroup>((group, alpha) => group.Alpha = alpha, keys);

    /// <summary>A word alone; a flame stands before the one that is meant.</summary>
    private protected static ControlBuilder Choice(ControlBuilder on, string term, float x, float y, float width, Action click, float size = 56)
    {
        var choice = on.Add(term, x - 50, y, width + 50, 80).Button(click);
        Text(choice, term, x, y, width, 80, size, alignment: TextAnchor.MiddleLeft);
        Flame(choice, x - 42, y + 14);
        return choice;
    }

    /// <summary>Burns while the button is meant.</summary>
    private protected static ControlBuilder Flame(ControlBuilder button, float x, float y)
    {
        var flame = button.Add("flame", x, y, 20, 44).Picture(PanelBackgrounds.Flame, margin: 4);
        Lights(button, flame);
        return flame;
    }

    /// <summary>What lets one in.</summary>
    private protected static ControlBuilder Ticket(ControlBuilder on, string term, float x, float y, float width, Action click)
    {
        var ticket = Haloed(on.Add(term, x, y, width, TicketHeight).Button(click));
        ticket.Add("card").Picture(MenuPanels.Ticket, MenuPanels.Margin);
        Text(ticket, term, x + 30, y + 12, width - 60, TicketHeight - 18, colour: UiColors.Ink);
        return ticket;
    }

    /// <summary>A backcloth in its frame, as wide as that and as high as follows.</summary>
    private protected static ControlBuilder Framed(ControlBuilder on, string play, float x, float y, float width)
    {
        var frame = on.Add("frame", x, y, width, HeightOf(width)).Picture(MenuPanels.Frame, MenuPanels.Margin);
        return frame.Add("picture").Picture(EpisodeArtwork.Small(play));
    }

    /// <summary>A framed backcloth with its name below: one button.</summary>
    /// <param name="isRehearsed">While it holds, the bill says that this is not played yet.</param>
    private protected static ControlBuilder Bill(
        ControlBuilder on,
        string term,
        string play,
        float x,
        float y,
        float width,
        Action click,
        Func<Button, bool> isRehearsed
    )
    {
        var (height, size) = (HeightOf(width), 22 + width / 20);
        var bill = on.Add(term, x, y, width, height + 18 + size * 1.5f).Button(click);
        Lights(bill, bill.Add("halo", x, y, width, height).Shade(MenuPanels.Halo, MenuPanels.Margin + 20));
        Framed(bill, play, x, y, width);
        Text(bill, term, x - 20, y + height + 18, width + 40, size * 1.5f, size);
        Slip(on, x + width / 2, y + height * .9f, size * .74f, () => isRehearsed(bill.Get<Button>()));
        return bill;
    }

    /// <summary>By default it says that something is not in this build. The place is its middle.</summary>
    private protected static Label Slip(ControlBuilder on, float x, float y, float size, Func<bool> isSeen, string term = "EPISODEMENU_SOON")
    {
        var (width, height) = (size * 10.6f, size * 1.6f);
        var slip = on.Add("slip", x - width / 2, y - height / 2, width, height).Group().With(new SeenWhile(isSeen));
        slip.Add("paper").Picture(MenuPanels.Slip, 30);
        return Text(slip, term, x - width / 2 + 20, y - height / 2, width - 40, height, size).Get<Label>();
    }

    /// <summary>The way back, with the key that leads there.</summary>
    private protected ControlBuilder Back(Menu menu, Action click, ControlBuilder? on = null)
    {
        var back = (on ?? Canvas).Add("back", 60, Ramp + 22, 340, 90).Button(click);
        Text(back, "MAINMENU_BACK", 150, Ramp + 22, 250, 90, alignment: TextAnchor.MiddleLeft);
        Flame(back, 46, Ramp + 45);
        menu.backButton = Key("back key", PanelBackgrounds.Less);
        menu.backButtonPs4 = Key("back key PS4", PanelBackgrounds.RoundKey);
        menu.backButtonOtherConsoles = Key("back key B", PanelBackgrounds.LetterKey);
        menu.backButtonPs4.Active = menu.backButtonOtherConsoles.Active = false;
        return back;

        SceneObject Key(string name, Action<SKCanvas, SKSize> draw) => back.Add(name, 78, Ramp + 31, 70, 70).Picture(draw);
    }

    private protected static float HeightOf(float width) => width * View.Height / View.Width;

    private protected static ControlBuilder Haloed(ControlBuilder button) => Lights(button, button.Add("halo").Shade(MenuPanels.Glimmer, MenuPanels.Margin));

    static ControlBuilder Lights(ControlBuilder button, ControlBuilder light) => button.With(new HoverHighlight { Light = light.Get<Image>() });
}
