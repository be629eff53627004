/*
 * Draws the masks and a crowd made of them. Laughing and Weeping first lay down ribbons, horns or
 * a crown, then put Blank over their roots, and last cut the eyes and mouth. Crowd picks between
 * these two, mutes them and sets them out in rows.
 */
namespace Lantern.Art;

/// <summary>The company as the curtain shows it. Each mask lies round its 0,0 and is about 220 high.</summary>
public static class Ep3Masks
{
    public static Cut Laughing(bool horned = false)
    {
        var mask = horned ? new Cut().Pair(new Cut().Flame.Taper(34, 2, "46,80 ~92,110 ~100,150 76,176")) : Ribbons();
        return mask.Put(Blank())
            .Pair(new Cut().Deep.Shape("14,22 ~36,48 64,28 ~38,32").Taper(2, 8, "12,52 ~38,78 68,56").Accent.Oval(54, -6, 15))
            .Deep.Shape("-58,-24 ~0,-42 58,-24 ~36,-70 ~0,-88 ~-36,-70")
            .Pale.Shape("-44,-32 ~0,-42 44,-32 38,-44 ~0,-54 -38,-44");
    }

    public static Cut Weeping(bool crowned = false)
    {
        var mask = crowned ? new Cut().Flame.Shape("-64,70 -84,150 -40,120 0,170 40,120 84,150 64,70") : Ribbons();
        return mask.Put(Blank())
            .Pair(new Cut().Deep.Shape("16,40 ~42,34 62,12 ~34,16").Taper(8, 2, "10,76 ~34,56 68,42").Accent.Shape("46,10 ~55,-24 ~46,-36 ~38,-24"))
            .Deep.Shape("-40,-80 ~-28,-46 ~0,-34 ~28,-46 40,-80 ~0,-68");
    }

    /// <summary>The reader's: the one that the old man hands over.</summary>
    public static Cut Still() => new Cut().Put(Items.Mask(), 0, -114, 2.2f);

    /// <summary>Faces that press into the cloth from behind, row above row.</summary>
    public static Cut Crowd(int columns, int rows)
    {
        // The fixed seed gives the same crowd for the same columns and rows. Each face draws its
        // numbers in a set order, so one more draw would change all that follow.
        var random = new Random(5);
        return new Cut().Repeat(columns * rows, (cut, i) =>
        {
            var face = (random.Next(2) == 0 ? Laughing() : Weeping()).Muted();
            // Odd rows are shifted by half a column, and the .5 centres both kinds together: with
            // 4 columns, even rows run from -1.75 to 1.25 and odd ones from -1.25 to 1.75.
            var (column, row) = (i % columns - (columns - .5f) / 2, i / columns);
            cut.Put(face, (column + row % 2 * .5f) * 150, row * 160 + random.Next(-20, 20), .52f + random.NextSingle() * .16f, random.Next(-18, 18));
        });
    }

    static Cut Ribbons() => new Cut().Pair(new Cut().Flame.Taper(9, 2, "72,40 ~104,10 ~90,-40 112,-96"));

    static Cut Blank() =>
        new Cut()
            .Pale.Shape("~0,108 ~62,92 ~82,30 ~66,-50 ~30,-100 ~0,-112 ~-30,-100 ~-66,-50 ~-82,30 ~-62,92")
            .Shade.Shape("20,106 ~62,92 ~82,30 ~66,-50 ~30,-100 6,-112 ~48,-50 ~64,30")
            .Shape("2,34 14,-16 -10,-18 2,-10");
}
