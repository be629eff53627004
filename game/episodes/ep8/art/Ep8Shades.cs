namespace Lantern.Art;

/// <summary>The shadows of the house and of the sea.</summary>
public static class Ep8Shades
{
    public static Cut OldMan() => People.Zavavir.Draw(Pose.SittingOnFloor).Silhouette();

    /// <summary>A fallen chair, and high above it two shoes. The rest is out of the picture.</summary>
    public static Cut Hanging() => Chair().Fallen().Put(People.Zavavir.Draw(Pose.Idle), 0, 730).Silhouette();

    public static Cut Boy(Pose pose) => People.Roro.Draw(pose).Silhouette();

    /// <summary>A boy's head and trunk, on limbs that have gone on growing.</summary>
    public static Cut Spider() =>
        new Cut()
            .Oval(0, 330, 84, 56)
            .Oval(70, 282, 36, 40)
            .Repeat(4, (cut, i) => cut.Taper(24, 5, $"0,340 {(i - 1.5f) * 130},{560 - i % 2 * 60} {(i - 1.5f) * 170},0"))
            .Fuse();
}
