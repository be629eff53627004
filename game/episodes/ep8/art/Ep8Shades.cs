namespace Lantern.Art;

/// <summary>The shadows of the house and of the sea.</summary>
public static class Ep8Shades
{
    public static Cut OldMan() => People.Zavavir.Draw(Pose.SittingOnFloor with { Lean = 12, Nod = 20 }).Silhouette();

    /// <summary>His head and shoulders in profile, without the jaw; 0,0 is its hinge.</summary>
    public static Cut OldMansHead() =>
        new Cut().Shape(
            "-620,-620 ~-520,-330 ~-300,-210 -170,-110 -290,-90 -220,-20 -360,30 -250,80 -370,190 -230,190 -290,330 -150,280 -140,430 -50,320 30,450 70,320 "
                + "190,390 160,280 ~200,220 222,160 206,134 ~270,70 366,6 ~290,-2 226,-4 240,-44 130,-50 40,-40 ~30,-170 ~90,-300 ~190,-430 230,-620"
        );

    public static Cut OldMansJaw() => new Cut().Shape("-30,20 110,-54 228,-56 222,-90 ~250,-160 290,-330 220,-270 200,-320 150,-240 110,-260 ~30,-160 -50,-80");

    public static Cut Boy(Pose pose) => People.Roro.Draw(pose).Silhouette();

    /// <summary>A boy's head and trunk, on limbs that have gone on growing.</summary>
    public static Cut Spider() =>
        new Cut()
            .Oval(0, 330, 84, 56)
            .Oval(70, 282, 36, 40)
            .Repeat(4, (cut, i) => cut.Taper(24, 5, $"0,340 {(i - 1.5f) * 130},{560 - i % 2 * 60} {(i - 1.5f) * 170},0"))
            .Fuse();
}
