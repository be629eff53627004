namespace Lantern.Art;

/// <summary>Something in a hand. 0,0 of its look lies in the fist; it stays upright however the arm moves.</summary>
public sealed record Held(Func<Cut> Look)
{
    /// <summary>It turns with the forearm, along which its x runs: a hammer, a whip, a bow.</summary>
    public bool Swings { get; init; }

    /// <summary>Where the hand stays, from the shoulder, when it would otherwise hang down.</summary>
    public Joint? Carriage { get; init; }

    /// <summary>The hand stays at its carriage in every gesture: an oar that is leant on.</summary>
    public bool Rests { get; init; }

    /// <summary>A stick goes from the fist to the floor, however far that is; the look is its head.</summary>
    public bool ReachesFloor { get; init; }

    public static readonly Held None = new(() => new());
    public static readonly Held Lamp = new(() => new Cut().Put(Items.Lantern(lit: true), 0, -72, .68f));
    public static readonly Held Cane = new(() => new Cut().Flame.Oval(2, 13, 5.5f)) { ReachesFloor = true };
    public static readonly Held Book = new(() => new Cut().Put(new Cut().Accent.Box(-15, -20, 30, 40, 2).Pale.Box(13, -18, 3, 36), 2, -6, turn: -14));
    public static readonly Held Letter = new(() => new Cut().Put(Items.Page(), 14, 24, turn: -20)) { Carriage = new(64, -52) };

    public static readonly Held Umbrella = new(() =>
        new Cut().Line(3.5f, "0,0 6,150").Shape("-110,132 ~-60,190 ~8,208 ~76,188 122,128 ~90,140 64,130 ~34,144 6,132 ~-24,146 -52,134 ~-82,146")
    )
    {
        Carriage = new(44, -40),
    };
}
