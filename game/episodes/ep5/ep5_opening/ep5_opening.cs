namespace Lantern.Rooms;

/// <summary>The opening titles: three plates from a casebook, each with one spectator fewer.</summary>
public sealed class ep5_opening : TitlesRoom
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(960, 420, 1100);
        DarkBelow(880);
        var plates = Enumerable.Range(0, 3).Select(Plate).ToArray();
        plates[0].With(new ep5_custom_event_showimage_Component());
        plates[1].With(new ep5_custom_event_showimage_Component { IMAGE_TO_HIDE = plates[0] });
        plates[2].With(new ep5_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = plates[0], IMAGE_TO_HIDE2 = plates[1] });
        LogoCard().With(new ep5_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = plates[2] });
        for (var number = 0; number < 3; number++)
            Panel(number);

        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", 47, "IMAGE_QEV");
        for (var number = 0; number < 3; number++)
        {
            var from = 1 + number * 15;
            sequence
                .Raises("OpeningSequence", from, $"SHOWplate{number}")
                .Raises("OpeningSequence", from + 3, $"SHOWpanel{number}")
                .Raises("OpeningSequence", from + 13, $"HIDEpanel{number}");
        }
        Runs(
            new ep5_room_opening_Component
            {
                SkipFT = hint,
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = sequence,
            }
        );
    }

    ObjectBuilder Plate(int number)
    {
        Figure[] audience = [People.Vezir, Ep5Inmates.Painter, Ep5Inmates.Recruit];
        var row = new Cut()
            .Repeat(3, (cut, seat) => cut.Put(Chair(), seat * 260 - 280))
            .Repeat(3 - number, (cut, seat) => cut.Put(audience[seat].Draw(Pose.Seated), seat * 260 - 260));
        return Hang(960, 880, row, $"plate{number}").Size(1.9f).Tone(.03f).Hidden().NotSaved();
    }

    void Panel(int number)
    {
        var (header, content) = (Text(960, 940, 32), Text(960, 998, 50));
        Point(960, 960, $"panel{number}")
            .NotSaved()
            .State("slide_appear", 1.2f, [header.Cue.Seen(0, fade: 1), content.Cue.Seen(0, fade: 1)])
            .State("slide_disappear", 1.2f, [header.Cue.Seen(-2, 1, 1), content.Cue.Seen(-2, 1, 1)])
            .With(new ep5_opening_event_showfloatingtext_Component())
            .With(new ep5_opening_event_hidefloatingtext_Component())
            .With(
                new ep5_opening_event_translate_text_Component
                {
                    FtHeader = header,
                    TextHeader = $"OPENING_{number + 1}_HEADER",
                    FtContent = content,
                    TextContent = $"OPENING_{number + 1}_TEXT",
                }
            );
    }
}
