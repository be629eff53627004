namespace Lantern.Rooms;

/// <summary>A picture house under the classroom, where a silent film tells, with animals, how the night will end.</summary>
public sealed class ep2_theatre : RoomScene
{
    /// <summary>Where the players of the film stand.</summary>
    const float Ground = 700;

    const float CardSeconds = 4;

    /// <summary>Between the cards lie the scenes.</summary>
    static readonly (string Text, float At)[] cards = [("FILM_TITLE", 1), ("FILM_CARPET", 12), ("FILM_FOX", 23), ("FILM_BOX", 37), ("FILM_END", 50)];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 420, 1000);
        Mass(.85f, "300,100 1620,100 1620,760 300,760");

        Cue[] scenes =
        [
            Player(Ep2School.Rabbit().Inked()).Seen(5, 46).Goes((5, 420, Ground), (12, 700, Ground), (16, 700, Ground), (22, 900, Ground), (23, 900, Ground)),
            Player(People.Verare.Draw(Pose.Praying).Inked()).Seen(17, 34).Goes((0, 1300, Ground)),
            Player(Blaze().Sized(3)).Seen(29, 36).Goes((0, 1300, Ground)),
            Player(People.Zuduzev.Draw(Pose.Reach).Inked()).Seen(34, 50).Goes((34, 400, Ground), (41, 480, Ground), (45, 700, Ground)),
            Player(Casket()).Seen(45, 50).Goes((0, 960, Ground)),
        ];
        var black = Player(new Cut().Tone(-1).Box(-660, -60, 1320, 660))
            .Fades(time => Array.Exists(cards, card => time >= card.At && time < card.At + CardSeconds) ? 1 : 0);
        var film = AtFirst(ep2_room_theatre.FilmSeconds, [.. scenes, black]);
        foreach (var (text, at) in cards)
        {
            Text(960, 420, 64, text).With(new ep2_theatre_show_ft_Component()).With(new ep2_theatre_hide_ft_Component());
            film.Raises("Idle", at, "SHOW" + text).Raises("Idle", at + CardSeconds, "HIDE" + text);
        }

        Front(960, 1100, Seats(15));
        Runs(new ep2_room_theatre_Component());
    }

    Cue Player(Cut look) => Paste(960, Ground, look, .05f).Cue;
}
