/*
 * Paints the closing scene from the sky forward to the coffin and bell, then adds the text and two
 * buttons. The three visitors are made as slides and handed to ep2_credits_Component, whose graph
 * cycles through them. GraveX, Turf and BellX tie the separate drawings together, so moving one
 * means checking the literal outlines in Earth and Coffin too.
 */
namespace Lantern.Rooms;

/// <summary>A cut through a fresh grave. One by one they come to stand on it; below them he lies awake, and tries the bell.</summary>
public sealed class ep2_credits : EpisodeCreditsRoom
{
    const float GraveX = 560;
    const float Turf = 590;
    const float BellX = 850;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Moonlight, .2f);
        Heavens(GraveX, Turf, .16f, .6f, stars: 140);
        Moon(GraveX, 340, 250);
        Paste(1750, Turf, Church(600).Muted(), .3f, .36f);
        // The tilt comes from the position, so it is the same on every build: x = 110 gives 110 %
        // 7 = 5 and .1, while 1330 gives 0 and -.1.
        foreach (var (x, grave) in new[] { (110, Grave.Obelisk), (1130, Grave.Cross), (1330, Grave.Stone), (1520, Grave.Cross) })
            Paste(x, Turf + 10, Tomb(grave).Leaning(x % 7 * .04f - .1f).Muted(), .2f, .55f);
        Earth();
        Coffin();
        Bell();

        Text(GraveX, 990, 50, "FT_ADVENTURECONTINUES");
        TicketButton(1440, 680, "INT_NEXTEPISODE", new ep2_credits_next_episode_Component());
        TicketButton(1440, 800, "INT_BACKTOMENU", new General_back_to_menu_season1_Component());
        Runs(
            new ep2_credits_Component
            {
                Slide0 = Visitor(1, People.Verare.Draw(Pose.Praying)),
                Slide1 = Visitor(2, People.Ziridur.Draw(Pose.Idle with { Lean = 10, Nod = 20 }).Muted()),
                Slide2 = Visitor(3, People.Zuduzev.Draw(Pose.Reach with { Nod = 18 })),
            }
        );
    }

    /// <summary>
    /// The null! values satisfy the required members only; no text objects are supplied here.
    /// </summary>
    protected override GraphComponent NewSlideTexts() => new ep2_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    void Earth()
    {
        // The middle of this outline rises 26 above Turf, which makes the mound. Visitor uses the
        // same 26, so change both together or the mourners will float or sink.
        Mass(.04f, $"-9,{Turf} 300,{Turf} ~420,{Turf - 26} ~700,{Turf - 26} 820,{Turf} 1929,{Turf} 1929,1090 -9,1090");
        Mass(.12f, "-9,700 ~500,670 ~1100,720 1929,680 1929,1090 -9,1090", low: .08f);
        Mass(.06f, "-9,900 ~600,940 ~1300,890 1929,930 1929,1090 -9,1090");
        foreach (var x in new[] { 150, 1000, 1300, 1700 })
            Paste(x, Turf + 4, Grasses(300, 34, x), .04f);
        Paste(90, Turf + 20, new Cut().Put(Tree(300, 4), turn: 180), .22f);
        Paste(1750, 990, Bones().Muted(), .06f, .7f);
    }

    void Coffin()
    {
        Mass(.3f, "250,770 400,736 880,764 880,886 400,914 250,880");
        Outside(Moods.Dust, () => Mass(.56f, "264,782 402,750 866,778 866,872 402,900 264,868", low: .8f));
        Paste(GraveX, 826, new Cut().Put(People.VarazaAtHome.Draw(Pose.Idle), 280, 0, 1.34f, 90), .02f);
    }

    /// <summary>Its cord goes down to his hand. A crow has sat down by it, and waits for him to finish.</summary>
    void Bell()
    {
        // Inside a Cut y grows upward, on the scene downward: the post's 210 puts the crossbeam at
        // Turf - 210, just under the crow and just above the bell's pivot.
        Paste(BellX, Turf, new Cut().Line(9, "40,0 40,210 -40,210").Line(5, "40,160 0,210"), .03f);
        // The cord's end, -250,-226, lands at 600,816 on the scene, inside the coffin. It must
        // follow if the grave or the bell is moved.
        Paste(BellX, Turf, new Cut().Accent.Line(2.5f, "-30,170 -30,-60 ~-90,-130 -250,-226"), 0);
        Paste(BellX + 20, Turf - 214, Crow(), .02f, 1.1f).Flip();
        var bell = Paste(BellX - 30, Turf - 206, new Cut().Shape("-30,-56 ~-18,-36 ~-14,-8 ~0,0 ~14,-8 ~18,-36 30,-56").Oval(0, -60, 6), .03f);
        // The bell rests for two seconds, swings up to 24 degrees either way, and dies down
        // between 2.6 and 4.4 seconds, leaving it still before the 7-second loop starts over.
        Always(7, bell.Cue.Turns(time => 24 * MathF.Sin(time * 9) * (Easing.Between(time, 2, 2.3f) - Easing.Between(time, 2.6f, 4.4f))));
    }

    /// <summary>
    /// All three stand on the same spot, so they are meant to be shown one at a time; numbers run
    /// from 1 although the graph's fields run from Slide0.
    /// </summary>
    ObjectBuilder Visitor(int number, Cut who) => Slide(number, 1440, 250, [Paste(GraveX - 20, Turf - 26, who, .02f)]);
}
