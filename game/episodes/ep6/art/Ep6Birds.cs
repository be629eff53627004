/*
 * Draws the birds by the number of their cage: Of chooses one, and passes on whether it sings. All
 * but the nightjar start from Bird, which builds legs, tail, body and head from a few measures,
 * and then get their own markings. Those are placed in Bird's units, so Sized comes last in the
 * chain. Numbers outside 1 to 9 give the magpie.
 */
namespace Lantern.Art;

/// <summary>The nine birds of the manor. Each stands on its 0,0 and faces right.</summary>
public static class Ep6Birds
{
    /// <param name="number">That of its cage, from 1 to 9.</param>
    public static Cut Of(int number, bool sings = false) =>
        number switch
        {
            1 => Linnet(sings),
            2 => Bullfinch(sings),
            3 => Starling(sings),
            4 => Bird(paper => paper.Flame, sings, plump: 17, tail: 44).Sized(.85f),
            5 => Bird(paper => paper.Body, sings, plump: 23, tail: 30, cock: -95, beak: 15).Sized(.6f),
            6 => Jackdaw(sings),
            7 => Nightjar(sings),
            8 => Dove(sings),
            _ => Magpie(sings),
        };

    static Cut Linnet(bool sings) => Bird(paper => paper.Body, sings, plump: 18, tail: 40).Accent.Oval(16, 67, 6, 4).Oval(14, 38, 7, 9).Sized(.85f);

    static Cut Bullfinch(bool sings) => Bird(paper => paper.Body, sings, plump: 27, tail: 34, beak: 8).Accent.Oval(11, 29, 18, 20);

    /// <summary>
    /// The remainder scatters the spots: x runs -10, 1, 12, -3, 8 and so on, within -10 to 15,
    /// while y climbs from 20 to 44.
    /// </summary>
    static Cut Starling(bool sings) =>
        Bird(paper => paper.Body, sings, plump: 17, tail: 26, beak: 24).Pale.Repeat(9, (spots, i) => spots.Oval(-10 + i * 11 % 26, 20 + i * 3, 1.4f));

    static Cut Jackdaw(bool sings) =>
        Bird(paper => paper.Body, sings, plump: 21, tail: 38, beak: 17)
            .Body.Shape("4,64 -4,80 8,72 8,86 16,70")
            .Shape("-14,42 -32,52 -22,38 -38,38 -20,28")
            .Tone(.4f)
            .Oval(6, 54, 6, 9)
            .Sized(1.15f);

    /// <summary>
    /// Lies flat and has a shape of its own, so singing changes only the beak, whose tip goes from
    /// 48,16 to 56,4.
    /// </summary>
    static Cut Nightjar(bool sings) =>
        new Cut()
            .Shape("-58,8 ~-20,26 ~16,38 ~38,32 52,20 ~36,8 ~10,0 ~-20,2")
            .Shape(sings ? "36,14 56,4 40,6" : "36,14 48,16 40,8")
            .Slit.Repeat(5, (bars, i) => bars.Line(1.6f, (-30 + i * 10, 8), (-25 + i * 10, 18 + i * 2)))
            .Pale.Line(2, "24,27 ~30,24 36,26");

    static Cut Dove(bool sings) =>
        Bird(paper => paper.Pale, sings, plump: 24, tail: 40, cock: -12, beak: 9)
            .Body.Line(2, "30,56 ~40,48 44,34")
            .Oval(46, 48, 6, 2.5f)
            .Oval(37, 39, 5, 2.5f)
            .Sized(1.1f);

    static Cut Magpie(bool sings) =>
        Bird(paper => paper.Body, sings, plump: 19, tail: 88, cock: 22, beak: 17).Pale.Oval(5, 22, 12, 9).Shape("4,46 ~-12,40 -22,26 ~-4,34").Sized(1.1f);

    /// <param name="cock">Degrees by which its tail hangs; below 0 it is cocked.</param>
    static Cut Bird(Func<Cut, Cut> paper, bool sings, float plump, float tail, float cock = 14, float beak = 11)
    {
        // The beak is two halves that part in song. With a beak of 11 the tips lie at 23,0 and
        // 22,-1 when shut, and at 23,8 and 22,-9 when open.
        var head = paper(new Cut())
            .Oval(0, 0, 13)
            .Body.Shape($"10,6 {12 + beak},{(sings ? 8 : 0)} 10,-1")
            .Shape($"10,1 {11 + beak},{(sings ? -9 : -1)} 9,-6")
            .Pale.Oval(4, 3, 3.6f)
            .Deep.Oval(5, 3, 2);
        var bird = new Cut()
            .Line(2, "-4,0 -2,14")
            .Line(2, "6,0 4,14")
            .Put(paper(new Cut()).Shape($"4,8 {-tail},5 {5 - tail},0 {-tail},-5 4,-8"), -14, 22, turn: cock)
            .Put(paper(new Cut()).Oval(0, 0, 28, plump), 0, 32, turn: 42);
        // The result is dropped on purpose: the shape is added to bird itself. It goes on before
        // the head, which is laid over it.
        if (sings)
            paper(bird).Shape("4,40 ~-12,70 -40,82 -32,68 -42,64 -30,56 -36,48 -14,32");
        // The turn that lowers the tail on the left lifts the beak on the right, so a singing bird
        // throws its head up by 28 degrees.
        return bird.Put(head, 15, 57, turn: sings ? 28 : 0);
    }
}
