namespace Lantern.Art;

/// <summary>Cloth that hangs. Its 0,0 is where it is fastened.</summary>
public static class Drapery
{
    /// <summary>A curtain to the floor, tied back to the left.</summary>
    public static Cut Drape(float w = 150, float h = 640, bool red = true)
    {
        var cut = new Cut();
        var tie = -h * .62f;
        (red ? cut.Accent : cut.Lift).Shape(
            $"0,0 {w},0 ~{w * .84f},{tie * .55f} {w * .3f},{tie} ~{w * .44f},{-h * .8f} {w * .52f},{-h} ~{w * .24f},{-h + 9} -4,{-h}"
        );
        for (var fold = .22f; fold < .9f; fold += .26f)
            cut.Shade.Taper(w * .09f, 3, $"{w * fold},-2 ~{w * fold * .82f},{tie * .55f} {w * fold * .3f},{tie}")
                .Taper(3, w * .07f, $"{w * fold * .3f},{tie} {w * fold * .5f},{-h + 6}");
        return cut.Flame.Line(4, $"0,{tie + 6} {w * .31f},{tie - 2}");
    }

    /// <summary>A row of swags.</summary>
    public static Cut Pelmet(float w = 460, int swags = 3)
    {
        var cut = new Cut();
        var step = w / swags;
        for (var x = -w / 2; x < w / 2 - 1; x += step)
            cut.Accent.Shape($"{x},0 {x + step},0 {x + step},-26 ~{x + step / 2},-74 {x},-26")
                .Shade.Line(4, $"{x + 4},-12 ~{x + step / 2},-48 {x + step - 4},-12");
        return cut;
    }

    /// <summary>Both curtains of a window, on their rod.</summary>
    public static Cut Drapes(float w = 460, float h = 640) =>
        new Cut()
            .Put(Drape(w * .34f, h), -w / 2)
            .Put(Drape(w * .34f, h), w / 2, flip: true)
            .Put(Pelmet(w))
            .Body.Line(10, $"{-w / 2 - 20},2 {w / 2 + 20},2")
            .Oval(-w / 2 - 28, 2, 11)
            .Oval(w / 2 + 28, 2, 11);
}
