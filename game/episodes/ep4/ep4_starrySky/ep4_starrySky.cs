namespace Lantern.Rooms;

/// <summary>The sky in the telescope. The lens shows a sign over some stars; those under eye, flame and bird are the right ones.</summary>
public sealed class ep4_starrySky : CloseUp
{
    // Star 1 first. Stars 4, 7 and 25 stand from left to right, with room round them for their figures.
    static readonly (int X, int Y)[] stars =
    [
        (260, 200),
        (450, 120),
        (230, 520),
        (480, 400),
        (700, 190),
        (740, 500),
        (960, 330),
        (900, 90),
        (1160, 170),
        (1180, 480),
        (980, 620),
        (380, 700),
        (590, 660),
        (800, 740),
        (1130, 760),
        (1320, 680),
        (1520, 740),
        (1700, 640),
        (1740, 400),
        (1660, 190),
        (1480, 110),
        (1320, 130),
        (270, 360),
        (1790, 780),
        (1440, 410),
    ];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(960, 440, 1100, .4f);
        PictureGroup("background-nolens", () => Backlight(960, 440, 1100, .3f));
        PictureGroup("simbols-lens", Signs).Hidden();

        var marked = Model(Ep4Upstairs.Star(26).Flame.Ring(0, 0, 36, 4));
        var unmarked = Model(Ep4Upstairs.Star(22));
        for (var number = 1; number <= stars.Length; number++)
            Star(number)
                .Hotspot(
                    $"INT_STAR{number}",
                    new ep4_starrySky_star_react_Component
                    {
                        star_flag = $"STAR{number}",
                        star_marked = marked,
                        star_unmarked = unmarked,
                    }
                );

        // Six, two and eight stars: the numbers of the safe.
        Figure(4, Ep4Upstairs.Constellation((-130, 0), (-50, 50), (50, 50), (130, 0), (50, -50), (-50, -50)));
        Figure(7, Ep4Upstairs.Constellation((-8, -70), (12, 50)));
        Figure(25, Ep4Upstairs.Constellation((0, 40), (70, 20), (160, 60), (60, -40), (0, -100), (-60, -40), (-160, 60), (-70, 20)));

        WayBack<ep4_tower>();
        Runs(new ep4_room_starrySky_Component());
    }

    ObjectBuilder Star(int number)
    {
        var star = Hang(stars[number - 1].X, stars[number - 1].Y, Ep4Upstairs.Star(22), $"star_unmarked{number}");
        var twinkle = new Animation(2 + number % 5 * .4f) { Loops = true };
        twinkle = twinkle with { Cues = [star.Cue.Grows(time => 1 + .15f * MathF.Sin(time / twinkle.Seconds * MathF.Tau))] };
        return star.State("Idle", twinkle).State("starAnimation", twinkle).State("starIdle", 1, [star.Cue.Grows(_ => 1)]);
    }

    void Figure(int star, Cut figure) => Hang(stars[star - 1].X, stars[star - 1].Y, figure, $"star_right{star}").Hidden();

    void Signs()
    {
        Backlight(960, 440, 1300, .42f);
        (int Star, Cut Look)[] signs =
        [
            (4, Carvings.OldSign(0)),
            (7, Carvings.OldSign(3)),
            (25, Carvings.OldSign(1)),
            (11, Carvings.OldSign(2)),
            (1, Centred(Items.Key())),
            (5, Centred(Items.Bell())),
            (10, Centred(Items.Scissors())),
            (13, Centred(Items.Hammer())),
            (16, Centred(Items.Gear())),
            (19, Centred(Items.Glove())),
            (20, Centred(Items.Mask())),
        ];
        foreach (var (star, look) in signs)
            Paste(stars[star - 1].X, stars[star - 1].Y, look.Muted(), .58f, 1.5f);

        static Cut Centred(Cut item) => item.Raised(-50);
    }
}
