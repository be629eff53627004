/*
 * Draws the den's furniture and fittings, from the bunks to the ship's wheel in its ropes. The
 * larger pieces are put together from parts placed on a grid or turned about a hub. PaperLantern
 * and LashedWheel take a number that moves them: the length of the cord, and the degrees by which
 * wheel and loosened ropes have turned.
 */
namespace Lantern.Art;

/// <summary>The furnishings of the den and of its back room.</summary>
public static class Ep5Den
{
    /// <summary>A tier of bunks seen from the side, each with its sleeper.</summary>
    public static Cut Bunks(int across, int high)
    {
        // Width and height of one bunk. Sleeper and Valance are drawn to fit them with numbers of
        // their own, and wouldn't follow a change here.
        const int Long = 210,
            Tier = 140;
        var bunks = new Cut();
        // Counts bunks row by row from the bottom left. With 3 across, number 4 is the second in
        // the second tier, at 224,170. If either count is zero, the loop doesn't run and nothing
        // is divided.
        for (var i = 0; i < across * high; i++)
            bunks.Put(Sleeper(i), i % across * Long + 14, i / across * Tier + 30);
        // Posts and shelves come after the sleepers, to hide their edges. There is one more of
        // each than there are bunks, to close the far side and the top. The valances go last and
        // hang from the shelf above.
        return bunks
            .Body.Repeat(across + 1, (cut, i) => cut.Box(i * Long - 8, 0, 16, high * Tier + 40))
            .Repeat(high + 1, (cut, i) => cut.Box(-20, i * Tier + 12, across * Long + 40, 20))
            .Repeat(across * high, (cut, i) => cut.Put(Valance(), i % across * Long, (i / across + 1) * Tier + 14));
    }

    /// <summary>
    /// The origin is the point it hangs from, and drop is the length of the cord. The lantern is
    /// drawn below its own origin and then lowered as a whole, together with its light.
    /// </summary>
    public static Cut PaperLantern(float drop) =>
        new Cut()
            .Line(3, (0, 0), (0, -drop))
            .Put(
                new Cut()
                    .Accent.Oval(0, -46, 52, 44)
                    .Flame.Oval(0, -46, 16, 34)
                    .Shade.Ring(0, -46, 34, 2, 43)
                    .Body.Box(-20, -6, 40, 9)
                    .Box(-20, -95, 40, 9)
                    .Taper(3, 10, "0,-95 0,-140")
                    .Lamp(0, -46, 170, .5f),
                0,
                -drop
            );

    public static Cut Divan() =>
        new Cut()
            .Box(-190, 40, 380, 30)
            .Box(-176, 0, 22, 44)
            .Box(154, 0, 22, 44)
            .Taper(26, 14, "-176,60 ~-186,140 -226,190")
            .Accent.Box(-170, 68, 350, 22, 10)
            .Oval(-130, 122, 52, 40);

    /// <summary>
    /// Also held by the dead man in Ep5CityPeople, so its origin matters there as well.
    /// </summary>
    public static Cut Pipe() => new Cut().Line(5, "-10,0 110,26").Box(84, 22, 20, 22, 6).Flame.Oval(94, 45, 8, 4);

    public static Cut Salts() =>
        new Cut()
            .Tone(.5f)
            .Shape("-12,70 -12,58 ~-32,44 ~-30,12 -18,0 18,0 ~30,12 ~32,44 12,58 12,70")
            .Pale.Box(-22, 8, 44, 22, 6)
            .Flame.Box(-15, 66, 30, 8)
            .Shape("0,72 12,88 0,104 -12,88")
            .Slit.Line(2, "-22,36 -14,50");

    /// <summary>The bow of a boat, stood on end for a chair.</summary>
    public static Cut BowChair() =>
        new Cut()
            .Shape("-170,0 ~-186,260 ~-120,470 0,610 ~120,470 ~186,260 170,0")
            .Box(-9, 590, 18, 60, 6)
            .Tone(.72f)
            .Shape("-146,16 ~-162,260 ~-100,456 0,574 ~100,456 ~162,260 146,16")
            .Shade.Line(4, "0,16 0,570")
            .Line(3, "-56,16 ~-62,300 0,570")
            .Line(3, "56,16 ~62,300 0,570")
            .Line(3, "-106,16 ~-114,300 0,570")
            .Line(3, "106,16 ~114,300 0,570")
            .Body.Box(-160, 92, 320, 20)
            .Box(-96, 470, 192, 12);

    /// <param name="given">By how many degrees the ropes have given way.</param>
    public static Cut LashedWheel(float given = 0) =>
        new Cut()
            .Shape("-44,0 -22,330 22,330 44,0")
            .Put(
                Carvings
                    .Wreath(10, _ => new Cut().Box(-6, 0, 12, 210).Oval(0, 96, 11, 24).Oval(0, 226, 12, 30))
                    .Ring(0, 0, 172, 30)
                    .Oval(0, 0, 40)
                    .Flame.Ring(0, 0, 172, 3)
                    .Oval(0, 0, 16),
                0,
                330,
                turn: given - 14
            )
            .Accent.Line(7, $"{150 + 2.4f * given},{190 + 2.6f * given} 210,0")
            .Line(7, $"{140 + 2.4f * given},{196 + 2.6f * given} ~{150 + 3 * given},100 204,0")
            .Put(new Cut().Accent.Line(7, "132,-144 166,-116").Line(7, "124,-132 158,-106"), 0, 330, turn: given)
            .Body.Ring(208, 10, 14, 6);

    /// <summary>
    /// Runs from x 8 to 202, exactly the space between two posts that are 16 wide and 210 apart.
    /// The same outline is laid down twice, first the cloth and then the shading.
    /// </summary>
    static Cut Valance() =>
        new Cut().Accent.Shape("8,0 202,0 202,-70 ~180,-26 ~110,-12 ~30,-18 8,-36").Shade.Shape("8,0 202,0 202,-70 ~180,-26 ~110,-12 ~30,-18 8,-36");

    /// <summary>
    /// The number varies the hips and knees so that neighbours differ, and the same bunk keeps its
    /// shape: number 3 gives heights of 34 and 35, number 0 gives 26 and 30.
    /// </summary>
    static Cut Sleeper(int number) =>
        new Cut()
            .Shape($"4,0 ~20,30 ~50,42 ~86,{26 + number % 2 * 8} ~128,{30 + number * 13 % 34} ~160,18 176,34 184,0")
            .Oval(28, 50, 17, 19)
            .Line(3, "40,44 84,62")
            .Oval(84, 66, 5)
            .Pale.Shape("30,64 ~42,58 50,50 43,47 ~38,36 28,38")
            .Deep.Line(1.6f, "34,53 41,53");
}
