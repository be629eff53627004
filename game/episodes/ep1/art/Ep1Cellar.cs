namespace Lantern.Art;

/// <summary>The cellar.</summary>
public static class Ep1Cellar
{
    /// <summary>A cat's tracks, from the stair to the new wall. None lead back.</summary>
    public static Cut PawPrints() => new Cut().Repeat(15, (track, i) => track.Put(Paw(), i * 62, i * i * .42f + i % 2 * 12, 1.2f - i * .035f));

    /// <summary>Where bricks have been knocked out of the new wall, after each of three blows.</summary>
    public static Cut KnockedOut(int blows) =>
        blows switch
        {
            1 => new Cut().Tone(-.3f).Shape("-63,164 -2,164 -2,192 -63,192"),
            2 => new Cut().Tone(-.3f).Shape("-94,137 29,137 29,164 -2,164 -2,192 -33,192 -33,219 -94,219 -94,192 -125,192 -125,164 -94,164"),
            _ => Breach(),
        };

    static Cut Paw() => new Cut().Oval(0, 0, 8, 4).Oval(12, 5, 3.6f, 2).Oval(16, 0, 3.6f, 2).Oval(12, -5, 3.6f, 2);
}
