/*
 * Checks that fades, pictures, labels and texts reach their final look and raise Finished when
 * they should. Handlers add a word to the shared list heard, so both the number and the order of
 * ends can be compared. Time passes only through World.Current.Run, which makes it certain whether
 * an end came within a call or later.
 */
namespace Lantern.Tests;

/// <summary>Fades, pictures, labels and texts, and who is told of their end.</summary>
public sealed class ScreenNodeTests
{
    readonly List<string> heard = [];

    public ScreenNodeTests() => TestWorld.Open();

    /// <summary>A fade the other way ends the one that runs, and whoever waits for that goes on.</summary>
    [Fact]
    public void A_fade_that_is_cut_short_has_ended()
    {
        var (fadeOut, fadeIn) = (new Act_FadeOut(), new Act_FadeIn());
        fadeOut.Finished += (_, _) => heard.Add("dark");
        fadeIn.Finished += (_, _) => heard.Add("light");
        // Far too long to end by itself here, so "dark" can come only from being cut short.
        fadeOut.In(9999);
        World.Current.Run(.5f);
        fadeIn.In(.5f);
        // Asserted before the world runs again: the old fade must end within the call that starts
        // the new one.
        Assert.Equal(["dark"], heard);
        World.Current.Run(1);
        Assert.Equal(["dark", "light"], heard);
    }

    [Theory]
    [InlineData(true, "shown hidden")]
    [InlineData(false, "hidden")]
    public void A_picture_comes_and_goes_and_one_that_is_not_there_only_goes(bool exists, string ends)
    {
        var (show, hide) = (new Act_FullImageShow(), new Act_FullImageHide());
        show.Finished += (_, _) => heard.Add("shown");
        hide.Finished += (_, _) => heard.Add("hidden");
        // Without a picture, showing never reports an end, while hiding still does, so a graph
        // that waits for hiding goes on.
        show.In(exists ? NodeFixtures.Place("picture", new SpriteWrapper()) : null);
        World.Current.Run(1);
        hide.In();
        World.Current.Run(1);
        Assert.Equal(ends, string.Join(' ', heard));
    }

    /// <summary>
    /// A label that starts at alpha 0 fades in to 1; one with .5 keeps that as its goal.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(.5f, .5f)]
    public void A_label_fades_in_to_its_own_colour_and_out_to_nothing(float before, float shown)
    {
        var label = NodeFixtures.Place("title", new Label { Color = Color.White with { A = before } }).Get<Label>()!;
        var (show, hide) = (new Act_ShowTextLabel(), new Act_HideTextLabel());
        show.Finished += (_, _) => heard.Add("shown");
        hide.Finished += (_, _) => heard.Add("hidden");
        show.In(null, "title", "SAY", false, default, .5f);
        World.Current.Run(.25f);
        // Half of the fade has run, so alpha is near half its goal: between .2 and .3 for a goal
        // of .5.
        Assert.InRange(label.Color.A, shown * .4f, shown * .6f);
        World.Current.Run(.5f);
        Assert.Equal(shown, label.Color.A);
        hide.In(null, "title", .5f);
        World.Current.Run(.6f);
        Assert.Equal(0, label.Color.A);
        Assert.Equal(["shown", "hidden"], heard);
    }

    /// <summary>The other still comes to its end, and changes nothing.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Of_two_fades_of_a_label_the_later_one_is_seen(bool endsShown, float alpha)
    {
        var label = NodeFixtures.Place("title", new Label()).Get<Label>()!;
        var (show, hide) = (new Act_ShowTextLabel(), new Act_HideTextLabel());
        show.Finished += (_, _) => heard.Add("shown");
        hide.Finished += (_, _) => heard.Add("hidden");
        // The fade begun first lasts 1 and the later one .2, so the first also ends last. With
        // endsShown, hiding starts at 0 and showing at .3; showing ends near .5, hiding near 1,
        // and alpha must still be 1.
        Action[] fades = [() => show.In(null, "title", "SAY", false, default, endsShown ? .2f : 1), () => hide.In(null, "title", endsShown ? 1 : .2f)];
        fades[endsShown ? 1 : 0]();
        World.Current.Run(.3f);
        fades[endsShown ? 0 : 1]();
        World.Current.Run(1.5f);
        Assert.Equal(alpha, label.Color.A);
        Assert.Equal(endsShown ? ["shown", "hidden"] : ["hidden", "shown"], heard);
    }

    [Fact]
    public void Two_thoughts_at_once_end_with_one_tap()
    {
        foreach (var name in new[] { "first", "second" })
        {
            var node = new Act_Think();
            node.Finished += (_, _) => heard.Add(name);
            node.In("SAY");
        }
        // One dismissal must finish both nodes, in the order in which they were called.
        TestWorld.DismissText();
        Assert.Equal(["first", "second"], heard);
    }

    [Fact]
    public void Whatever_is_read_is_remembered()
    {
        new Act_ShowPaperUI().In("wall_clippings", Act_ShowPaperUI.PaperSound.None, true);
        // Reading also sets a statistic, whose name carries the paper's name in capitals.
        Assert.True(GameManager.Instance.Stats.GetStatBool("ACH13_WALL_CLIPPINGS"));
    }
}
