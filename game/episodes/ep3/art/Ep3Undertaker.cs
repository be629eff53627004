/*
 * Draws the coffins, lids, tools and openings of a cellar, and the view from inside a closed
 * coffin. Most methods return a finished Cut standing on y 0, but LidFromInside and LightInJoints
 * are laid out around the middle of the view and share one outline, so they must change together.
 * Fist and FlatHand both end in Sleeve, whose cuff hides the cut edge of the wrist. Lid serves at
 * several heights, since it is drawn 440 high and then scaled.
 */
namespace Lantern.Art;

/// <summary>The undertaker's cellar and the passage from it.</summary>
public static class Ep3Undertaker
{
    /// <summary>From the side, on the floor; the lid of an open one has slid off its head.</summary>
    public static Cut Coffin(bool open = false)
    {
        // Both states share this box; the bottom strip of 11 is laid last, so it runs across the
        // lighter end face too.
        var coffin = new Cut().Shape("-232,0 232,0 240,62 -130,80 -240,68").Lift.Shape("-232,0 -126,0 -130,80 -240,68").Deep.Box(-240, 0, 480, 11);
        // Three handles, 40 wide, starting at x -90, 25 and 140.
        coffin.Flame.Repeat(3, (side, i) => side.Line(3, $"{-90 + i * 115},46 ~{-84 + i * 115},32 ~{-56 + i * 115},32 {-50 + i * 115},46"));
        // An open coffin gets only a thin rim along its top edge. A closed one gets the lid, whose
        // lower edge overlaps the box slightly so that no gap shows.
        return open
            ? coffin.Slit.Line(3, "-238,68 -130,80 238,62")
            : coffin.Lift.Shape("-248,66 -130,78 248,60 244,80 -130,104 -244,88").Deep.Shape("-170,96 ~-120,116 ~-60,108 ~0,106 60,90 -130,100");
    }

    /// <summary>Against the left end of an open coffin, and as far from its 0,0 as there.</summary>
    public static Cut LidAtHead() => new Cut().Put(Lid(400).Leaning(.16f), size: .7f);

    /// <summary>Upright, with a plate for the name.</summary>
    public static Cut Lid(float h = 440) =>
        new Cut()
            .Body.Shape("-38,0 38,0 76,320 44,440 -44,440 -76,320")
            .Lift.Shape("-27,14 27,14 62,319 35,426 -35,426 -62,319")
            .Slit.Line(5, "0,230 0,380")
            .Line(5, "-30,336 30,336")
            .Flame.Box(-16, 170, 32, 18)
            .Sized(h / 440);

    /// <summary>Seen by whoever lies under it, with one hand against the boards; 0,0 is the middle of the view.</summary>
    public static Cut LidFromInside()
    {
        // Filled in place by the statements below, so their order is the order of layers: boards
        // with their grain, knots, light, nails, and the hand on top.
        var lid = new Cut();
        for (var board = 0; board < 5; board++)
        {
            // Edges are fractions of the lid's half width, from -1 to .99. A board is .39 wide on
            // a step of .4, so a joint of .01 stays open. LightInJoints repeats the joints as
            // plain numbers: the first lies midway between -.61 and -.6, and -.605 * 400 gives its
            // -242.
            var (left, right) = (board * .4f - 1, board * .4f - .61f);
            // The remainder runs 0, 3, 2, 1, 0 over the boards, so tones go .36, .42, .40, .38,
            // .36 and neighbours differ. The factors 700, 830 and 400 are the half widths at
            // heights -560, -190 and 500.
            lid.Tone(.36f + board * 3 % 4 * .02f)
                .Shape($"{left * 700},-560 {left * 830},-190 {left * 400},500 {right * 400},500 {right * 830},-190 {right * 700},-560");
            for (var vein = 1; vein < 6; vein++)
            {
                // Five veins at .064 to .32 from the left edge, which keeps them within the
                // board's .39.
                var at = left + vein * .064f;
                // The grain narrows with the board, and the remainders push its bends aside by up
                // to 24 so that the veins are not parallel.
                lid.Shade.Taper(1, 4, $"{at * 700},-560 ~{at * 800 + (board + vein) % 3 * 12},-190 ~{at * 620 - vein % 2 * 14},150 {at * 400},496");
            }
        }
        foreach (var (x, y) in new[] { (-150, 330), (420, -230), (60, -380) })
            lid.Shade.Ring(x, y, 24, 4, 44).Oval(x, y, 11, 22);
        // The first two strokes follow the slanting sides of the outline: at height 310 the left
        // side lies near -518, and the stroke ends at -520. They must move with the factors used
        // for the boards.
        lid.Flame.Taper(7, 1, "-830,-190 -520,310").Taper(1, 5, "560,246 830,-190").Taper(4, 1, "-200,502 300,502").Oval(250, 330, 8, 13);
        // Shafts point downwards and inwards on both sides, because x is scaled and not shifted:
        // -720 ends at about -670, and 720 at about 670.
        foreach (var (x, y) in new[] { (-720, -80), (-560, 180), (-400, 430), (400, 430), (560, 180), (720, -80) })
            lid.Shade.Oval(x, y, 16).Tone(.7f).Taper(11, 1, $"{x},{y} {x * .93f},{y - 44}");
        return lid.Put(FlatHand(), -470, -560, 1.25f, -16);
    }

    /// <summary>Lies over <see cref="LidFromInside"/>.</summary>
    public static Cut LightInJoints() =>
        new Cut()
            .Flame.Line(11, "-700,-560 -830,-190 -400,500 400,500 830,-190 700,-560")
            .Repeat(4, (lid, i) => lid.Taper(7, 1, $"{i * 160 - 242},500 {i * 240 - 363},180"));

    /// <summary>A right fist from behind, on its sleeve.</summary>
    public static Cut Fist() =>
        new Cut().Put(
            new Cut()
                .Tone(.9f)
                .Shape("-38,180 38,180 ~60,240 58,290 -52,300 ~-60,270 ~-80,262 ~-72,226")
                .Repeat(4, (hand, i) => hand.Oval(-38 + i * 28, 300 - i * i * 1.6f, 16, 22))
                .Shade.Repeat(3, (hand, i) => hand.Taper(4, 1, $"{-24 + i * 28},312 {-20 + i * 24},268"))
                .Put(Sleeve()),
            size: 1.3f,
            turn: 16
        );

    public static Cut Spade() =>
        new Cut().Body.Line(10, "0,60 40,300").Line(7, "40,296 20,336 72,328 40,296").Shape("-30,96 42,84 30,0 -8,-20 -42,10").Lift.Oval(0, 24, 30, 18);

    /// <summary>The clay that was on top of him.</summary>
    public static Cut Spoil() => new Cut().Shape("-230,40 ~-150,56 ~-80,96 ~0,92 ~70,50 ~120,24 170,-12 -230,-20").Oval(190, -6, 12, 7).Oval(222, -12, 7, 5);

    /// <summary>
    /// The tag is a Cut of its own with its tip at 0,0, so the turn of 12 swings it about the place
    /// where it is tied.
    /// </summary>
    public static Cut Trestle() =>
        new Cut()
            .Line(11, "-100,0 -70,170 -44,0")
            .Line(11, "44,0 70,170 100,0")
            .Line(7, "-86,66 86,66")
            .Box(-120, 160, 240, 22)
            .Pale.Line(2, "-14,184 -14,160 -8,136")
            .Put(
                new Cut()
                    .Pale.Shape("0,0 24,-16 24,-84 -24,-84 -24,-16")
                    .Accent.Oval(0, -15, 5)
                    .Shade.Line(3, "-14,-38 14,-38")
                    .Line(3, "-14,-52 14,-52")
                    .Line(3, "-14,-66 4,-66"),
                -8,
                144,
                turn: 12
            );

    /// <summary>Three coffins on chains; they hang from 0,0.</summary>
    public static Cut NotCalledFor() =>
        new Cut().Put(HangingCoffin(330, 9), -70, 0, .6f).Put(HangingCoffin(70, -7), 270, 0, .72f).Put(HangingCoffin(560, -10), 150, 0, .46f);

    /// <summary>
    /// The rim is what the inner disc of 88 leaves of the outer one of 104. The bars are as tall as
    /// 160 and still end on the rim: at x -64 it reaches about 82 above and below the centre.
    /// </summary>
    public static Cut CellarGrating() =>
        new Cut().Oval(0, 80, 104).Sky.Oval(0, 80, 88).Body.Repeat(5, (bars, i) => bars.Box(-64 + i * 30, 0, 7, 160)).Box(-90, 76, 180, 7);

    /// <summary>Steps lead up from it into the light.</summary>
    public static Cut CellarDoor() =>
        new Cut()
            .Shape("-122,0 122,0 122,440 ~80,520 ~0,546 ~-80,520 -122,440")
            .Tone(.84f)
            .Shape("-100,0 100,0 100,434 ~66,500 ~0,522 ~-66,500 -100,434")
            .Shade.Repeat(6, (steps, i) => steps.Box(-100, i * 30, 200, 19 - i * 2));

    /// <summary>On its bracket, with the sand heaped in it.</summary>
    public static Cut FireBucket() =>
        new Cut()
            .Line(7, "70,170 0,170 0,152")
            .Line(5, "70,120 30,170")
            .Line(4, "-42,84 ~-30,136 ~0,154 ~30,136 42,84")
            .Pale.Shape("-40,84 ~-14,100 ~10,104 40,84")
            .Accent.Shape("-46,86 46,86 32,0 -32,0")
            .Put(Lettering("FIRE", 26), 0, 36);

    /// <summary>Of a narrow shoe, seen from low down.</summary>
    public static Cut Footprint() => new Cut().Shape("~-4,0 ~16,1 40,14 ~14,15 ~-2,8").Oval(-18, -2, 10, 5);

    static Cut FlatHand() =>
        new Cut()
            .Tone(.9f)
            .Shape("-36,180 36,180 ~52,240 48,290 -48,284 ~-52,230")
            .Line(19, "-38,276 ~-56,316 -64,350")
            .Line(21, "-14,280 ~-23,336 -24,384")
            .Line(21, "12,280 ~11,340 14,396")
            .Line(21, "36,280 ~46,334 54,380")
            .Line(25, "30,212 ~72,248 96,290")
            .Fuse()
            .Put(Sleeve());

    /// <summary>
    /// The cuff spans 156 to 190 and both hands begin at 180, so it has to be put on after the hand
    /// to cover that edge.
    /// </summary>
    static Cut Sleeve() => new Cut().Pale.Box(-46, 156, 92, 34, 4).Tone(.02f).Shape("-56,164 56,164 84,-120 -84,-120").Flame.Oval(0, 136, 6);
}
