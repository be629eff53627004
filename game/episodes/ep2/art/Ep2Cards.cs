namespace Lantern.Art;

public static class Ep2Cards
{
    /// <summary>A boy kept in, and who keeps him company.</summary>
    public static Cut Chapter() =>
        Emblems.Vignette(
            new Cut().Put(SchoolDesk().Put(People.YoungVaraza.Draw(Pose.Seated with { Nod = 24 })), -70, 0, 1.1f).Put(Crow(), 76, 172, 1.1f, flip: true)
        );
}
