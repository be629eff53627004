namespace Lantern.Rooms;

/// <summary>The opening titles: three ink blots on a card, a theatre, a crow and a face, over a row of seats that empties.</summary>
public sealed class ep5_opening : TitlesRoom
{
    protected override void Build()
    {
        (Mood, Glare) = (Ep5HillMoods.Gaslight, 0);
        Backlight(960, 420, 1100, .4f);
        Mass(.8f, "250,66 1650,40 1690,850 280,872", low: .7f);
        Mass(.98f, "250,50 1670,50 1670,860 250,860", low: .88f);
        Shadow("960,50 990,50 962,860 960,860", .12f);
        Murk(960, 440, 1400, .7f);
        var plates = Enumerable.Range(0, 3).Select(Plate).ToArray();
        plates[0].With(new ep5_custom_event_showimage_Component());
        plates[1].With(new ep5_custom_event_showimage_Component { IMAGE_TO_HIDE = plates[0] });
        plates[2].With(new ep5_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = plates[0], IMAGE_TO_HIDE2 = plates[1] });
        // the light on the last blot goes out, under the game's title
        Cues.Add(Blackout().Cue.Seen(47.8f, fade: 1.7f));
        LogoCard().With(new ep5_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = plates[2] });
        for (var number = 0; number < 3; number++)
            Panel(number);

        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", 49.6f, "IMAGE_QEV");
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
        Figure[] audience = [People.Vezir, Ep5Inmates.Painter, Ep5Inmates.Recruit, Ep5Inmates.Collector, Ep5Inmates.Watcher];
        int[] seats = [2, 0, 3, 1, 4];
        var picture = Blot(number)
            .Repeat(5, (cut, seat) => cut.Put(Seat(), seat * 150 - 300, 0, .66f))
            .Repeat(5 - 2 * number, (cut, i) => cut.Put(audience[i].Draw(Pose.Seated).Silhouette(), seats[i] * 150 - 300, 0, .66f));
        var plate = Hang(960, 840, picture, $"plate{number}").Tone(.03f).Hidden().NotSaved();
        var from = 1 + number * 15;
        Cues.Add(plate.Cue.Seen(from, number == 2 ? 50.6f : from + 15, 1.5f).Grows(time => .92f + .08f * Easing.Between(time, from, from + 15)));
        return plate;
    }

    static Cut Seat() =>
        new Cut().Accent.Box(-62, 90, 34, 190, 16).Box(-56, 88, 110, 30, 12).Body.Line(9, "-66,250 -52,80 -60,0").Line(9, "40,84 46,0").Line(9, "-52,84 44,84");

    static Cut Blot(int number) =>
        number switch
        {
            0 => Ep5Practice
                .Blot(1, (0, 690, 50), (240, 660, 66), (500, 640, 100), (520, 450, 100), (580, 260, 26), (560, 60, 64))
                .Put(Ep5Practice.Blot(2, (0, 660, 6), (0, 520, 6), (0, 480, 26), (70, 450, 14), (110, 510, 8)))
                .Accent.Oval(-112, 540, 9, 20)
                .Oval(112, 540, 9, 20)
                .Fuse(),
            1 => Ep5Practice
                .Blot(3, (0, 730, 14), (0, 640, 56), (0, 480, 70), (0, 380, 20), (70, 320, 16))
                .Put(Ep5Practice.Blot(4, (40, 540, 60), (260, 630, 80), (460, 660, 46), (630, 720, 8)))
                .Repeat(5, (cut, i) => cut.Put(Ep5Practice.Blot(i, (150 + i * 80, 580 + i * 16, 36), (200 + i * 105, 380 + i * 48, 6))))
                .Fuse()
                .Accent.Oval(-20, 655, 8)
                .Oval(20, 655, 8),
            _ => Ep5Practice
                .Blot(5, (0, 330, 20), (0, 480, 34), (110, 660, 44), (330, 700, 44), (540, 580, 30), (330, 450, 34), (90, 520, 30))
                .Put(Ep5Practice.Blot(6, (520, 570, 20), (560, 340, 12), (550, 120, 5)))
                .Fuse()
                .Accent.Oval(-300, 576, 66)
                .Body.Oval(-300, 576, 30),
        };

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
