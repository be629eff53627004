namespace Lantern.Art;

/// <summary>Things of the bookstore, and of the tree that goes down from it into the sewer.</summary>
public static class Ep3Bookstore
{
    /// <summary>The whole view, black; 0,0 is its middle.</summary>
    public static Cut Blackness() => new Cut().Tone(-1).Box(-980, -560, 1960, 1120);

    /// <summary>The door's plate round the keyhole, over the whole view.</summary>
    public static Cut KeyholePlate() =>
        new Cut().Tone(.12f).Pair(new Cut().Tone(.12f).Shape("-1,560 980,560 980,-560 -1,-560 -1,-330 130,-330 70,-10 ~170,110 ~130,280 -1,330"));

    /// <param name="open">How far the lid has risen from the eye behind it, from 0 to 1.</param>
    public static Cut Keyhole(float open = 0)
    {
        var view = Blackness();
        if (open > 0)
            view.Flame.Oval(0, 150, 130, 130 * open).Tone(-1).Oval(0, 150, 70, 70 * open);
        return view.Pale.Oval(-50, 200, 12, 7).Put(KeyholePlate());
    }

    public static Cut OpenBook() =>
        new Cut().Accent.Box(-62, 0, 124, 8).Pale.Shape("-56,6 0,4 56,6 48,36 ~20,40 0,32 ~-20,40 -48,36").Shade.Line(2, "0,5 0,32");

    public static Cut Spine() => new Cut().Accent.Box(-15, 0, 30, 70, 3).Flame.Line(3, "-10,56 10,56").Line(3, "-10,14 10,14");

    /// <summary>A hollow with the outline of a violin; it closes towards 0.</summary>
    public static Cut Hollow(float open = 1) =>
        new Cut().Put(
            new Cut().Flame.Oval(0, -30, 44, 40).Oval(0, 26, 34, 32).Box(-10, 40, 20, 80).Tone(-1).Oval(0, -30, 38, 34).Oval(0, 26, 28, 26).Box(-5, 0, 10, 114),
            size: open
        );
}
