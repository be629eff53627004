namespace Lantern.Art;

/// <summary>Anything worn on the head: a hat, a hood, a mask. 0,0 is the middle of a head that is 76 high and looks to the right.</summary>
/// <param name="Away">How it looks from behind, where that differs.</param>
public sealed record Hat(Func<Cut> Front, Func<Cut>? Away = null)
{
    /// <summary>It is drawn in place of face and hair: the head of an animal.</summary>
    public bool IsWholeHead { get; init; }

    public static readonly Hat None = new(() => new());

    public static readonly Hat Top = new(() =>
        new Cut()
            .Shape("-25,26 ~-25,60 -31,100 ~0,106 30,96 ~24,60 25,24")
            .Accent.Shape("-25,28 ~0,23 25,26 25,38 ~0,35 -25,41")
            .Body.Shape("-46,34 ~-22,20 ~4,18 ~28,19 44,28 ~20,27 ~-14,27")
    );

    public static readonly Hat Bowler = new(() =>
        new Cut()
            .Shape("-27,22 ~-28,48 ~-2,64 ~25,46 25,22")
            .Accent.Shape("-27,24 ~0,20 25,22 25,31 ~0,29 -27,33")
            .Body.Shape("-40,31 ~-22,18 ~2,15 ~24,17 38,27 ~18,23 ~-18,24")
    );

    public static readonly Hat Brim = new(() =>
        new Cut()
            .Shape("-26,22 ~-28,46 -17,60 ~-2,53 ~12,58 25,42 25,20")
            .Accent.Shape("-27,24 ~0,19 25,20 26,30 ~0,29 -28,34")
            .Body.Shape("-50,26 ~-28,20 ~0,14 ~28,13 52,7 ~30,23 ~0,23 ~-28,28")
    );

    public static readonly Hat Cap = new(() => new Cut().Shape("-28,16 ~-33,36 ~-10,54 ~20,46 27,24 ~44,14 ~34,24 24,21 ~0,22"));

    public static readonly Hat Kepi = new(() => new Cut().Shape("-26,22 -25,52 22,60 25,20 ~42,12 ~30,24").Accent.Shape("-26,22 25,20 25,30 -26,32"));

    public static readonly Hat Veil = new(
        () =>
            new Cut()
                .Shape("-14,16 ~-10,34 ~6,40 ~20,30 25,14 ~26,32 ~6,52 ~-22,44 ~-34,12 ~-40,-40 -58,-92 ~-30,-84 -14,-60 ~-16,-20")
                .Pale.Shape("-16,-22 ~-18,14 ~0,35 ~17,30 24,14 ~15,25 ~0,27 ~-11,10 -10,-22"),
        () => new Cut().Shape("~6,52 ~-22,44 ~-34,12 ~-40,-40 -56,-96 ~-20,-88 10,-70 ~10,-20 ~14,4 24,16 ~22,38").Pale.Line(2.4f, "10,-20 ~14,4 24,17")
    );

    public static readonly Hat Bonnet = new(() => new Cut().Accent.Shape("~-34,10 ~-32,42 ~0,58 ~30,44 36,14 ~24,32 ~2,38 ~-14,22 ~-14,-14 -18,-26"));

    /// <summary>Leaves only mouth and chin to be seen.</summary>
    public static readonly Hat Hood = new(
        () =>
            new Cut()
                .Shape("40,-6 ~34,24 ~10,50 ~-22,54 -52,62 ~-42,24 ~-42,-24 -52,-66 ~-10,-70 26,-60 ~2,-42 ~-2,-18 ~16,-9")
                .Slit.Line(1.5f, "-12,-52 ~-14,-10 ~6,6 34,4"),
        () => new Cut().Shape("36,-4 ~32,26 ~10,50 ~-22,54 -52,62 ~-42,24 ~-42,-24 -52,-66 ~-10,-72 32,-60 ~26,-34").Slit.Line(1.5f, "-40,50 ~-18,10 -16,-50")
    );

    internal Cut Draw(bool away) => (away ? Away ?? Front : Front)();
}
