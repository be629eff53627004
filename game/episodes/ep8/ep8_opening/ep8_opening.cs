namespace Lantern.Rooms;

/// <summary>The opening titles: the call boy's round, from the half hour to beginners, with one picture for each call.</summary>
public sealed class ep8_opening : TitlesRoom
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(960, 420, 1100);
        DarkBelow(880);
        Cut[] calls = [Seats(7), Ep8Stagecraft.Audience(7), Ep8Stagecraft.ChildInBed(), People.Zizuvuraz.Draw(Pose.Idle)];
        ObjectBuilder? before = null;
        foreach (var (number, subject) in calls.Index())
        {
            var picture = Hang(960, 880, subject, $"call{number}").Size(2).Tone(.03f).Hidden().NotSaved();
            before = picture.With(new ep8_custom_event_showimage_Component { IMAGE_TO_HIDE = before?.Object });
            Caption($"OPENING_{number + 1}", 3 + number * 12, 12 + number * 12);
        }
        LogoCard().With(new ep8_custom_event_showimage_Component { IMAGE_TO_HIDE = before!.Object });

        var hint = Hint();
        var sequence = Sequence().Raises("OpeningSequence", 49, "SHOWQEV-logo");
        for (var number = 0; number < calls.Length; number++)
            sequence.Raises("OpeningSequence", 1 + number * 12, $"SHOWcall{number}");
        Runs(
            new ep8_room_opening_Component
            {
                SkipFT = hint,
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = sequence,
            }
        );
    }
}
