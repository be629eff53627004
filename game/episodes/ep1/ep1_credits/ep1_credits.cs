/*
 * Builds the stage on which three figures take their bows, with the two ticket buttons in the
 * wing. Call turns each figure into a numbered slide, which the ep1_credits graph cycles through,
 * while ep1_credits_cycle brings in the text and the button for the next episode. Crows and a cat
 * arrive on a clock of their own, independent of the slides.
 */
namespace Lantern.Rooms;

/// <summary>A small theatre after the play: the curtain call, and the way on.</summary>
public sealed class ep1_credits : EpisodeCreditsRoom
{
    const float CallX = 760;
    const float CallY = 835;
    const float Wing = 1320;

    static readonly Pose bow = Pose.Idle with { Sink = 6, Lean = 42, Nod = 30, NearHand = new(-4, -84), FarHand = new(-90, -50) };
    static readonly Pose curtsey = Pose.Idle with { Sink = 44, Lean = 12, Nod = 18, NearHand = new(-50, -116), FarHand = new(60, -110) };

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(700, 480, 1100, .8f);
        Hang(430, 616, Knoll(1100, 130).Put(Manor(), 0, 130, .5f)).Tone(.42f);
        Floor();
        Hang(-30, -10, Drape(380, 1240));
        Hang(1950, -10, Drape(380, 1240)).Flip();
        Hang(960, -10, Valance(2700, 170, 11));
        DarkBelow(905);
        Hang(960, 907, Footlights(13, 140));
        Front(960, 1130, Seats(12, 170));

        var continues = Text(Wing, 420, 56, "FT_ADVENTURECONTINUES");
        continues.State("adventure_continues", .3f, [continues.Cue.Seen(0, fade: .3f)]);
        var next = TicketButton(Wing, 580, "INT_NEXTEPISODE", new ep1_credits_next_episode_Component()).Size(1.3f);
        next.State("show_int_next_episode", .3f, [next.Cue.Seen(0, fade: .3f)]);
        // The animator stays off until ep1_credits_cycle enables it, just before it plays
        // show_int_next_episode.
        next.Object.Get<Animator>()!.Enabled = false;
        TicketButton(Wing, 720, "INT_BACKTOMENU", new General_back_to_menu_season1_Component()).Size(1.3f);

        Runs(
            new ep1_credits_Component
            {
                Slide0 = Call(1, People.Zavavir, Pose.Talk, bow),
                Slide1 = Call(2, People.Anna, Pose.Idle, curtsey),
                Slide2 = Call(3, People.VarazaAtHome, Pose.Reading, Pose.Reading with { Lean = 10, Nod = 22 }),
            },
            new ep1_credits_cycle_Component { FT_ADVENTURECONTINUES = continues, INT_NEXTEPISODE = next }
        );

        // nobody has called them
        var flock = new Flock(this);
        // The crows set out at 1.5, 7.5, 13.5, 19.5 and 25.5 seconds. Integer division adds 130
        // from the fourth on, so they land at 400, 520, 640, 890 and 1010 and leave a gap round
        // the player at 760.
        AtFirst(3600, [.. Enumerable.Range(0, 5).Select(crow => Uncalled(1.5f + crow * 6, 400 + crow * 120 + crow / 3 * 130)), TheCat()]);

        Cue Uncalled(float at, float x) => flock.Lands(1.9f, (at, 2000, 200), (at + 1.5f, 1100, 300), (at + 2.9f, x, 790));
    }

    /// <summary>She comes last, and does not bow.</summary>
    Cue TheCat()
    {
        const float comes = 26;
        // The leap lasts 1.1 seconds, from -158 to 262, and is 130 high at its middle. From this
        // moment the sitting drawing replaces the leaping one.
        const float sits = comes + 1.1f;
        Cut[] looks = [Cat().Inked(), LeapingCat().Inked()];
        return Hang(262, 790, looks[0])
            .Size(1.9f)
            .OverPeople()
            .Cue.Seen(comes, fade: .1f)
            .Goes(time => new(262 - 420 * (1 - Part(time)), 790 - 130 * MathF.Sin(MathF.PI * Part(time))))
            .Looks(time => looks[time < sits ? 1 : 0]);

        static float Part(float time) => Math.Clamp((time - comes) / (sits - comes), 0, 1);
    }

    /// <summary>
    /// null! only satisfies the required members; both hold null until they are assigned.
    /// </summary>
    protected override GraphComponent NewSlideTexts() => new ep1_credits_beta_slide_Component { FtSlide = null!, FtSlideName = null! };

    /// <summary>Somebody takes a bow under his name.</summary>
    ObjectBuilder Call(int number, Figure figure, Pose stands, Pose bows)
    {
        const int steps = 10;
        // Eleven drawings, both ends included, so the index below may run from 0 to 10.
        Cut[] bowing = [.. Enumerable.Range(0, steps + 1).Select(step => figure.Draw(Pose.Mix(stands, bows, (float)step / steps)))];
        var player = At(CallX, CallY, bowing[0]);
        player.Prop!.IsPerson = true;
        // The first easing bows him down between 1.6 and 2.5, and the second takes the same amount
        // away between 3.4 and 4.4. In between he stays at drawing 10, and afterwards he is back
        // at 0.
        var takesBow = player.Cue.Looks(time => bowing[(int)MathF.Round(steps * (Easing.Between(time, 1.6f, 2.5f) - Easing.Between(time, 3.4f, 4.4f)))]);
        return Slide(number, CallX, 250, [player], takesBow);
    }
}
