/*
 * Builds the credits picture and the four slides that ep4_room_credits plays. Gauze paints the
 * dial, curtains and stalls first, and the slides are then placed at the same GauzeX in front of
 * them. Silhouette wraps one figure as a slide, while Belongings times several things inside one
 * state. The text and tickets on the right carry names by which the graph labels them.
 */
namespace Lantern.Rooms;

/// <summary>The gauze from the stalls, where only crows are left: a dial without hands shines through it, and before that pass the people of the episode and the things he carried.</summary>
public sealed class ep4_credits : EpisodeCreditsRoom
{
    const float GauzeX = 660;
    const float SecondsForEach = 2.5f;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Dust, .2f);
        Gauze();

        Text(1560, 400, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1560, 560, "INT_NEXTEPISODE", new ep4_credits_next_episode_Component());
        TicketButton(1560, 700, "INT_BACKTOMENU", new General_back_to_menu_season1_Component());
        Runs(
            new ep4_room_credits_Component
            {
                Slide0 = Silhouette(1, People.Rirevezer.Draw(Pose.Idle)),
                Slide1 = Silhouette(2, Ep4People.Veridovade.Draw(Pose.Idle)),
                Slide2 = Silhouette(3, Chair().Put(People.Varaza.Draw(Pose.Seated with { Holds = Held.Book }))),
                Slide3 = Belongings(),
            }
        );
    }

    void Gauze()
    {
        Backlight(GauzeX, 430, 900, .86f);
        Paste(GauzeX, 440, new Cut().Oval(0, 0, 290), .96f);
        Paste(GauzeX, 440, Ep4House.Hours(), .84f, 2.9f);
        // Fifteen folds, from x 170 to 1150, each widening from 8 at the top to 30 at the foot.
        for (var x = 170; x < 1200; x += 70)
            Shadow($"{x},0 {x + 8},0 {x + 26},720 {x - 4},720", .06f);
        Mass(.5f, "-9,718 1300,718 1300,750 -9,750", low: .3f);
        Paste(60, -10, Curtain(250, 750), .2f);
        Paste(1260, -10, Curtain(250, 750), .2f).Flip();
        Paste(GauzeX, -10, Valance(1240, 120, 6), .14f);
        Mass(.03f, "-9,-9 70,-9 70,746 1250,746 1250,-9 1929,-9 1929,1090 -9,1090");
        Paste(1560, 540, Ep4Glasshouse.Pinpricks(900, 760, 60), 0, .66f);
        Paste(1560, 230, Crescent(60), .1f);
        for (var seat = 0; seat < 8; seat++)
        {
            var x = 135 + seat * 150;
            Paste(x, 850, new Cut().Box(-66, 0, 132, 124, 40), .11f);
            // Seats 3 and 4, at 585 and 735, lie evenly around GauzeX and stay without crows, so
            // none sits in front of the figures; the crows right of them are mirrored.
            if (seat is 1 or 2 or 5 or 6)
                Paste(x, 728, new Cut().Put(Crow(), flip: seat > 3), .01f, 1.1f);
        }
    }

    ObjectBuilder Silhouette(int number, Cut who) => Slide(number, GauzeX, 930, [Paste(GauzeX, 720, who, .04f, 1.1f)]);

    /// <summary>In the middle of the dial, on which gold would not be seen.</summary>
    static Cut OnVelvet(Cut thing)
    {
        const float middle = 46;
        var bounds = thing.Bounds();
        // Shifts the thing by its own middle so that it sits centred on the disc: with a middle of
        // 10, 20 it is put at -10, 26, and so comes to 0, 46.
        return new Cut().Oval(0, middle, 58).Put(thing, -bounds.MidX, middle - bounds.MidY);
    }

    ObjectBuilder Belongings()
    {
        Cut[] things = [Items.WoodenBird(), Ep4Items.Bulb(red: true), Ep4Items.Picture(), OnVelvet(Ep4Items.LensRing()), OnVelvet(Ep4Items.Needle())];
        // Each thing is seen for its own 2.5 seconds, the last of the five from 10 to 12.5. Select
        // defers its work, so the things are pasted while cues is being read, and reading it twice
        // would paste them twice.
        var cues = things.Select(
            (thing, i) => Paste(GauzeX, 580, new Cut().Put(thing, -thing.Bounds().MidX), .06f, 3).Cue.Seen(i * SecondsForEach, (i + 1) * SecondsForEach)
        );
        // The length follows from the number of things, here 12.5 seconds. The graph starts this
        // state by its name, which has to match.
        return Point(GauzeX, 600).State("ObjectsPreviewAnimation", things.Length * SecondsForEach, cues);
    }
}
