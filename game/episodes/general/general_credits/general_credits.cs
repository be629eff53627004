/*
 * Builds the credits rooms of both seasons: each writes its names with a CreditsMenu and runs that
 * menu beside the graph that plays its music. Season one adds rain and a lightning sheet, whose
 * looping clip flashes and raises the event for the thunder.
 */
namespace Lantern.Rooms;

/// <summary>The credits of season two.</summary>
public sealed class general_credits : CreditsRoom
{
    protected override string Play => "credits";

    protected override void Write()
    {
        var menu = new CreditsMenu();
        WriteCredits(menu, menu.Back_Click);
        // Both pages are handed over, because the graph destroys one of them by platform when the
        // room starts.
        Runs(
            menu,
            new credits_room_Component
            {
                cursor = CursorPicture.Normal,
                VellmoorCredits = Page("CREDITS_MAKER"),
                QuillhartCredits = Page("CREDITS_PARTNER"),
            }
        );
    }
}

/// <summary>The credits of season one: it rains, and now and then there is thunder.</summary>
public sealed class general_credits_season1 : CreditsRoom
{
    const float Storm = 19,
        Clap = 7;

    protected override string Play => "credits_season1";

    protected override void Write()
    {
        var menu = new CreditsMenu();
        Rain();
        Canvas
            .Add("lightning")
            .Fill(UiColors.Cream)
            .With(new credits_season1_thunder_Component())
            .With(new AnimEventToGraph())
            .With(new Animator { Controller = new AnimatorController().Add("storm", Thunder()) });
        WriteCredits(menu, menu.BackSeason1_Click);
        Runs(
            menu,
            new credits_season1_room_Component
            {
                cursor = CursorPicture.Normal,
                VellmoorCredits = Page("CREDITS_MAKER"),
                QuillhartCredits = Page("CREDITS_PARTNER"),
            }
        );
    }

    /// <summary>
    /// The streak leans 10 across for 60 down, the same slope as its speed of -2 to -12, so drops
    /// fall along their own length. Change the two together.
    /// </summary>
    void Rain() =>
        Point(800, 330)
            .With(
                new ParticleEmitter
                {
                    Sprite = new(new Cut().Tone(.55f).Taper(1, 2.4f, "5,30 -5,-30")),
                    SortingLayer = SortingLayers.Front,
                    Rate = 260,
                    Seconds = .34f,
                    Spread = new(5.4f, 1.9f),
                    Speed = new(-2, -12),
                }
            );

    /// <summary>
    /// The flash starts at 6.5 s, is brightest at 6.58 and gone at 7.2; the clap follows the peak
    /// by .42 s, as thunder follows lightning. With a loop of 19 s, the next clap comes at 26 s.
    /// </summary>
    static AnimationClip Thunder() =>
        new("storm", Storm)
        {
            Loops = true,
            Tracks = [Track.Numbers<Image>((flash, alpha) => flash.Alpha = alpha, (Clap - .5f, 0), (Clap - .42f, .3f), (Clap + .2f, 0))],
            Events = [new(Clap, nameof(AnimEventToGraph.GraphEvent), "THUNDER")],
        };
}
