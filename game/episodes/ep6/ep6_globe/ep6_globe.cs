using static Lantern.Art.Globes;

namespace Lantern.Rooms;

/// <summary>A close-up: the globe before the stern window, which opens to whoever sails the captain's course.</summary>
public sealed class ep6_globe : CloseUp
{
    const string Quarters = "NESW";

    protected override void Build()
    {
        Mood = Ep6CabinMoods.Mahogany;
        Backlight(1300, 260, 1300, .5f);
        Outside(Moods.Mist, Offing);
        Hang(960, 800, Ep6Library.SternBars()).Size(2.3f).Tone(.08f);
        Mass(.3f, "-9,850 1929,850 1929,1089 -9,1089", low: .1f);
        Hang(960, 830, GlobePlinth());
        var globe = Globe();

        for (var i = 0; i < Quarters.Length; i++)
        {
            var letter = Quarters[i..(i + 1)];
            var button = Button(705 + i * 170, 833, GlobeButton(letter), $"INT_GLOBE_{letter}");
            var looks = button.Pictures(2, pressed => GlobeButton(letter, pressed == 1));
            button.With(
                new Ep6GlobeButton
                {
                    ButtonIndex = i,
                    Globe = globe,
                    Heeling = "Heels" + letter,
                    SpriteNormal = looks[0],
                    SpritePressed = looks[1],
                    CursorNormal = CursorPicture.Hand,
                    CursorClicked = CursorPicture.HandClicked,
                }
            );
        }

        Group("HELP", Hang(1620, 838, Items.Book(), "INT_GLOBE_HELP").Size(1.9f).Hidden().Hotspot(new ep6_globe_help_Component()));
        WayBack<ep6_library>();
        var puzzle = new Ep6GlobePuzzle { Solution = [.. "ENWNS".Select(letter => Quarters.IndexOf(letter))], Globe = globe };
        ShowCourse(puzzle);
        Runs(new ep6_room_globe_Component { SolvedSound = "SFX_GLOBE_SOLVED" }, puzzle);
    }

    /// <summary>
    /// It heels over to whatever heading is pressed, and swings back like a ship. It shakes its head at a wrong course; when all are right,
    /// the northern half lifts.
    /// </summary>
    ObjectBuilder Globe()
    {
        const int x = 960;
        const int y = 364;
        Hang(x, y, Meridian());
        ObjectBuilder[] ball = [Hang(x, y, Tilted(Hollow())), Hang(x, y, Tilted(HalfOfBall(upper: false))), Hang(x, y, Tilted(HalfOfBall(upper: true)))];
        var globe = Point(x, y, "GFX_SAILED_GLOBE");
        foreach (var (letter, turn, rise) in new[] { ('N', 0, -9), ('E', -13, 0), ('S', 0, 9), ('W', 13, 0) })
            globe.State("Heels" + letter, 1.1f, ball.Select(part => part.Cue.Turns(time => turn * Swing(time)).Goes(time => new(x, y + rise * Swing(time)))));
        globe.State(
            "ShakesHead",
            1.4f,
            ball.Select(part => part.Cue.Turns(time => 13 * MathF.Sin(time * 13.5f) * MathF.Max(0, 1 - time / 1.4f)).Goes(_ => new(x, y)))
        );
        return globe.State(
            "Opens",
            1.8f,
            [ball[2].Cue.Goes((0, x, y), (.3f, x + 4, y - 6), (1.6f, x + 64, y - 176)).Turns(time => -20 * Easing.Between(time, .3f, 1.6f))]
        );

        static float Swing(float time) => MathF.Sin(time * 6) * MathF.Max(0, 1 - time / 1.05f);

        static Cut Tilted(Cut part) => new Cut().Put(part, turn: Globes.Tilt);
    }

    /// <summary>A rule for each heading, on which the pressed letter stands.</summary>
    void ShowCourse(Ep6GlobePuzzle puzzle)
    {
        var rule = new Cut().Flame.Box(-24, -8, 48, 3);
        Cut[] headings = [.. Quarters.Select(letter => new Cut().Put(rule).Put(Carvings.Gilt($"{letter}", 44), 0, 22))];
        Always(1, [.. puzzle.Solution.Select((_, place) => Hang(800 + place * 80, 1000, rule).Cue.Looks(_ => Heading(place)))]);

        Cut Heading(int place) => puzzle.Course.Skip(place).Select(heading => headings[heading]).FirstOrDefault(rule);
    }

    void Offing()
    {
        Mass(.72f, "340,800 1580,800 1752,-9 168,-9", low: 1);
        Paste(1440, 330, new Cut().Oval(0, 0, 96), 1);
        Mass(.76f, "282,530 1638,530 1580,800 340,800", low: .56f);
        Paste(1440, 546, new Cut().Repeat(9, (glints, i) => glints.Oval(i * 37 % 50 - 35, -i * 24, 50 + i * 6, 3)), .98f);
        Paste(410, 534, Ship(lit: false), .6f, .17f);
    }
}
