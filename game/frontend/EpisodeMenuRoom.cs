/*
 * Builds the menu in which episodes are turned over like pages. WriteEpisodes makes one page for
 * each name it is given, then hands the pages, arrows and buttons to the EpisodesMenu, whose
 * handlers answer the clicks. Each page carries an animator with the same five states: one at
 * rest, two for coming and two for going, a pair for each direction. The clips move the whole page
 * sideways and call back into its EpisodeSummary while it goes.
 */
using System.Numerics;

namespace Lantern.Rooms;

/// <summary>Painted stages before the shut curtain, one at a time.</summary>
public abstract class EpisodeMenuRoom : Playhouse
{
    const float PageX = 500,
        PageY = 110,
        PageWidth = 920,
        PageHeight = 570;
    const float TurnSeconds = .5f;

    /// <summary>Beyond the edge of the view, in world units.</summary>
    const float Aside = 16;

    private protected void WriteEpisodes(EpisodesMenu menu, params string[] episodes)
    {
        // The pages keep the order of the names, and each lies on the same spot; only the clips
        // bring them apart.
        menu.Episodes = [.. episodes.Select(Page)];
        menu.BtPrev = Arrow("previous", 390, Looks.Less, menu.btPrev_Click);
        menu.BtNext = Arrow("next", 1450, Looks.More, menu.btNext_Click);
        menu.BtContinue = Label(Canvas, "EPISODEMENU_CONTINUE", 700, 712, 520, menu.btContinue_Click).Get<Button>();
        menu.BtRestart = Label(Canvas, "EPISODEMENU_RESTART", 700, 804, 520, menu.btRestart_Click).Get<Button>();
        menu.BtBack = Back(menu, menu.btBack_Click);
        Plays(menu, new SingleSwipe(), new KO2_episodeMenu_Component { cursor = CursorPicture.Normal });
    }

    Button Arrow(string name, float x, Action<SkiaSharp.SKCanvas, SkiaSharp.SKSize> draw, Action click)
    {
        var arrow = Canvas.Add(name, x, 340, 80, 110).Button(click);
        arrow.Add("paper").Picture(Playbill.Paper, Playbill.Margin);
        arrow.Add("arrow").Picture(draw);
        return arrow.Get<Button>();
    }

    EpisodeSummary Page(string episode)
    {
        // One step above the canvas, which is itself on Heights.Menus.
        var page = Canvas.Add(episode, PageX, PageY, PageWidth, PageHeight).On(Heights.Menus + 1);
        page.Add("board", PageX, PageY, PageWidth, PageHeight).Picture(Playbill.Board, Playbill.Margin);
        var picture = page.Add("picture", PageX + 30, PageY + 30, PageWidth - 60, PageHeight - 130).Picture(Backcloths.Of(episode).Draw);
        // The episode's name becomes part of the text's key: "ep1" asks for EPISODEMENU_NAME_EP1.
        Text(page, "EPISODEMENU_NAME_" + episode.ToUpperInvariant(), PageX, PageY + PageHeight - 96, PageWidth, 80, 50);
        var soon = Text(page, "EPISODEMENU_SOON", PageX, PageY + 190, PageWidth, 100, 60, Inks.Gold.Colour());
        page.With(new Animator { Controller = Turns() });
        page.With(
            new EpisodeSummary
            {
                episodeName = episode,
                Image = picture.Get<Image>(),
                ComingSoon = soon.Get<Label>(),
            }
        );
        return page.Get<EpisodeSummary>();
    }

    /// <summary>The next page comes while the old one goes.</summary>
    static AnimatorController Turns() =>
        new AnimatorController()
            .Add("disabled", new("disabled", 1))
            .Add("appearing", Turn("appearing", Aside, 0))
            .Add("appearing-previous", Turn("appearing-previous", -Aside, 0))
            .Add("disappearing", Turn("disappearing", 0, -Aside, new ClipEvent(TurnSeconds / 4, nameof(EpisodeSummary.EventFromDisappearAnim))))
            .Add(
                "disappearing-previous",
                Turn("disappearing-previous", 0, Aside, new ClipEvent(TurnSeconds / 4, nameof(EpisodeSummary.EventFromDisappearAnim)))
            );

    /// <summary>Slows down towards its place.</summary>
    static AnimationClip Turn(string name, float from, float to, params ClipEvent[] events)
    {
        // The clips set a place in world units, counted from the middle of the view with y
        // upwards, while the page is laid out from the top left. So the centre of the page is
        // taken, x = 500 + 460 = 960 and y = 110 + 285 = 395, and set against the middle of the
        // view.
        var middle = new Vector2((PageX + PageWidth / 2 - View.Width / 2) / Sprite.Unit, (View.Height / 2 - PageY - PageHeight / 2) / Sprite.Unit);
        // Parts of the way at five even moments, .125 seconds apart. A page that comes ends at 0
        // and brakes: from 16 it stands at 16, 8, 3.2, .8, 0. One that goes gathers speed: 0, -.8,
        // -3.2, -8, -16. The event of a going page falls on its second key.
        float[] way = to == 0 ? [0, .5f, .8f, .95f, 1] : [0, .05f, .2f, .5f, 1];
        var keys = way.Select((part, i) => (i * TurnSeconds / (way.Length - 1), new Vector3(middle.X + from + (to - from) * part, middle.Y, 0)));
        return new(name, TurnSeconds) { Tracks = [Track.Vectors<SceneObject>((page, place) => page.LocalPosition = place, [.. keys])], Events = events };
    }
}
