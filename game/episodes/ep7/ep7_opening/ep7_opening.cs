/*
 * Lays out a timed title sequence of three views, each with its notice, and then a logo card.
 * Build makes the views first, since later steps are handed the earlier ones to hide, and then
 * schedules the events by name. Level alone gives the water's height, so the surface and the
 * things afloat rise together. Audience, Flood and Notice supply the cues that move and fade the
 * pictures.
 */
namespace Lantern.Rooms;

/// <summary>The opening titles: the theatre cut open, while the water climbs a gauge. The crows move up tier by tier, and the reader reads on.</summary>
public sealed class ep7_opening : TitlesRoom
{
    const int Views = 3;
    /// <summary>
    /// Seconds for one view. Level spells out its own times, 11 to 20 and 26 to 35, so a change
    /// here must be carried over there.
    /// </summary>
    const int Each = 15;
    const float Pit = 850;
    /// <summary>
    /// The height of one reading on the gauge. Level rises by 1, 4 and 4 of them: 850 at first, 774
    /// after 6 seconds, 470 after 20 and 166 after 35.
    /// </summary>
    const float Fathom = 76;

    protected override void Build()
    {
        (Mood, Glare, Haze) = (Ep7FrameMoods.Flood, .2f, 0);
        Auditorium();
        ObjectBuilder[] views =
        [
            Audience(0, 400, 770, Ep7Playhouse.Crows(8, 52)),
            Audience(1, 230, 300, Ep7Playhouse.Crows(7, 38)),
            Audience(2, 860, 600, Ep7Playhouse.Shoal(22, 560, 200)),
        ];
        Flood();
        views[0].With(new ep7_custom_event_showimage_Component());
        views[1].With(new ep7_custom_event_showimage_Component { IMAGE_TO_HIDE = views[0] });
        views[2].With(new ep7_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = views[0], IMAGE_TO_HIDE2 = views[1] });
        LogoCard().With(new ep7_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = views[2] });
        for (var view = 0; view < Views; view++)
            Notice(view);
        var hint = Hint();
        // The logo comes at 3 * 15 + 4 = 49 seconds, three after the last view's time ends at 46.
        var sequence = Sequence().Raises("OpeningSequence", Views * Each + 4, "IMAGE_QEV");
        foreach (var view in Enumerable.Range(0, Views))
        {
            // For view 1 the three events fall at 16, 18 and 28 seconds.
            sequence.Raises("OpeningSequence", view * Each + 1, $"SHOWaudience{view}");
            sequence.Raises("OpeningSequence", view * Each + 3, $"SHOWnotice{view}").Raises("OpeningSequence", view * Each + 13, $"HIDEnotice{view}");
        }
        Runs(
            new ep7_room_opening_Component
            {
                OPENING_OBJECT = sequence,
                SkipFT = hint,
                SkipText = "OPENING_SKIP",
            }
        );
    }

    /// <summary>The line of the water: it rests at each reading of the gauge.</summary>
    static float Level(float time) => Pit - Fathom * (Easing.Between(time, 0, 6) + 4 * Easing.Between(time, 11, 20) + 4 * Easing.Between(time, 26, 35));

    void Auditorium()
    {
        Backlight(1380, 560, 1500, .96f);
        // Four boxes to a row, in three rows: box 5 is in column 1 of row 1, at 570,530.
        for (var box = 0; box < 12; box++)
            Paste(380 + box % 4 * 190, 330 + box / 4 * 200, Balcony(box).Muted(), .56f + box % 4 * .04f, .54f);
        Ray("1380,500 1380,540 200,800 200,60", .2f, 0, warm: true);
        Paste(1130, 60, StageCurtain(170, 690), .2f);
        Paste(1690, 60, StageCurtain(170, 690), .2f).Flip();
        Paste(1410, 60, Valance(580, 110, 4), .2f);
        Paste(1420, 742, Chair().Put(People.YoungVaraza.Draw(Pose.Seated with { Holds = Held.Book, Nod = 13 }), 0, 30), .03f, .74f).Flip();
        Paste(960, 800, Bed(), .04f, .42f);
        Paste(760, 40, Chandelier(160, lit: false), .06f, .7f);
        Paste(170, 300, Ep7Playhouse.Tier(330), .04f);
        Paste(170, 540, Ep7Playhouse.Tier(450), .04f);
        Paste(400, 850, new Cut().Repeat(9, (cut, i) => cut.Put(Chair(), i * 130 - 60)), .04f, .38f);
        Mass(.03f, "-9,-9 1929,-9 1929,1090 1690,1090 1690,64 1130,64 1130,220 1100,220 ~1000,90 ~700,36 ~340,80 180,200 180,1090 -9,1090");
        // The floor's edge uses Pit, the height at which the water starts, so the two agree when
        // Pit is changed.
        Mass(.03f, $"170,740 340,{Pit} 860,{Pit} 860,798 1090,798 1090,740 1700,740 1700,1090 170,1090");
        Paste(1820, Pit, Ep7Playhouse.Gauge(Fathom), .2f);
    }

    ObjectBuilder Audience(int view, float x, float y, Cut who)
    {
        var audience = Paste(x, y, who, .02f, 1.15f).Called($"audience{view}").Hidden().NotSaved();
        // View 1 has the time from 16 to 31 and view 2 begins at 31, so the views follow without a
        // pause.
        Cues.Add(audience.Cue.Seen(view * Each + 1, (view + 1) * Each + 1, 1.5f));
        // Only the last view drifts: it passes its given x at 38 seconds, near the middle of its
        // time from 31 to 46.
        if (view == Views - 1)
            Cues.Add(audience.Cue.Goes(time => new(x + (time - 38) * 22, y + 8 * MathF.Sin(time))));
        return audience;
    }

    void Flood()
    {
        // The top edge lies on Level. The box is 780 deep, so even at the highest water, 166, it
        // reaches down to 946, past Pit.
        var water = Paste(960, 100, new Cut().Box(-960, -780, 1920, 780), .38f);
        Cues.Add(water.Cue.Fades(_ => .56f).Goes(time => new(960, Level(time))));
        Cues.Add(Paste(960, 100, new Cut().Pale.Box(-900, -2, 1800, 4), .9f).Cue.Fades(_ => .7f).Goes(time => new(960, Level(time))));
        Cues.Add(Paste(1410, 170, HangingLantern(220), .04f, .8f).Cue.Turns(time => 3 * MathF.Sin(time)));
        Afloat(560, new Cut().Box(-34, 0, 68, 7, 3).Shape("-20,4 20,4 25,56 -25,56").Put(Animals.Crow(), 0, 56));
        Afloat(1010, Ticket().Sized(.14f));
        Cues.Add(Paste(960, 1080, new Cut().Box(-960, 0, 1920, 1080 - Pit), .02f).Cue);
    }

    /// <summary>
    /// Each thing rides 4 below the water's line. Its x is also added to the angle of the rocking,
    /// so that two things at different places rock out of step.
    /// </summary>
    void Afloat(float x, Cut thing) =>
        Cues.Add(
            Paste(x, 400, thing, .03f)
                .Cue.Seen(8, fade: 2)
                .Goes(time => new(x + 50 * MathF.Sin(time / 5), Level(time) + 4))
                .Turns(time => 6 * MathF.Sin(time * 1.4f + x))
        );

    void Notice(int view)
    {
        ObjectBuilder[] lines = [Text(960, 930, 32), Text(960, 990, 50)];
        var texts = new ep7_opening_event_translate_text_Component
        {
            FtHeader = lines[0],
            FtContent = lines[1],
            TextHeader = $"OPENING_{view + 1}_HEADER",
            TextContent = $"OPENING_{view + 1}_TEXT",
        };
        var notice = Point(960, 960, $"notice{view}").NotSaved().With(texts);
        notice.State("slide_appear", 1.2f, lines.Select(line => line.Cue.Seen(0, fade: 1))).With(new ep7_opening_event_showfloatingtext_Component());
        // Beginning at -2 makes the lines fully seen when the state starts; they are gone by 1,
        // within its 1.2 seconds.
        notice.State("slide_disappear", 1.2f, lines.Select(line => line.Cue.Seen(-2, 1, 1))).With(new ep7_opening_event_hidefloatingtext_Component());
    }
}
