namespace Lantern.Art;

/// <summary>What is carried in episode 5 only.</summary>
public static class Ep5Items
{
    /// <param name="flame">Its pictures while it burns are numbered from 1.</param>
    public static Cut PieceOfBlanket(int flame = 0)
    {
        var cut = new Cut()
            .Accent.Shape("-40,10 -22,2 -8,12 10,0 38,10 ~30,36 36,62 18,56 4,68 -14,58 -34,66 ~-30,36")
            .Shade.Line(5, "-34,24 34,24")
            .Line(2, "-32,34 32,34");
        return flame == 0
            ? cut
            : cut
                .Deep.Shape("-34,66 -14,58 4,68 18,56 36,62 32,46 -31,48")
                .Flame.Shape("-30,56 ~-34,78 -22,96 -14,78 ~-6,96 4,116 ~14,92 20,80 30,94 ~36,74 30,54 ~0,62");
    }
}
