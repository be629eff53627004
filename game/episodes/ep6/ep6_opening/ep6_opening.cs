namespace Lantern.Rooms;

/// <summary>The opening titles: a ship, a manor and a cottage pass along one horizon, each with a line from the log.</summary>
public sealed class ep6_opening : TitlesRoom
{
    const float Apart = 15;

    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Backlight(960, 620, 1400);
        Sea(660, 880);
        DarkBelow(880);
        var ship = Landmark(0, Ship()).With(new ep6_custom_event_showimage_Component());
        var manor = Landmark(1, Knoll().Put(Mansion(), 0, 140, .6f)).With(new ep6_custom_event_showimage_Component { IMAGE_TO_HIDE = ship });
        var cottage = Landmark(2, Knoll().Put(House(420, 380, lit: 1), 0, 140, .7f))
            .With(new ep6_opening_event_showimage_hide_two_objects_Component { IMAGE_TO_HIDE1 = ship, IMAGE_TO_HIDE2 = manor });
        LogoCard().With(new ep6_opening_event_QEVLogo_Component { IMAGE_TO_HIDE = cottage });
        for (var number = 0; number < 3; number++)
            Entry(number);

        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", 47, "IMAGE_QEV");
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

    ObjectBuilder Landmark(int number, Cut look)
    {
        var landmark = Hang(960, 700, look, $"landmark{number}").Tone(.04f).Hidden().NotSaved();
        Cues.Add(landmark.Cue.Goes((number * Apart, 1150, 700), ((number + 1) * Apart + 2, 770, 700)));
        return landmark;
    }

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
        Point(960, 960, $"entry{number}")
            .NotSaved()
            .State("slide_appear", 1.2f, lines.Select(line => line.Cue.Seen(0, fade: 1)))
            .State("slide_disappear", 1.2f, lines.Select(line => line.Cue.Seen(-2, 1, 1)))
            .With(writing)
            .With(new ep6_opening_event_showfloatingtext_Component())
            .With(new ep6_opening_event_hidefloatingtext_Component());
    }
}
