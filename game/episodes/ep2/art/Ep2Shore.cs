/*
 * Draws the things on the beach, standing on y = 0. NetPoles and DryingNet are separate pictures
 * that fit when put at the same point, so their measures must be changed together. Stumps varies
 * with its seed and Surf with its width; the others are fixed.
 */
namespace Lantern.Art;

/// <summary>What stands and lies on the beach.</summary>
public static class Ep2Shore
{
    /// <summary>On chocks, with its oars still wrapped.</summary>
    public static Cut DryBoat() =>
        new Cut()
            .Line(9, "-120,150 -10,420")
            .Line(9, "-70,150 70,400")
            .Pale.Taper(20, 40, "-52,316 -2,440")
            .Taper(20, 40, "12,296 80,418")
            .Accent.Line(4, "-46,372 -16,360")
            .Line(4, "28,356 56,340")
            .Body.Pair(new Cut().Shape("110,0 200,0 170,70 140,70"))
            .Shape("-330,250 -312,256 ~-270,200 ~0,166 ~230,184 300,214 ~280,100 ~200,48 ~-180,46 ~-290,120")
            .Accent.Line(11, "-296,196 ~-220,170 ~0,148 ~220,166 288,188")
            .Slit.Line(2, "-280,140 ~0,110 276,140")
            .Line(2, "-246,96 ~0,78 250,98");

    public static Cut NetPoles() => new Cut().Pair(new Cut().Taper(14, 8, "150,0 164,380").Line(6, "160,330 190,372")).Line(3, "-162,346 ~0,322 162,346");

    /// <summary>As it hangs between its poles.</summary>
    public static Cut DryingNet()
    {
        // The loop drops what Line returns, which works because a Cut's calls add to the cut
        // itself.
        var net = new Cut();
        for (var i = 0; i < 9; i++)
        {
            // The net's lower edge is a curve: low is 90 in the middle, at i = 4, and 90 + 16 * 7
            // = 202 at both sides.
            var (top, low) = (i * 35 - 140, 90 + (i - 4) * (i - 4) * 7);
            // The cords draw in to .7 of their width: the first goes from -140,338 to -98,202.
            net.Line(2.6f, $"{top},{322 + (i - 4) * (i - 4)} ~{top * .94f},230 {top * .7f},{low}");
            net.Line(2.6f, $"{-140 + i * 4},{330 - i * 16} ~0,{306 - i * 27} {140 - i * 4},{330 - i * 16}");
        }
        // The corks sit 4 below the feet of every second cord: the first at -98,198, the middle
        // one at 0,86.
        return net.Accent.Repeat(5, (corks, i) => corks.Oval(i * 49 - 98, 86 + (i - 2) * (i - 2) * 28, 12, 9));
    }

    /// <summary>Two piles of the pier, and what is left between them.</summary>
    public static Cut Stumps(int seed) =>
        new Cut()
            .Shape($"-130,0 -92,0 -96,{520 - seed * 67 % 190} -108,{490 - seed * 67 % 190} -124,{550 - seed * 67 % 190}")
            .Shape($"92,0 130,0 126,{400 + seed * 53 % 150} 112,{440 + seed * 53 % 150} 98,{410 + seed * 53 % 150}")
            .Line(9, "-110,90 110,330")
            .Line(9, seed % 2 == 0 ? "110,90 -110,330" : "110,90 20,170")
            .Repeat(4, (weed, i) => weed.Taper(7, 1, $"{i * 40 - 70},{134 + i * 43} {i * 40 - 68},{80 + i * 36}"));

    /// <summary>
    /// Runs to the right from 0. Strokes are 250 long but start 220 apart, so they overlap by 30.
    /// The count is cut down to a whole number: 900 gives four strokes, which end at 910, and less
    /// than 220 gives none.
    /// </summary>
    public static Cut Surf(float width) =>
        new Cut().Pale.Repeat((int)(width / 220), (foam, i) => foam.Taper(6, 1, $"{i * 220},{i % 3 * 3} ~{i * 220 + 90},{-6 - i % 2 * 5} {i * 220 + 250},4"));

    /// <summary>Folded, with the shoes side by side.</summary>
    public static Cut Habit() =>
        new Cut()
            .Box(-80, 0, 160, 26, 12)
            .Box(-74, 24, 148, 24, 11)
            .Pale.Shape("-56,47 56,47 50,66 -48,68")
            .Shape("-34,50 34,50 ~26,24 0,16 ~-26,24")
            .Flame.Box(-2, 22, 5, 30)
            .Box(-10, 38, 21, 5)
            .Body.Repeat(2, (shoes, i) => shoes.Put(new Cut().Shape("0,0 54,0 ~50,13 24,20 20,36 0,36"), 104 + i * 34, -i * 8));
}
