namespace Lantern.Rooms;

/// <summary>The opening titles: one view of the valley at three heights of the water.</summary>
public sealed class ep7_opening : TitlesRoom
{
    const int Views = 3;
    const int Each = 15;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 380, 1200);
        DarkBelow(860);
        ObjectBuilder[] views = [.. Enumerable.Range(0, Views).Select(Valley)];
        views[0].With(new ep7_custom_event_showimage_Component());
        views[1].With(new ep7_custom_event_showimage_Component { IMAGE_TO_HIDE = views[0] });
        views[2].With(new ep7_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = views[0], IMAGE_TO_HIDE2 = views[1] });
        LogoCard().With(new ep7_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = views[2] });
        for (var view = 0; view < Views; view++)
            Notice(view);
        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", Views * Each + 2, "IMAGE_QEV");
        foreach (var view in Enumerable.Range(0, Views))
        {
            sequence.Raises("OpeningSequence", view * Each + 1, $"SHOWvalley{view}");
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

    ObjectBuilder Valley(int view)
    {
        var picture = new Cut().Put(Mansion(), 0, 0, 480 / Mansion().Bounds().Height).Shade.Box(-960, 0, 1920, 20 + view * 290);
        var valley = Hang(960, 860, picture.Put(Items.Lantern(), 0, 90), $"valley{view}").Hidden().NotSaved();
        Cues.Add(valley.Cue.Seen(view * Each + 1, (view + 1) * Each + 1, 1.5f));
        return valley;
    }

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
        notice.State("slide_disappear", 1.2f, lines.Select(line => line.Cue.Seen(-2, 1, 1))).With(new ep7_opening_event_hidefloatingtext_Component());
    }
}
