namespace Lantern.Art;

/// <summary>The shadows of the house and of the sea.</summary>
public static class Ep8Shades
{
    public static Cut OldMan() => People.Zavavir.Draw(Pose.SittingOnFloor).Silhouette();

    /// <summary>His head is bowed, and his feet do not reach the floor.</summary>
    public static Cut Hanging() => People.Zavavir.Draw(Pose.Idle with { Nod = 34 }).Silhouette().Raised(90).Line(4, "0,480 0,900");

    public static Cut Boy(Pose pose) => People.Roro.Draw(pose).Silhouette();

    /// <summary>A boy's head and trunk, on limbs that have gone on growing.</summary>
    public static Cut Spider() =>
        new Cut()
            .Oval(0, 330, 84, 56)
            .Oval(70, 282, 36, 40)
            .Repeat(4, (cut, i) => cut.Taper(24, 5, $"0,340 {(i - 1.5f) * 130},{560 - i % 2 * 60} {(i - 1.5f) * 170},0"))
            .Fuse();
}
