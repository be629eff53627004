namespace Lantern.Art;

/// <summary>What is carried in episode 1 only.</summary>
public static class Ep1Items
{
    /// <summary>Whenever it has cawed in his pocket, it sits in another way.</summary>
    public static Cut StirringCrow(Bird bird = Bird.Calls) => new Cut().Put(Animals.Crow(bird), 0, 10, 1.24f);

    public static Cut CrowbarInHand() => new Cut().Tone(.16f).Taper(9, 8, "-22,0 78,0").Taper(9, 7, "74,0 ~98,-4 ~108,-18 96,-30");

    public static Cut HammerInHand() => new Cut().Tone(.42f).Box(-12, -4, 84, 8).Body.Box(62, -22, 22, 46, 3);
}
