namespace Lantern.Art;

/// <summary>What is carried in episode 8 only.</summary>
public static class Ep8Items
{
    public static Cut Poster() =>
        new Cut()
            .Pale.Shape("-38,2 38,0 40,102 -36,104")
            .Accent.Box(-30, 80, 62, 14)
            .Put(Items.Mask(), 1, 24, .5f)
            .Shade.Line(3, "-26,16 28,16")
            .Line(2, "-18,9 20,9");

    public static Cut Jaw() =>
        new Cut()
            .Pale.Shape("-48,84 -36,70 -26,80 ~-20,46 ~10,36 46,40 ~46,22 ~0,12 ~-40,26")
            .Repeat(4, (cut, i) => cut.Shape($"{-10 + i * 11},36 {-5 + i * 11},52 {i * 11},36"))
            .Shape("34,38 ~42,56 40,72 ~48,54 46,38")
            .Deep.Taper(12, 6, "-44,78 ~-38,30 ~0,15 44,24");

    public static Cut Quill() =>
        new Cut().Shape("-26,22 ~-18,62 ~14,92 46,104 ~38,70 22,62 28,56 ~4,30").Pale.Taper(6, 1.5f, "-40,4 ~-4,52 40,98").Accent.Shape("-46,-2 -34,6 -39,12");

    /// <summary>The mouth, the left eye, the right eye.</summary>
    public static Cut MaskPiece(int number) =>
        number switch
        {
            1 => new Cut().Pale.Shape("-46,74 -20,62 -2,80 22,60 46,72 ~32,30 ~0,8 ~-32,30").Body.Shape("-20,38 ~0,50 20,38 ~0,32"),
            2 => Brow(),
            _ => new Cut().Put(Brow(), flip: true).Accent.Shape("-6,42 2,42 -2,18"),
        };

    public static Cut BrokenMask() => Items.Mask().Shade.Line(2, "2,102 -3,78 3,60 0,46").Line(2, "-34,44 -16,38 0,46 18,36 34,42");

    static Cut Brow() =>
        new Cut().Pale.Shape("26,100 18,70 30,40 22,8 -2,18 -28,10 ~-36,50 ~-20,88").Body.Shape("-20,52 ~-4,63 12,47 ~-4,42").Line(3, "-22,70 ~-4,78 12,68");
}
