namespace Lantern.Art;

public static class Ep3Cards
{
    /// <summary>A street lamp between two leaning houses.</summary>
    public static Cut Chapter() =>
        Emblems
            .Halo(210)
            .Raised(170)
            .Put(House(300, 620, 2, 0).Leaning(.1f), -170, -10, .44f)
            .Put(House(300, 520, 5, 1, Roof.Stepped).Leaning(-.1f), 176, -10, .44f)
            .Put(StreetLamp(560), 0, -10, .56f)
            .Tone(-1)
            .Box(-300, -60, 600, 60);
}
