/*
 * Draws the doctor's dream as layered Cuts, laid from back to front, so the order of the calls
 * decides what covers what. The open eye and the dark socket trace the same Lids outline, which
 * keeps them alike in size and place. The open door takes its reader from People and blackens him.
 */
namespace Lantern.Art;

/// <summary>What the doctor passes in his sleep.</summary>
public static class Ep5Dream
{
    const string Lids = "-520,0 ~-280,190 ~0,256 ~280,190 520,0 ~280,-170 ~0,-226 ~-280,-170";

    /// <summary>
    /// Thirteen lashes fan from -45 to 45 degrees, the middle one 290 long and the outer two 308;
    /// the iris has 36 strokes, 10 degrees apart, to close its circle.
    /// </summary>
    public static Cut Eye() =>
        new Cut()
            .Repeat(13, (cut, i) => cut.Put(new Cut().Taper(30, 1, $"0,500 0,{790 + Math.Abs(i - 6) * 3}"), 0, -420, turn: (i - 6) * 7.5f))
            .Put(new Cut().Shape(Lids), size: 1.08f)
            .Tone(1)
            .Shape(Lids)
            .Tone(.6f)
            .Oval(-70, 0, 196)
            .Tone(.35f)
            .Repeat(36, (cut, i) => cut.Put(new Cut().Tone(.35f).Taper(12, 1, "0,80 0,190"), -70, 0, turn: i * 10))
            .Body.Ring(-70, 0, 196, 12)
            .Oval(-70, 0, 96)
            .Flame.Oval(-112, 44, 22);

    public static Cut Socket() => new Cut().Put(new Cut().Tone(.45f).Shape(Lids), size: 1.06f).Body.Shape(Lids);

    /// <summary>Through the open door a reader is seen, black before his lamp.</summary>
    public static Cut ReadersDoor() =>
        new Cut()
            .Box(-140, 0, 280, 520)
            .Box(-156, 510, 312, 24)
            .Flame.Box(-120, 0, 240, 500)
            .Put(People.Varaza.Draw(Pose.Reading).Silhouette(), -10, 0, .9f)
            .Tone(.2f)
            .Shape("-120,0 -200,-24 -200,524 -120,500");
}
