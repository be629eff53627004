/*
 * Builds the credits on a stage whose curtain is drawn to the sides. WriteCredits lays the dark
 * band and the way back, and Page makes one page whose text scrolls on a longer sheet. The rolling
 * is set off by an event in the page's own clip.
 */
namespace Lantern.Rooms;

/// <summary>The names roll over the empty stage.</summary>
public abstract class CreditsRoom : Playhouse
{
    const float Seconds = 40;
    const float X = 460,
        Y = 130,
        PageWidth = 1000,
        PageHeight = 620,
        Sheet = 1500;

    protected override void Set()
    {
        Moon(960, 330, 190);
        Open();
    }

    /// <summary>Begins by itself once the room is seen.</summary>
    private protected void WriteCredits(CreditsMenu menu, Action back)
    {
        Canvas.Add("dark", 0, 60, View.Width, 760).Shade(Looks.Band);
        Back(menu, back);
    }

    private protected SceneObject Page(string text)
    {
        var page = Canvas.Add(text, X, Y, PageWidth, PageHeight).Fill(Inks.None, takesPointer: true);
        var sheet = page.Add("sheet", X, Y, PageWidth, 0).Hanging(Sheet);
        // The text starts 620 * .6 = 372 below the top of the page, so its upper part is bare
        // before the roll.
        Text(sheet, text, X, Y + PageHeight * .6f, PageWidth, Sheet - PageHeight * .6f, alignment: TextAnchor.UpperCentre);
        page.With(new ScrollView { Content = sheet.Get<Rectangle>() }).With(new CreditsStaffAnimation());
        page.With(new Animator { Controller = new AnimatorController().Add("roll", Roll()) });
        return page;
    }

    /// <summary>
    /// StartAnimation is reached by its name and gets 40, 1.5 seconds into the clip.
    /// </summary>
    static AnimationClip Roll() => new("roll", 2) { Events = [new(1.5f, nameof(CreditsStaffAnimation.StartAnimation), Seconds)] };
}
