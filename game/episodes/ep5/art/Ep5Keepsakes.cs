/*
 * Draws the small things the story keeps: a pendant, a glass eye and a photograph. The photograph
 * brings the others' work together, with Ilse from Ep5Inmates wearing the same Pendant that is
 * shown by itself.
 */
namespace Lantern.Art;

/// <summary>What was Ilse's, and what the crow kept.</summary>
public static class Ep5Keepsakes
{
    public static Cut Pendant() =>
        new Cut()
            .Flame.Line(2.4f, "0,52 ~-22,76 ~-16,100 ~0,106 ~16,100 ~22,76 0,52")
            .Deep.Shape("-17,40 0,56 17,40 13,2 -13,2")
            .Flame.Shape("-12,37 12,37 9,7 -9,7")
            .Accent.Shape("0,32 ~6,17 ~0,11 ~-6,17");

    /// <summary>
    /// Iris, rays and pupil share the centre 6,43 and must move together. The 24 rays are 15
    /// degrees apart and end at 13 or 16 by turns; the pupil, of radius 7.5, hides their inner ends
    /// at 6.
    /// </summary>
    public static Cut GlassEye() =>
        new Cut()
            .Pale.Oval(0, 40, 38)
            .Shade.Shape("-37,34 ~-26,12 ~0,2 ~26,12 36,28 ~14,12 ~-16,14")
            .Accent.Taper(.9f, .2f, "-37,44 ~-28,47 ~-22,43 -14,45")
            .Taper(.7f, .2f, "-28,47 ~-24,54 -17,55")
            .Taper(.8f, .2f, "30,18 ~25,24 22,25")
            .Deep.Oval(6, 43, 18)
            .Flame.Oval(6, 43, 16)
            .Repeat(24, (cut, i) => cut.Put(new Cut().Shade.Taper(1.4f, .3f, $"0,6 0,{13 + i % 2 * 3}"), 6, 43, turn: i * 15))
            .Deep.Oval(6, 43, 7.5f)
            .Pale.Oval(0, 50, 3.4f)
            .Oval(12, 37, 1.2f);

    /// <summary>Ilse at her work, beside a row of seats.</summary>
    public static Cut Photograph()
    {
        var drape = new Cut()
            .Tone(.2f)
            .Shape("0,570 210,570 210,90 170,90 ~180,250 ~120,400")
            .Shade.Line(3, "110,566 ~160,400 192,260")
            .Line(3, "166,566 198,280");
        // One drape serves both sides, mirrored. The seats come last, to stand in front of Ilse's
        // feet.
        var print = new Cut()
            .Tone(.56f)
            .Box(-210, 90, 420, 480)
            .Tone(.74f)
            .Oval(0, 380, 160, 170)
            .Put(drape)
            .Put(drape, flip: true)
            .Put(Ep5Inmates.Ilse.Draw(Pose.Idle with { NearHand = new(-30, -120), FarHand = new(96, -74) }), -14, 92, 1.12f)
            .Put(Pendant(), 2, 352, .62f)
            .Repeat(4, (cut, i) => cut.Tone(.1f).Box(-208 + i * 105, 90, 101, 84, 22).Box(-208 + i * 105, 90, 101, 30));
        // Lowered by 60, the print fills 30 to 510 of a sheet 600 high, which leaves room above it
        // for the writing.
        return new Cut().Pale.Box(-240, 0, 480, 600, 10).Put(print, 0, -60).Put(Pictures.Lettering("Ilse, Saturday", 44, dark: true), 0, 536);
    }
}
