/*
 * Draws the things carried in this episode, among them the mask whole but cracked, in single
 * pieces, and in pieces drifting together. Fragment cuts each piece out of the one drawing in
 * Items.Mask, so a change there shows in the pieces too. MaskPiece centres and enlarges a piece,
 * while MaskPieces leaves them in the mask's own coordinates, where they meet when apart is 0.
 */
using SkiaSharp;

namespace Lantern.Art;

/// <summary>What is carried in episode 8 only.</summary>
public static class Ep8Items
{
    public static Cut Poster() =>
        new Cut()
            .Pale.Shape("-38,2 38,0 40,102 -36,104")
            .Accent.Box(-33, 84, 69, 2)
            .Oval(1, 57, 25)
            .Put(Pictures.Lettering("LANTERN HOUSE", 7.2f, dark: true), 1.5f, 90)
            .Put(Ep8Child.Lantern().Unlit(), 1, 80, .33f)
            .Pair(new Cut().Put(Animals.Crow(), 25, 32, .28f, flip: true))
            .Put(Pictures.Lettering("SATURDAY", 11.5f, dark: true), 0, 19)
            .Put(Pictures.Lettering("once only", 9, dark: true), 0, 9);

    /// <summary>
    /// The four small teeth are 10 wide and 11 apart: the first spans -10 to 0, the last 23 to 33,
    /// just short of the fang at 34.
    /// </summary>
    public static Cut Jaw() =>
        new Cut()
            .Pale.Shape("-48,84 -36,70 -26,80 ~-20,46 ~10,36 46,40 ~46,22 ~0,12 ~-40,26")
            .Repeat(4, (cut, i) => cut.Shape($"{-10 + i * 11},36 {-5 + i * 11},52 {i * 11},36"))
            .Shape("34,38 ~42,56 40,72 ~48,54 46,38")
            .Deep.Taper(12, 6, "-44,78 ~-38,30 ~0,15 44,24");

    /// <summary>
    /// The two ovals at 22,82 share a centre and have to be moved together.
    /// </summary>
    public static Cut Quill() =>
        new Cut()
            .Shape("-26,22 ~-18,62 ~14,92 46,104 ~38,70 22,62 28,56 ~4,30")
            .Pale.Taper(6, 1.5f, "-40,4 ~-4,52 40,98")
            .Accent.Shape("-46,-2 -34,6 -39,12")
            .Flame.Oval(22, 82, 9, 10)
            .Accent.Oval(22, 82, 4.5f)
            .Body.Line(1.5f, "-30,18 ~-16,14 -6,16")
            .Pale.Shape("-8,16 0,23 26,19 24,4 -2,8")
            .Shade.Line(1.5f, "4,16 20,13");

    /// <summary>The mouth, the left eye, the right eye.</summary>
    public static Cut MaskPiece(int number) =>
        number switch
        {
            1 => new Cut().Put(Fragment(1), 0, 13, 1.6f),
            2 => new Cut().Put(Fragment(2), 33, -57, 1.5f),
            _ => new Cut().Put(Fragment(3), -33, -57, 1.5f),
        };

    /// <summary>The three, about to meet.</summary>
    /// <param name="apart">From 0, where they fit, to 1.</param>
    public static Cut MaskPieces(float apart) =>
        new Cut()
            .Put(Fragment(1), 8 * apart, -46 * apart, turn: -12 * apart)
            .Put(Fragment(2), -44 * apart, 0, turn: 16 * apart)
            .Put(Fragment(3), 48 * apart, 14 * apart, turn: -10 * apart);

    /// <summary>
    /// The cracks run through the same points as the borders in Fragment, such as 0,46 where all
    /// three pieces meet; change both together.
    /// </summary>
    public static Cut BrokenMask() => Items.Mask().Body.Line(1.2f, "2,102 -3,78 3,60 0,46").Line(1.2f, "-34,44 -16,38 0,46 18,36 34,42");

    /// <summary>What lies of the mask within its cracks.</summary>
    static Cut Fragment(int number)
    {
        // Any number but 1 or 2 gives the third piece.
        using var within = Outline.Closed(
            number switch
            {
                1 => "-36,44 -16,38 0,46 18,36 36,42 30,-4 -30,-4",
                2 => "2,110 -3,78 3,60 0,46 -16,38 -34,44 -60,40 -60,110",
                _ => "2,110 -3,78 3,60 0,46 18,36 34,42 60,40 60,110",
            }
        );
        var piece = new Cut();
        // AddRange runs the lazy query at once, while `within` is not yet disposed. Op returns
        // null when it fails; the empty path put in its place is then filtered out, like scraps
        // that lie wholly outside the piece.
        piece.Scraps.AddRange(
            Items.Mask().Scraps.Select(scrap => scrap with { Path = scrap.Path.Op(within, SKPathOp.Intersect) ?? new() }).Where(scrap => !scrap.Path.IsEmpty)
        );
        return piece;
    }
}
