namespace Lantern.Rooms;

/// <summary>The names roll through the dark at the right of the stage.</summary>
public abstract class CreditsRoom : MenuRoom
{
    const float Seconds = 36;
    const float X = 1060,
        PageWidth = 720;

    /// <summary>They rise from behind the ramp, and go behind the valance.</summary>
    const float Top = 64;

    /// <summary>Where the words begin on the sheet, and how much room they have.</summary>
    const float Words = 580,
        WordsHeight = 1337;

    private protected void WriteCredits(CreditsMenu menu, Action back)
    {
        Canvas.Add("dark", 700, 0, View.Width - 700, View.Height).Shade(MenuPanels.DarkRight);
        Back(menu, back);
    }

    /// <summary>Begins to roll by itself once the room is seen, and stops with its last words in sight.</summary>
    private protected SceneObject Page(string text)
    {
        var page = Canvas.Add(text, X - 100, Top, PageWidth + 200, Ramp - Top).Fill(UiColors.None, takesPointer: true);
        var sheet = page.Add("sheet", X - 100, Top, PageWidth + 200, 0).Hanging(Words + WordsHeight + 40);
        Logo.AddTo(sheet, "logo", X + 72, 280, .8f);
        Text(sheet, text, X, Words, PageWidth, WordsHeight, alignment: TextAnchor.UpperCentre);
        page.With(new ScrollView { Content = sheet.Get<Rectangle>() }).With(new CreditsStaffAnimation());
        return page.With(new Animator { Controller = new AnimatorController().Add("roll", Roll()) });
    }

    static AnimationClip Roll() => new("roll", 3) { Events = [new(2.5f, nameof(CreditsStaffAnimation.StartAnimation), Seconds)] };
}
