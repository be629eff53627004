using SkiaSharp;

namespace Lantern.Art;

/// <summary>What Vezir has left behind.</summary>
public static class Ep6Hut
{
    public static Cut BoardedWindow() =>
        new Cut().Box(-130, -10, 260, 230).Sky.Box(-114, 6, 228, 198).Put(Board(320), 0, 34, 1, 4).Put(Board(310), 0, 104, 1, -6).Put(Board(330), 0, 176, 1, 3);

    /// <summary>Its boards end at the frame and hang in the air, nails and all.</summary>
    public static Cut NailedDoor() =>
        new Cut()
            .Box(-112, 0, 224, 486)
            .Sky.Box(-96, 0, 192, 470)
            .Put(Board(130), -120, 150, 1, 10)
            .Put(Board(130), -120, 300, 1, -8)
            .Put(Board(130), -120, 420, 1, 6);

    /// <summary>The coat lies folded over the back, to keep the place.</summary>
    public static Cut KeptSeat() =>
        new Cut()
            .Line(11, "-52,0 -44,130 -66,310")
            .Line(11, "56,0 48,126")
            .Line(6, "-48,54 52,54")
            .Box(-52, 120, 114, 14, 5)
            .Accent.Shape("-100,170 ~-94,290 ~-68,326 ~-34,296 -18,196 -50,186 -62,280 -68,164")
            .Flame.Oval(-36, 264, 4)
            .Oval(-32, 238, 4)
            .Oval(-29, 212, 4);

    /// <summary>The flap is hinged at the left; below it there is fresh brickwork.</summary>
    /// <param name="lifted">Degrees by which the side with the ring is up.</param>
    public static Cut Trap(float lifted = 0)
    {
        var (sin, cos) = MathF.SinCos(lifted * MathF.PI / 180);
        // the hinge runs from -150,0 to -126,76
        var swing = new SKMatrix(cos, .316f * (1 - cos), 150 * (cos - 1), sin, 1 - .316f * sin, 150 * sin, 0, 0, 1);
        return new Cut()
            .Tone(.16f)
            .Shape("-150,0 170,0 126,76 -126,76")
            .Pale.Line(4, "-144,20 158,20")
            .Line(4, "-138,40 147,40")
            .Line(3, "-132,59 136,59")
            .Repeat(5, (wall, i) => wall.Line(4, $"{i * 64 - 112},1 {i * 62 - 108},20").Line(3, $"{i * 58 - 84},41 {i * 56 - 81},59"))
            .Repeat(4, (wall, i) => wall.Line(4, $"{i * 62 - 76},21 {i * 60 - 73},40"))
            .Put(Flap().Warped(swing));
    }

    /// <summary>With a chalked arrow and three words of chalk.</summary>
    static Cut Flap() =>
        new Cut()
            .Shape("-150,0 170,0 126,76 -126,76")
            .Lift.Line(2, "-70,4 -62,72")
            .Line(2, "10,4 0,72")
            .Line(2, "90,4 64,72")
            .Flame.Ring(118, 30, 17, 4, 9)
            .Pale.Line(3, "-104,56 ~-94,64 ~-86,52 ~-76,62 -64,54")
            .Line(3, "-48,56 ~-38,63 ~-30,52 ~-18,62 -8,54")
            .Line(3, "8,54 ~18,64 ~28,52 ~42,63 ~54,53 72,58")
            .Line(5, "-110,30 ~-20,34 50,22")
            .Line(5, "20,38 52,22 14,12");

    public static Cut Potbelly() =>
        new Cut()
            .Pair(new Cut().Taper(14, 7, "30,40 54,0"))
            .Oval(0, 106, 66, 78)
            .Box(-52, 172, 104, 14, 5)
            .Line(26, "0,180 0,400 -110,490 -110,530")
            .Line(16, "-158,562 -62,515")
            .Flame.Repeat(4, (grate, i) => grate.Box(i * 16 - 29, 78, 10, 52, 4))
            .Lamp(0, 100, 260, .7f);

    static Cut Board(float w) => new Cut().Box(-w / 2, -24, w, 48).Pale.Oval(14 - w / 2, 9, 3).Oval(16 - w / 2, -10, 3).Oval(w / 2 - 15, 0, 3);
}
