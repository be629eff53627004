/*
 * Builds the opening as a timeline in seconds: three painted pages, their moving figures, their
 * texts and a black sheet that covers each change. Build lays everything out, and the sequence
 * then raises named events that show the pages and show or hide the entries. Sail, Sound and Haunt
 * add the moving things of the first, second and third page by cues of their own. Page n begins at
 * n * Apart, so a change of timing must suit the events, the cues and Between together.
 */
namespace Lantern.Rooms;

/// <summary>The opening titles, three pages of a log: a ship that tows one soul too many, a lead let down from the manor, and what waits under the cottage.</summary>
public sealed class ep6_opening : TitlesRoom
{
    /// <summary>
    /// Seconds between the starts of two pages, which begin at 0, 15 and 30.
    /// </summary>
    const float Apart = 15;

    /// <summary>How long the third page is seen, and when the title follows.</summary>
    const float Last = 17.6f;
    /// <summary>
    /// The third page ends at 30 + 17.6 = 47.6, so the sheet is black for two seconds before this.
    /// </summary>
    const float Title = 49.6f;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Moonlight, 0);
        Backlight(960, 620, 1400, 0);
        // Each later page is handed the earlier ones to hide, so they have to be made in this
        // order.
        var ship = Landmark(0, OpenSea).With(new ep6_custom_event_showimage_Component());
        var manor = Landmark(1, UnderTheManor).With(new ep6_custom_event_showimage_Component { IMAGE_TO_HIDE = ship });
        var cottage = Landmark(2, UnderTheCottage)
            .With(new ep6_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = ship, IMAGE_TO_HIDE2 = manor });
        Sail();
        Sound();
        Haunt();
        Cues.Add(Blackout().Cue.Fades(Between));
        LogoCard().With(new ep6_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = cottage });
        for (var number = 0; number < 3; number++)
            Entry(number);

        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", Title, "IMAGE_QEV");
        // For number 1 this gives SHOWlandmark1 at 15.5, SHOWentry1 at 18 and HIDEentry1 at 28.
        // The landmark changes while the sheet is still black, as Between begins to clear it only
        // .7 into the page.
        for (var number = 0; number < 3; number++)
            foreach (var (after, call) in (ReadOnlySpan<(float, string)>)[(.5f, "SHOWlandmark"), (3, "SHOWentry"), (13, "HIDEentry")])
                sequence.Raises("OpeningSequence", number * Apart + after, call + number);
        Runs(
            new ep6_room_opening_Component
            {
                OPENING_OBJECT = sequence,
                SkipFT = hint,
                SkipText = "OPENING_SKIP",
            }
        );
    }

    /// <summary>How dark it is: the pages are changed behind a black sheet, which is gone when the title comes.</summary>
    static float Between(float time)
    {
        // Held at the third page, because time runs on past 45: at 49 the page is still 2 and
        // since is 19, which is beyond Last and so black.
        var page = Math.Min((int)(time / Apart), 2);
        var (since, length) = (time - page * Apart, page < 2 ? Apart : Last);
        // Has to come before the test of length, which would keep the sheet black over the title.
        if (time > Title + .5f)
            return 0;
        // The first easing clears the sheet from .7 to 2 seconds, the second closes it in the last
        // second of the page, for the second page from 29 to 30.
        return since > length ? 1 : 1 - Easing.Between(since, .7f, 2) + Easing.Between(since, length - 1, length);
    }

    /// <summary>
    /// Runs the painter inside one group and then darkens it from 880 down, where the entry lines
    /// stand at 940 and 998. The group starts hidden and waits for its event.
    /// </summary>
    ObjectBuilder Landmark(int number, Action paint) =>
        PictureGroup($"landmark{number}", () =>
            {
                paint();
                DarkBelow(880, .02f);
            })
            .Hidden()
            .NotSaved();

    void OpenSea()
    {
        Heavens(1120, 700, .2f, .74f, stars: 160);
        Moon(1120, 470, 300);
        Clouds(250, .5f, 3);
        Sea(690, 880);
        Mass(.14f, "-9,800 1929,800 1929,890 -9,890");
    }

    /// <summary>
    /// Ship and boat both drift left by 38 a second, so the boat keeps 620 behind: after 10 seconds
    /// they are at 750 and 1370.
    /// </summary>
    void Sail()
    {
        var ship = Paste(960, 770, Ship().Unlit(), .03f, .86f).Cue.Seen(0, Apart);
        Cues.Add(ship.Goes(time => new(1130 - time * 38, 776)).Turns(time => 1.4f * MathF.Sin(time * 1.1f)));
        var boat = Paste(960, 770, Ep6Voyage.Dinghy(), .03f).Cue.Seen(0, Apart);
        Cues.Add(boat.Goes(time => new(1750 - time * 38, 764)).Turns(time => 3 * MathF.Sin(time * 1.6f)));
        foreach (var (y, tone, beat) in new[] { (802, .4f, 1f), (846, .24f, -.8f) })
            for (var x = 60; x < 1920; x += 900)
            {
                // The lambda needs a copy for each strip, since a for variable is shared and would
                // be 2760 for them all when the cues play.
                var middle = x;
                Cues.Add(Paste(960, y, Waves(990, 56), tone).Cue.Seen(0, Apart).Goes(time => new(middle + 22 * MathF.Sin(time * beat), y)));
            }
    }

    void UnderTheManor()
    {
        Mood = Ep6HouseMoods.Salt;
        Heavens(1000, 380, .5f, .96f);
        Billows(.56f, "-60,250 ~200,190 ~420,90 ~700,30 800,-60 -60,-60", low: .76f, puff: 44);
        Billows(.62f, "1980,240 ~1700,170 ~1500,60 1400,-60 1980,-60", low: .8f, puff: 40);
        Mass(.66f, "-9,420 1929,420 1929,890 -9,890", low: .2f);
        Paste(1560, 424, Ship(lit: false), .5f, .14f);
        // This mass and the next two share the slope through 1380,700 and 1560,780 to 1640,890;
        // move it in all three, or their edges part.
        Mass(.3f, "-9,350 ~400,330 ~800,300 1150,296 1120,336 1060,380 1100,470 1260,560 1380,700 1560,780 1640,890 -9,890", low: .08f);
        Mass(.18f, "-9,480 ~500,440 1100,480 1260,560 1380,700 1560,780 1640,890 -9,890", low: .05f, Cover.Stone);
        Mass(.05f, "-9,640 ~500,590 1290,600 1380,700 1560,780 1640,890 -9,890");
        Paste(960, 304, Ep6Landmarks.Manor(), .06f, .56f);
        Paste(420, 336, Tree(170, 3, .7f).Leaning(-.6f), .1f);
        Gleam(960, 770, 800, 420, .6f, warm: true);
        Paste(960, 856, Ep6Voyage.Stage(), .04f, .9f);
    }

    /// <summary>The lead goes down from the manor, fathom by fathom.</summary>
    void Sound()
    {
        // Twelve lengths of 24 appear .7 seconds apart, from 17.6 to 25.3, each reaching up to the
        // end of the one before.
        for (var fathom = 0; fathom < 12; fathom++)
            Cues.Add(Paste(960, 306 + fathom * 24, new Cut().Pale.Box(-1.5f, -24, 3, 24), 0).Cue.Seen(Apart + 2.6f + fathom * .7f, 2 * Apart, .3f));
        // The clamp holds the lead at 372 until 17.6 and at 660 from 26 on; between them it sinks
        // by 24 for each new length of line.
        Cues.Add(
            Paste(960, 500, Ep6Voyage.Lead(70), 0)
                .Cue.Seen(Apart + 1, 2 * Apart)
                .Goes(time => new(960, 372 + Math.Clamp((time - Apart - 2.6f) / .7f, 0, 12) * 24))
        );
    }

    void UnderTheCottage()
    {
        Mood = Moods.Afterglow;
        Heavens(1500, 460, .34f, .92f, stars: 40);
        Paste(1500, 440, new Cut().Tone(1).Oval(0, 0, 110), 1);
        Clouds(220, .55f, 8);
        Sea(470, 890);
        Mass(.04f, "-9,400 ~300,350 ~700,320 1180,330 1140,380 1220,520 1330,640 1340,760 1460,890 -9,890");
        Paste(820, 326, Ep6Landmarks.Cottage(), .04f, .62f);
        Paste(540, 344, Grasses(300, 44, 2, wind: -.7f), .04f);
        Mass(.4f, "330,870 350,720 410,640 420,540 520,470 640,424 780,450 900,466 960,540 1060,590 1080,720 1140,870", low: .8f);
        // Seven treads, each 9 further left and 18 lower, from 890,344 to 836,452.
        for (var step = 0; step < 7; step++)
            Paste(890 - step * 9, 344 + step * 18, new Cut().Box(-20, 0, 40, 5), .7f);
        Paste(560, 872, Ep6Cast.monster.Figure.Draw(Pose.Reach with { Lean = 26, Nod = -30 }).Silhouette(), .04f, .76f);
    }

    /// <summary>Crows go down the chimney; the thing below draws breath, and gets no further than three dots.</summary>
    void Haunt()
    {
        const float From = 2 * Apart;
        Cut[] beats = [FlyingCrow(), FlyingCrow(-.5f)];
        for (var crow = 0; crow < 8; crow++)
        {
            // A crow sets out every 1.4 seconds and is seen for 5, so their flights overlap; the
            // last is gone at 44.8, before the page ends at 47.6.
            var at = From + crow * 1.4f;
            var bird = Paste(400, 200, beats[0], .03f, .5f).Cue.Seen(at, at + 5, .3f).Cycles(5, beats);
            // The operators * and % go from left to right, which scatters the starting heights:
            // crow 3 gets 201 % 160 = 41 and starts at 121. All of them end at the same point.
            Cues.Add(bird.Goes((at, 40, 80 + crow * 67 % 160), (at + 3.6f, 760, 60), (at + 5, 892, 126)));
        }
        Cues.Add(Paste(900, 640, new Cut().Pale.Oval(0, 0, 104, 56).Shape("-70,-20 -84,24 -160,44"), 0).Cue.Seen(From + 5, From + Last));
        // The dots come at 37, 38.6 and 40.2 and stay until the page ends.
        for (var dot = 0; dot < 3; dot++)
            Cues.Add(Paste(860 + dot * 40, 640, new Cut().Oval(0, 0, 10), .03f).Cue.Seen(From + 7 + dot * 1.6f, From + Last));
    }

    /// <summary>
    /// Objects count from zero but text keys from one, so entry0 takes OPENING_1_HEADER and
    /// OPENING_1_TEXT.
    /// </summary>
    void Entry(int number)
    {
        ObjectBuilder[] lines = [Text(960, 940, 32), Text(960, 998, 50)];
        var writing = new ep6_opening_event_translate_text_Component
        {
            FtHeader = lines[0],
            FtContent = lines[1],
            TextHeader = $"OPENING_{number + 1}_HEADER",
            TextContent = $"OPENING_{number + 1}_TEXT",
        };
        // These times count within each state. The disappearing one begins at -2, so the lines are
        // already there and do not fade in again.
        Point(960, 960, $"entry{number}")
            .NotSaved()
            .State("slide_appear", 1.2f, lines.Select(line => line.Cue.Seen(0, fade: 1)))
            .State("slide_disappear", 1.2f, lines.Select(line => line.Cue.Seen(-2, 1, 1)))
            .With(writing)
            .With(new ep6_opening_event_showfloatingtext_Component())
            .With(new ep6_opening_event_hidefloatingtext_Component());
    }
}
