/*
 * Draws the scenery of a railway halt: a viaduct, a hut and a signal. Hut and Signal stand on y 0,
 * but the viaduct hangs below its deck, and Viaduct builds it by setting copies of Span side by
 * side.
 */
namespace Lantern.Art;

/// <summary>The halt where the slow train stops.</summary>
public static class Ep1Station
{
    /// <summary>Hangs from its deck, and runs to the right from its 0,0.</summary>
    public static Cut Viaduct(int spans = 6, float span = 250, float h = 520) => new Cut().Repeat(spans, (cut, i) => cut.Put(Span(span, h), (i + .5f) * span));

    /// <summary>The porter's hut. He stays behind his blind.</summary>
    public static Cut Hut() =>
        new Cut()
            .Box(-220, 0, 440, 470)
            .Shape("-470,450 290,450 250,500 10,700 -230,510 -450,480")
            .Box(110, 560, 56, 190)
            .Box(100, 740, 76, 16)
            .Box(-440, 0, 12, 450)
            .Repeat(9, (cut, i) => cut.Shape($"{-470 + i * 28},452 {-446 + i * 28},452 {-446 + i * 28},424 {-458 + i * 28},408 {-470 + i * 28},424"))
            .Put(Ironwork.Volute(34, 7), -430, 320)
            .Pale.Oval(10, 560, 48)
            .Deep.Line(7, "10,598 10,560 -8,584")
            .Flame.Box(-140, 170, 220, 220)
            .Deep.Shape("-110,170 50,170 ~30,230 -10,246 ~4,280 2,310 8,346 -62,346 -60,322 -88,312 -60,306 -72,280 -58,276 ~-54,250 ~-96,226")
            .Lamp(-30, 280, 420, .5f);

    /// <summary>A signal whose arm says stop.</summary>
    public static Cut Signal() =>
        new Cut()
            .Shape("-13,0 13,0 8,860 0,930 -8,860")
            .Line(4, "70,0 24,720")
            .Line(4, "104,0 54,720")
            .Repeat(15, (cut, i) => cut.Line(3, (68 - i * 3, 30 + i * 47), (102 - i * 3.3f, 30 + i * 47)))
            .Accent.Shape("10,790 -200,784 -200,832 10,822")
            .Oval(34, 790, 22)
            .Pale.Box(-166, 785, 22, 45);

    /// <summary>
    /// One arch with half a pier on either side, centred on x 0, with the deck at y 0.
    /// </summary>
    static Cut Span(float w, float h)
    {
        // The extra 1 makes neighbours overlap by 2, which hides the seam.
        var (half, r) = (w / 2 + 1, w * .39f);
        // Seventeen points run from right to left over a half circle whose crown stays 104 below
        // the deck.
        var arch = string.Join(' ', Enumerable.Range(0, 17).Select(i => $"{r * MathF.Cos(i * MathF.PI / 16)},{-104 - r + r * MathF.Sin(i * MathF.PI / 16)}"));
        // The piers widen by 14 at the foot. With w 250, r is 97.5 and the arch springs at -201.5,
        // so h must be greater than 201.5.
        return new Cut().Shape($"{-half},0 {half},0 {half},{-h} {r - 14},{-h} {arch} {14 - r},{-h} {-half},{-h}").Lift.Box(-half, -20, w + 2, 5);
    }
}
