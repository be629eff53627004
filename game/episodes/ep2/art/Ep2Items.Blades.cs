/*
 * Makes a razor and a cutter from one shared blade, and shrinks and turns the tools to lie in a
 * hand.
 */
namespace Lantern.Art;

public static partial class Ep2Items
{
    public static Cut Razor() => Items.Turned(-42, Blade().Body.Line(5, "-4,34 ~-4,10 -12,-4"));

    /// <summary>
    /// The blade is raised by 14 and so begins at 44; the handle, drawn after it up to about 62,
    /// hides that end.
    /// </summary>
    public static Cut Cutter() =>
        Items.Turned(
            -42,
            new Cut()
                .Put(Blade(), 0, 14)
                .Tone(.66f)
                .Shape("~-10,-14 ~9,-14 ~13,20 12,62 -12,60 ~-14,20")
                .Accent.Repeat(3, (cord, i) => cord.Line(4, $"-13,{38 + i * 8} 13,{42 + i * 8}"))
        );

    /// <summary>Along the forearm.</summary>
    public static Cut CutterInHand() => new Cut().Put(Cutter(), 0, 0, .62f, -48);

    /// <inheritdoc cref="CutterInHand"/>
    public static Cut NailToolInHand() => new Cut().Put(NailTool(), 0, 0, .8f, -54);

    static Cut Blade() => new Cut().Pale.Shape("-9,30 4,30 ~17,40 17,100 ~6,108 -9,104").Shade.Box(-9, 30, 8, 74);
}
