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
}
