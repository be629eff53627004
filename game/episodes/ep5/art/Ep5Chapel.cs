/*
 * Draws the chapel's furnishings and the ways that lead out of it. Boards is the one picture that
 * moves, driven by a fraction from nailed up to fallen. The thorns and the vault get their depth
 * by painting from near to far, smaller shapes over larger, with tones chosen by hand to fade away
 * from the candle. Repeated parts such as Bramble are drawn once about their own foot and then
 * placed, scaled and mirrored by the caller.
 */
namespace Lantern.Art;

/// <summary>What is left in the chapel.</summary>
public static class Ep5Chapel
{
    /// <summary>The trumpet and those who rise to it are in colour; the right half was never glazed.</summary>
    public static Cut RainCloud() =>
        new Cut().Shape("-330,0 ~-300,34 ~-210,52 ~-150,92 ~-40,112 ~50,84 ~130,96 ~230,60 ~300,42 330,0 ~160,-18 ~-140,-14").Fuse();

    /// <summary>
    /// The wreath has 16 places, 22.5 degrees apart. Places 0 to 8 return an empty Cut, which keeps
    /// the spacing but leaves them unglazed; 9 to 15 alternate between Accent and a grey tone. The
    /// final wreath of bars is turned by 11.25, half a place, so that the bars fall between the
    /// panes.
    /// </summary>
    public static Cut Judgement() =>
        new Cut()
            .Oval(0, 0, 206)
            .Sky.Oval(0, 0, 186)
            .Flame.Shape("0,130 ~-92,92 ~-130,0 ~-92,-92 0,-130")
            .Put(Carvings.Wreath(16, i => i > 8 ? (i % 2 == 0 ? new Cut().Tone(.45f) : new Cut().Accent).Shape("-25,128 25,128 36,183 -36,183") : new Cut()))
            .Accent.Shape("-66,40 ~-104,84 -124,30 ~-100,30 -112,0 -72,10")
            .Body.Oval(-58, 62, 13)
            .Shape("-68,48 -48,46 ~-48,0 -34,-40 ~-70,-34 -104,-50 ~-76,0")
            .Line(5, "-54,38 -26,52 -24,66")
            .Taper(3, 14, "-48,64 -6,86")
            .Repeat(3, (cut, i) => cut.Oval(-76 + i * 28, -72 - i * 10, 8).Box(-85 + i * 28, -104 - i * 10, 18, 24, 7))
            .Ring(0, 0, 130, 8)
            .Box(-4, -190, 8, 380)
            .Put(new Cut().Put(Carvings.Wreath(16, _ => new Cut().Box(-3, 130, 6, 60)), turn: 11.25f));

    /// <summary>
    /// Tiers are 30 apart and narrow from 208 to 156 to 104, with 17, 13 and 9 candles. A candle
    /// stands at 131 + tier * 30, the top of its shelf, and is 5 to 15 high by a fixed pattern.
    /// Body is named again in each round because the candles before left the colour at Pale.
    /// </summary>
    public static Cut CandleStand() =>
        new Cut()
            .Line(8, "0,20 0,150")
            .Line(7, "-56,0 ~-36,30 0,40 ~36,30 56,0")
            .Box(-30, 60, 60, 44, 4)
            .Pale.Box(-12, 100, 10, 14)
            .Box(4, 100, 10, 10)
            .Repeat(3, (cut, tier) =>
                cut
                    .Body.Box(-104 + tier * 26, 124 + tier * 30, 208 - tier * 52, 7)
                    .Box(-3, 124, 6, 30 * tier + 4)
                    .Pale.Repeat(17 - tier * 4, (row, i) => row.Box(-99 + tier * 24 + i * 12, 131 + tier * 30, 7, 5 + (i * 7 + tier * 3) % 11))
            );

    /// <summary>
    /// The ring is centred on 453, the middle of the crossbar that runs from 440 to 466.
    /// </summary>
    public static Cut Cross() => new Cut().Box(-70, 0, 140, 40).Box(-44, 40, 88, 40).Box(-13, 80, 26, 520).Box(-110, 440, 220, 26).Ring(0, 453, 58, 9).Fuse();

    /// <param name="fallen">From 0, nailed across the door, to 1, on the floor before it; one stays leaning.</param>
    public static Cut Boards(float fallen = 0)
    {
        (float X, float Y, float Turn)[] heap = [(-30, -62, 3), (54, -48, -7), (-64, -30, 8), (30, -20, -2), (-8, -4, -12), (96, 70, 74)];
        return new Cut().Repeat(6, (cut, i) =>
        {
            // Boards let go one after the other, from the lowest up, and squaring makes them
            // gather speed. At fallen .5 board 0 has gone .56 of its way and board 5 only .12. The
            // factor 1.5 makes up for the delay: at 1 even board 5 gets 1.5 - .4, which is clamped
            // to 1.
            var part = MathF.Pow(Math.Clamp(fallen * 1.5f - i * .08f, 0, 1), 2);
            // The heap is read backwards, so board 0 becomes the leaning one at 96,70 and board 5
            // lies lowest, at y -62. Boards are drawn in the order of i, so those nearer the
            // viewer cover those behind.
            var (x, y, turn) = heap[5 - i];
            // The face gets narrower on the way down, from 44 to 28, as if the board were tipping
            // flat.
            var thickness = 44 - 16 * part;
            // Before the fall the boards are at x 0, 74 apart in height, with a fixed crooked turn
            // each: -9, 2, -6, 5, -3 and 8 degrees.
            cut.Put(
                new Cut()
                    .Tone(.12f)
                    .Box(-142, -4, 284, thickness)
                    .Tone(.36f + i * 5 % 6 * .03f)
                    .Box(-140, 0, 280, thickness)
                    .Deep.Oval(-120, 18, 4)
                    .Oval(120, 18, 4),
                x * part,
                float.Lerp(20 + i * 74, y, part),
                turn: float.Lerp(i * 11 % 19 - 9, turn, part)
            );
        });
    }

    public static Cut Pew() =>
        new Cut()
            .Shape("-46,0 -56,170 ~-40,186 -22,170 ~-10,124 ~30,112 46,90 46,0")
            .Box(-54, 0, 108, 12)
            .Slit.Ring(-2, 62, 20, 3)
            .Line(3, "-2,42 -2,82")
            .Line(3, "-22,62 18,62");

    /// <summary>
    /// Brambles alternate between left and right and move inward as they grow, from x -110 at size
    /// .55 to 75 at 1.18. Those on the right are flipped, so both sides curl towards the middle.
    /// </summary>
    public static Cut Thorns() =>
        new Cut()
            .Tone(.2f)
            .Shape("-70,0 -84,110 -56,150 -62,230 -10,290 30,250 66,240 60,140 84,90 72,0")
            .Body.Repeat(8, (cut, i) => cut.Put(Bramble(), (i % 2 * 2 - 1) * (110 - i * 5), 0, .55f + i * .09f, i * 3 - 14, flip: i % 2 == 1));

    /// <summary>How far a candle shows the way behind them: wool on the thorns, and then more thorns.</summary>
    public static Cut ThornsByCandle() =>
        Thorns()
            .Lamp(-60, 170, 300)
            .Tone(.34f)
            .Shape("-46,0 -58,100 -36,150 -38,214 -8,256 22,226 44,214 40,130 58,84 48,0")
            .Tone(.22f)
            .Shape("-30,12 -38,96 -22,136 -6,196 24,160 30,110 36,74 30,12")
            .Tone(.1f)
            .Shape("-16,26 -20,88 -2,140 16,100 18,26")
            .Body.Put(Bramble(), -60, 0, .7f, -6)
            .Put(Bramble(), 64, 0, .62f, 10, flip: true);

    /// <summary>A vault that leads down, arch behind arch, for as far as a candle reaches.</summary>
    public static Cut VaultByCandle() =>
        new Cut()
            .Lamp(-70, 230, 330)
            .Repeat(7, (cut, i) =>
            {
                // The foot rises by 9 and the top drops by 52 with each arch, so they close in on
                // a point. Seven is the limit for these numbers: an eighth would have its top at
                // 66, below its foot at 93.
                var (half, foot, top) = (68 - i * 8.6f, 30 + i * 9, 430 - i * 52);
                // The height where the straight sides end and the curve begins, 62 hundredths of
                // the way up: 278 for the nearest arch.
                var spring = float.Lerp(foot, top, .62f);
                cut.Tone(.5f - i * .07f)
                    .Shape(
                        $"{6 - half},{foot} {6 - half},{spring} ~{6 - half * .7f},{float.Lerp(spring, top, .6f)} 6,{top} ~{6 + half * .7f},{float.Lerp(spring, top, .6f)} {6 + half},{spring} {6 + half},{foot}"
                    );
            });

    /// <summary>
    /// The first four thorns sit at x -9 along the straight part of the stem; the last two move to
    /// -4 and 8 to follow its bend. The pale tuft lies at the tip.
    /// </summary>
    static Cut Bramble() =>
        new Cut()
            .Taper(9, 2, "0,0 ~-14,110 ~10,220 ~70,250 104,200")
            .Repeat(6, (cut, i) => cut.Put(new Cut().Shape("0,-6 22,8 0,6"), i < 4 ? -9 : i * 12 - 52, 40 + i * 34, flip: i % 2 == 0))
            .Pale.Oval(100, 204, 8, 5);
}
