/*
 * Builds the menu in which one leafs through the episodes of a season, each a page with picture,
 * number, name and slips. WriteEpisodes makes the pages first, since the stars below the stage
 * watch them, and hands pages and buttons to the EpisodesMenu, whose handlers the clicks call.
 * Each page has its own animator with clips for coming and going on either side. The slips and
 * stars are not switched from here: they ask the state of their page by themselves.
 */
using System.Numerics;
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>Painted stages before the shut curtain, one at a time.</summary>
public abstract class EpisodeMenuRoom : MenuRoom
{
    const float PictureX = 480,
        PictureY = 128,
        PictureWidth = 960,
        TicketY = 838,
        ArrowHeight = 120;
    /// <summary>
    /// A page takes this long to come, and half as long to go.
    /// </summary>
    const float TurnSeconds = .45f;

    /// <summary>How far to the side a page is gone, in world units.</summary>
    const float Aside = 5;

    private protected void WriteEpisodes(EpisodesMenu menu, Season season)
    {
        var episodes = Playbill.EpisodesOf(season);
        menu.Episodes = [.. episodes.Select(episode => Page(episode.Id.ToLowerInvariant()))];
        // the tickets come first: a game controller begins there
        var tickets = Canvas.Add("tickets", 0, TicketY, View.Width, TicketHeight).With(new CentredRow());
        // Both tickets are written at 0, as CentredRow places them anew in each LateUpdate. With
        // two active they stand half a step to either side of the middle, a step being a width and
        // the gap; one alone stands in the middle.
        menu.BtContinue = Ticket(tickets, "EPISODEMENU_CONTINUE", 0, TicketY, 474, menu.btContinue_Click).Get<Button>();
        menu.BtRestart = Ticket(tickets, "EPISODEMENU_RESTART", 0, TicketY, 474, menu.btRestart_Click).Get<Button>();
        menu.BtNext = Arrow("next", 1540, PanelBackgrounds.More, menu.btNext_Click);
        menu.BtPrev = Arrow("previous", 280, PanelBackgrounds.Less, menu.btPrev_Click);
        menu.BtBack = Back(menu, menu.btBack_Click).Get<Button>();
        // The row is centred on 960 for any count. Four stars stand at 876, 932, 988 and 1044; the
        // 2f keeps the half step that whole division would lose.
        for (var i = 0; i < episodes.Length; i++)
            Star(960 + (i - (episodes.Length - 1) / 2f) * 56, menu.Episodes[i]);
        Runs(menu, new SingleSwipe(), new KO2_episodeMenu_Component { cursor = CursorPicture.Normal });
    }

    /// <summary>In the row of the tickets: what a game controller finds below it is the way back.</summary>
    Button Arrow(string name, float x, Action<SKCanvas, SKSize> draw, Action click)
    {
        // The arrow is higher than the tickets, so half the difference is taken off to bring their
        // middles level: 838 + (84 - 120) / 2 = 820.
        var arrow = Haloed(Canvas.Add(name, x, TicketY + (TicketHeight - ArrowHeight) / 2, 100, ArrowHeight).Button(click));
        arrow.Add("card").Picture(MenuPanels.Ticket, MenuPanels.Margin);
        var sign = arrow.Add("sign").Picture(draw);
        (sign.Get<Image>().Color, sign.Object.LocalScale) = (UiColors.Ink, new(1.6f));
        var trigger = arrow.Add("trigger", x, TicketY - 66, 100, 50).Group().With(new SeenWhile(() => Controller.CurrentInputMode == InputMode.Gamepad));
        // The name decides the sign: anything but exactly "next" gets LT.
        trigger.Add("name", x, TicketY - 66, 100, 50).Text(TextAnchor.Middle, 34, Gold).Get<Label>().Text = name == "next" ? "RT" : "LT";
        return arrow.Get<Button>();
    }

    /// <summary>One for each page; that of the page which is seen shines.</summary>
    void Star(float x, EpisodeSummary page)
    {
        var star = Canvas.Add("star", x - 16, Ramp + 50, 32, 32).Picture(MenuPanels.Star);
        star.Get<Image>().Alpha = .25f;
        // Lies over the dim star and follows the page's canvas, so nobody has to tell the stars
        // when the page turns.
        star.Add("lit").Group().Picture(MenuPanels.Star).With(new SeenWhile(() => page.Get<Canvas>()!.Enabled));
    }

    EpisodeSummary Page(string episode)
    {
        // The id comes in lower case, for the object and the picture; the terms of the texts want
        // it in capitals.
        var (id, foot) = (episode.ToUpperInvariant(), PictureY + HeightOf(PictureWidth));
        var page = Canvas.Add(episode).On(UiLayers.Menus).Group();
        var summary = new EpisodeSummary
        {
            episodeName = episode,
            Image = Framed(page, episode, PictureX, PictureY, PictureWidth).Get<Image>(),
            ComingSoonColor = new(.62f, .6f, .66f),
        };
        Text(page, "EPISODEMENU_NUMBER_" + id, PictureX, foot + 26, PictureWidth, 52, 36, Gold);
        Text(page, "EPISODEMENU_NAME_" + id, PictureX - 100, foot + 72, PictureWidth + 200, 86, 64);
        Slip(page, PictureX + PictureWidth - 120, foot - 40, 28, () => summary.Finished, "EPISODEMENU_FINISHED");
        // The slip asks the alpha of its own label, so paper and words go together when that alpha
        // is set to 0. The condition reads ComingSoon, which is set only when Slip returns, and so
        // it must not be asked before.
        summary.ComingSoon = Slip(page, 960, 880, 44, () => summary.ComingSoon!.Alpha > 0);
        page.With(new Animator { Controller = Turns() }).With(summary);
        return summary;
    }

    /// <summary>
    /// Forwards, the old page leaves to the left while the new one comes from the right; the two
    /// "previous" clips mirror this. Whoever starts a clip does so by these names. "disabled" keeps
    /// a page unseen with an alpha of 0.
    /// </summary>
    static AnimatorController Turns() =>
        new AnimatorController()
            .Add("idle", new("idle", 1))
            .Add("disabled", new("disabled", 1) { Tracks = [Light((0, 0))] })
            .Add("appearing", Come(Aside))
            .Add("appearing-previous", Come(-Aside))
            .Add("disappearing", Go(-Aside))
            .Add("disappearing-previous", Go(Aside));

    /// <summary>Slows down towards its place.</summary>
    static AnimationClip Come(float from) =>
        new("comes", TurnSeconds) { Tracks = [Way(TurnSeconds, from, 1, .5f, .2f, .05f, 0), Light((0, 0), (TurnSeconds * .6f, 1))] };

    /// <summary>The next page comes when this one has nearly gone.</summary>
    static AnimationClip Go(float to)
    {
        // The event comes at four fifths of this, .18 of .225 seconds, while a little of the page
        // is still to be seen.
        const float seconds = TurnSeconds / 2;
        return new("goes", seconds)
        {
            Tracks = [Way(seconds, to, 0, .05f, .2f, .5f, 1), Light((0, 1), (seconds, 0))],
            Events = [new(seconds * .8f, nameof(EpisodeSummary.EventFromDisappearAnim))],
        };
    }

    /// <summary>
    /// Spreads the parts evenly over the time, each a share of the way aside. Five parts in .45
    /// seconds lie .1125 apart; coming from 5, the page is at 5, 2.5, 1, .25 and 0. It takes at
    /// least two parts, as the time is divided by one less than their count.
    /// </summary>
    static Track Way(float seconds, float aside, params float[] parts) =>
        Track.Vectors<SceneObject>(
            (page, place) => page.LocalPosition = place,
            [.. parts.Select((part, i) => (i * seconds / (parts.Length - 1), new Vector3(aside * part, 0, 0)))]
        );
}
