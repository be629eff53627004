namespace Lantern.Rooms;

/// <summary>The Milky Way in a brass eyepiece. The lens shows a sign round some stars; those in eye, flame and bird are the right ones.</summary>
public sealed class ep4_starrySky : CloseUp
{
    // Star 1 first. Stars 4, 7 and 25 stand from left to right, with room round them for their figures.
    static readonly (int X, int Y)[] stars =
    [
        (400, 220),
        (560, 170),
        (300, 560),
        (500, 420),
        (720, 220),
        (740, 540),
        (950, 370),
        (880, 170),
        (1150, 220),
        (1170, 540),
        (960, 650),
        (420, 730),
        (600, 690),
        (790, 760),
        (1130, 760),
        (1320, 700),
        (1480, 770),
        (1580, 640),
        (1650, 510),
        (1540, 230),
        (1400, 170),
        (1270, 290),
        (290, 350),
        (760, 380),
        (1410, 440),
    ];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Zenith;
        Backlight(960, 440, 1100, .1f);
        PictureGroup("background-nolens", () => Sky(lens: false));
        PictureGroup("simbols-lens", () => Sky(lens: true)).Hidden();

        var marked = Model(Ep4Stars.Star(30).Flame.Ring(0, 0, 38, 5));
        var unmarked = Model(Ep4Stars.Star(26)).Tone(0);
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
        Figure(4, Ep4Stars.Constellation((-130, 0), (-50, 50), (50, 50), (130, 0), (50, -50), (-50, -50)));
        Figure(7, Ep4Stars.Constellation((-8, -70), (12, 50)));
        Figure(25, Ep4Stars.Constellation((0, 40), (70, 20), (160, 60), (60, -40), (0, -100), (-60, -40), (-160, 60), (-70, 20)));

        WayBack<ep4_tower>();
        Runs(new ep4_room_starrySky_Component());
    }

    ObjectBuilder Star(int number)
    {
        var star = Hang(stars[number - 1].X, stars[number - 1].Y, Ep4Stars.Star(26), $"star_unmarked{number}").Tone(0);
        var twinkle = new Animation(2 + number % 5 * .4f) { Loops = true };
        twinkle = twinkle with { Cues = [star.Cue.Grows(time => .85f + number * 7 % 6 * .11f + .15f * MathF.Sin(time / twinkle.Seconds * MathF.Tau))] };
        return star.State("Idle", twinkle).State("starAnimation", twinkle).State("starIdle", 1, [star.Cue.Grows(_ => 1)]);
    }

    void Figure(int star, Cut figure) => Hang(stars[star - 1].X, stars[star - 1].Y, figure, $"star_right{star}").Hidden();

    void Sky(bool lens)
    {
        Backlight(960, 470, 1200, .42f);
        for (var cloud = 0; cloud < 6; cloud++)
            Gleam(330 + cloud * 250, 730 - cloud * 105, 700, 420, .36f + cloud % 2 * .16f);
        Paste(960, 470, Ep4Stars.MilkyWay(), .7f);
        if (lens)
            Signs();
        Outside(Ep4UpstairsMoods.RustByNight, () => Billows(.4f, "200,960 600,1000 1000,1010 1400,970 1800,900 1800,1200 200,1200", low: .2f, puff: 40));
        Paste(960, 470, Ep4Stars.Eyepiece(780), .02f);
    }

    void Signs()
    {
        Paste(960, 470, Ep4Stars.Graticule(), .56f);
        int[] signed = [4, 7, 25, 11, 1, 5, 10, 13, 16, 9, 20];
        Cut[] signs = [Carvings.OldSign(0), Carvings.OldSign(3), Carvings.OldSign(1), Carvings.OldSign(2), .. Ep4Stars.OtherSigns()];
        foreach (var (star, sign) in signed.Zip(signs))
            Paste(stars[star - 1].X, stars[star - 1].Y, new Cut().Shade.Oval(0, 0, 62).Body.Ring(0, 0, 62, 1.4f).Put(sign), .8f, 1.35f);
    }
}
