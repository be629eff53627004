using static Lantern.Art.Pianos;
using static Lantern.PianoPuzzle;
using static Lantern.PianoPuzzle.NOTES;

namespace Lantern.Rooms;

/// <summary>A close-up: the piano in the maze, of which one octave is left.</summary>
public sealed class ep8_piano : CloseUp
{
    const float KeysTop = 590;

    static readonly NOTES[] melody = [LA, FA, RE, MI, FA, DO_SHARP, RE];
    static readonly NOTES[] scale = [DO, RE, MI, FA, SOL, LA, SI];

    protected override void Build()
    {
        Mood = Ep8SeaMoods.Yew;
        Backlight(960, 200, 2200);
        Paste(960, 560, Ep8Maze.Spiral(), .5f, 1.7f);
        foreach (var x in (float[])[-60, 1980])
            Paste(x, 1100, Ep8Maze.Hedge(200, 760), .1f);
        Hang(960, KeysTop, PianoCase());
        Hang(330, 330, CandleArm());
        Hang(1590, 330, CandleArm()).Flip();

        var (note, sheet) = (Text(960, 975, 54, autohide: true), Text(960, 975, 42, autohide: true));
        var reading = new ep8_piano_sheet_Component
        {
            musicsheet_ft = sheet,
            ft_musicsheet_text = "PIANO_SHEET",
            ftDuration = 8,
            note_ft = note,
        };
        Hang(960, 470, Sheet()).Hotspot("INT_PIANO_SHEET", reading);

        foreach (var dead in (int[])[-3, -2, -1, 7, 8, 9])
            Hang(Middle(dead), KeysTop, DeadKey(dead + 3));
        PianoKey[] keys = [.. Enum.GetValues<NOTES>().OrderBy(key => OnStaff(key).Sharp).Select(key => Key(key, note, sheet))];

        Hang(84, 740, Carvings.Arrow()).Hotspot("INT_EXIT_PIANO_MAZE", new ep8_piano_exitarea_Component()).LeadsBack();
        var exercise = new PianoPuzzle
        {
            keys = keys,
            sequence = melody,
            FlagWhenFail = "MISSED_PIANO_PUZZLE",
        };
        for (var line = 1; line < melody.Length; line++)
            WriteIn(line, exercise);
        Runs(
            exercise,
            new ep8_room_piano_Component
            {
                Floating_text = Text(960, 1040, 38, autohide: true),
                MONKEY_ISLAND_SECRET = Secret("PIANO_PUZZLE_MONKEY_ISLAND", [DO, RE, MI, FA, SOL, LA, SI]),
                BTTF_SECRET = Secret("PIANO_PUZZLE_BTTF", [.. melody.Reverse()]),
                INDIANA_JONES_SECRET = Secret("PIANO_PUZZLE_INDIANAJONES", [DO_SHARP, RE_SHARP, FA_SHARP, SOL_SHARP, LA_SHARP]),
                LULLABY_SECRET = Secret("PIANO_PUZZLE_LULLABY", [MI, SOL, MI, DO, RE, FA, RE]),
            }
        );

        ObjectBuilder Secret(string told, NOTES[] tune) =>
            Point(0, 0)
                .With(
                    new PianoPuzzle
                    {
                        keys = keys,
                        sequence = tune,
                        PuzzleSolvedEvent = told,
                        PuzzleSolvedFlag = "",
                    }
                );
    }

    /// <summary>Whoever plays on rightly does the homework; a wrong note rubs it out.</summary>
    void WriteIn(int line, PianoPuzzle exercise)
    {
        var name = Hang(960, 470, WrittenIn(line, [.. melody.Select(OnStaff)])).TrueSize();
        Always(1, name.Cue.Fades(_ => exercise.Heard > line ? 1 : 0));
    }

    public static Cut Sheet() => Score([.. melody.Select(OnStaff)]);

    static (int Step, bool Sharp) OnStaff(NOTES note) => scale.Contains(note) ? (scale.IndexOf(note), false) : (scale.IndexOf(note - 1), true);

    static float Middle(float step) => 960 + (step - 3) * KeyWidth;

    PianoKey Key(NOTES note, ObjectBuilder name, ObjectBuilder sheet)
    {
        var (step, sharp) = OnStaff(note);
        var x = Middle(sharp ? step + .5f : step);
        Func<bool, Cut> look = sharp ? BlackKey : WhiteKey;
        var picture = Hang(x, KeysTop, look(false)).State("normal", .1f, look(false)).State("pressed", .1f, look(true));
        var sound = Point(x, KeysTop).With(new AudioSource { Clip = Clips($"SFX_PIANO_{note}")[0] });
        var key = new PianoKey
        {
            note = note,
            animator = picture.Object.Get<Animator>(),
            _audio = sound.Object.Get<AudioSource>(),
        };
        Spot(sharp ? BlackOutline(x) : WhiteOutline(x, step))
            .Hotspot(
                $"INT_KEY_{note}",
                new ep8_piano_key_Component
                {
                    note_ft = name,
                    sheet_ft = sheet,
                    ft_note_text = $"NOTE_{note}",
                }
            )
            .With(key);
        return key;
    }

    static string BlackOutline(float x)
    {
        var (left, right, end) = (x - SharpWidth / 2, x + SharpWidth / 2, KeysTop + SharpLength);
        return $"{left},{KeysTop} {right},{KeysTop} {right},{end} {left},{end}";
    }

    /// <summary>Round the black keys beside it: one press is one note.</summary>
    static string WhiteOutline(float x, int step)
    {
        var (left, right) = (x - KeyWidth / 2 + 1, x + KeyWidth / 2 - 1);
        var from = step is 0 or 3 ? left + 1 : left + SharpWidth / 2;
        var to = step is 2 or 6 ? right - 1 : right - SharpWidth / 2;
        var (notch, end) = (KeysTop + SharpLength + 1, KeysTop + KeyLength);
        return $"{from},{KeysTop} {to},{KeysTop} {to},{notch} {right},{notch} {right},{end} {left},{end} {left},{notch} {from},{notch}";
    }
}
