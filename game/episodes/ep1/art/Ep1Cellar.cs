namespace Lantern.Art;

/// <summary>The cellar.</summary>
public static class Ep1Cellar
{
    /// <summary>A cat's tracks, from the stair to the new wall. None lead back.</summary>
    public static Cut PawPrints() => new Cut().Repeat(15, (track, i) => track.Put(Paw(), i * 62, i * i * .42f + i % 2 * 12, 1.2f - i * .035f));

    static Cut Paw() => new Cut().Oval(0, 0, 8, 4).Oval(12, 5, 3.6f, 2).Oval(16, 0, 3.6f, 2).Oval(12, -5, 3.6f, 2);
}
