namespace Lantern.Art;

// Those of the last scenes.
public static partial class Ep4People
{
    /// <summary>The inspector's landlady: short, wide, and never without her candle.</summary>
    public static Figure Veridovade { get; } =
        new()
        {
            Height = 326,
            Girth = 1.55f,
            Skirt = 170,
            Flare = 30,
            Hat = new(() => new Cut().Pale.Oval(-6, 30, 42, 24).Oval(-44, 14, 12), () => new Cut().Pale.Oval(0, 20, 42, 34)),
            Held = new(() => Items.Candle().Unlit().Sized(.6f)) { Carriage = new(64, -52) },
        };
}
