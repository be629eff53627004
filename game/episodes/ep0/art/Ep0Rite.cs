using SkiaSharp;

namespace Lantern.Art;

/// <summary>What the custom needs.</summary>
public static class Ep0Rite
{
    public static readonly Held Torch = new(() => new Cut().Tone(.3f).Taper(6, 14, "-4,-36 8,74").Put(Furniture.Blaze(2), 9, 58, .42f).Lamp(9, 96, 200, .5f))
    {
        Carriage = new(72, -44),
    };

    /// <param name="fire">From 0, dark, to 1.</param>
    /// <param name="flicker">Another number, another flame.</param>
    public static Cut Dish(float fire = 0, int flicker = 0)
    {
        var dish = new Cut();
        if (fire > 0)
            dish.Put(Furniture.Blaze(flicker), 0, 140 - 36 * fire, fire * .9f).Lamp(0, 180, 260, .6f * fire);
        return dish.Body.Line(7, "-44,0 0,104").Line(7, "44,0 0,104").Line(7, "0,0 0,104").Shape("-74,146 74,146 ~50,112 ~0,100 ~-50,112");
    }

    /// <summary>An open eye in a ring, chalked on the boards and seen at a slant.</summary>
    public static Cut Sign() => new Cut().Pale.Ring(0, 0, 300, 9, 74).Line(9, "-220,0 ~0,46 220,0").Line(9, "-220,0 ~0,-46 220,0").Oval(0, 0, 56, 24);

    public static Cut Fog(float w, float h) => new Cut().Pale.Repeat(7, (fog, i) => fog.Oval((i - 3) * w / 9, h * (.4f + i % 2 * .2f), w / 6, h * .4f)).Fuse();

    /// <summary>Fills the whole picture, but for the place round its 0,0.</summary>
    public static Cut FullFog()
    {
        var (all, free) = (new Cut().Box(-1000, -460, 2000, 1160), Fog(560, 150).Raised(-75));
        return new Cut().Pale.Add(free.Scraps.Aggregate(all.Scraps[0].Path, (fog, hole) => fog.Op(hole.Path, SKPathOp.Difference)));
    }
}
