namespace Lantern.Rooms;

/// <summary>A picture house full of rabbits, where a silent film tells, with animals, how the night will end.</summary>
public sealed partial class ep2_theatre : RoomScene
{
    const float Middle = 960;

    /// <summary>The lower edge of the screen, which is 1280 wide and 700 high.</summary>
    const float Hem = 800;
    const float CardSeconds = 4;

    /// <summary>Between the cards lie the shots.</summary>
    static readonly (string Text, float At)[] cards = [("FILM_TITLE", 1), ("FILM_CARPET", 12), ("FILM_FOX", 23), ("FILM_BOX", 37), ("FILM_END", 50)];

    readonly List<Cue> cues = [];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Black, .3f);
        Backlight(Middle, 420, 1000, .1f);
        Mass(.84f, "320,100 1600,100 1600,800 320,800", low: .96f);
        Murk(Middle, 450, 1200, .4f);

        TheRoad();
        TheSteps();
        TheFox();
        ThePresent();
        Player(Ep2Fable.Card()).Fades(time => time < 5 || time > 50 || Array.Exists(cards, card => time >= card.At && time < card.At + CardSeconds) ? 1 : 0);
        Wear();
        House();

        var film = AtFirst(ep2_room_theatre.FilmSeconds, [.. cues]);
        foreach (var (text, at) in cards)
        {
            Text(Middle, 450, 64, text).With(new ep2_theatre_show_ft_Component()).With(new ep2_theatre_hide_ft_Component());
            film.Raises("Idle", at, "SHOW" + text).Raises("Idle", at + CardSeconds, "HIDE" + text);
        }
        Runs(new ep2_room_theatre_Component());
    }

    /// <summary>Scratches, which jump about as on a film that has been shown every night.</summary>
    void Wear()
    {
        foreach (var scratch in new[] { 3, 7 })
            Player(new Cut().Tone(.6f).Box(0, 0, 1.6f, 700).Oval(90, scratch * 70, 3, 5))
                .Fades(time => (int)(time * 6) % scratch == 0 ? 0 : .4f)
                .Goes(time => new(380 + (int)(time * 4) * scratch * 173 % 1080, Hem));
    }

    /// <summary>All round the screen; it hides the players who have left the picture.</summary>
    void House()
    {
        var house = new Cut()
            .Tone(-1)
            .Box(-970, 690, 1940, 120)
            .Box(-970, -290, 1940, 300)
            .Box(-970, 0, 340, 700)
            .Box(630, 0, 340, 700)
            .Repeat(14, (glow, i) => glow.Tone(.62f - i * .04f).Box(-970, -30 - i * 20, 1940, 21).Fuse())
            .Flame.Box(-700, -14, 1400, 3)
            .Put(StageCurtain(400, 880), -960, 800)
            .Put(StageCurtain(400, 880), 960, 800, flip: true)
            .Put(Dimmed(Valance(1940, 110, 9)), 0, 802)
            .Put(Ep2Fable.Audience(), 0, -262);
        Lattice(Middle, Hem, house);
    }

    Cue Player(Cut look, float size = 1)
    {
        var cue = Paste(Middle, Hem, look, .03f, size).Cue;
        cues.Add(cue);
        return cue;
    }
}
