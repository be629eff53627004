namespace Lantern.Art;

/// <summary>What is carried in episode 1 only.</summary>
public static class Ep1Items
{
    /// <summary>Whenever it has cawed in his pocket, it sits in another way.</summary>
    public static Cut StirringCrow(Bird bird = Bird.Calls) => new Cut().Put(Animals.Crow(bird), 0, 10, 1.24f);
}
