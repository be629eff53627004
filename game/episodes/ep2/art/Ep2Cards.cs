namespace Lantern.Art;

public static class Ep2Cards
{
    /// <summary>A boy kept in, and who keeps him company.</summary>
    public static Cut Chapter() =>
        Emblems
            .Halo(220)
            .Raised(170)
            .Put(SchoolDesk().Put(People.Boy.Draw(Pose.Seated with { Nod = 24 })), -50, 0, 1.15f)
            .Put(Crow(), 120, 0, 1.3f, flip: true)
            .Tone(-1)
            .Box(-300, -60, 600, 60);
}
