namespace Lantern.Art;

/// <summary>What only the grounds of the house have.</summary>
public static class Ep4Grounds
{
    /// <summary>A column of crows that rises from 0,0, in one of three moments.</summary>
    public static Cut Crows(int moment) =>
        new Cut().Repeat(7, (cut, i) =>
            cut.Put(FlyingCrow((i + moment) % 2 == 0 ? 1 : -1), (i % 3 - 1) * (20 + 14 * i), 30 + 72 * i + 24 * moment, .7f, flip: i % 2 == 0)
        );
}
