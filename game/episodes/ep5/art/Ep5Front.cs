/*
 * Builds the scenery of the sergeant's tale from Cuts that stand on or about y 0. Pieces made of
 * overlapping parts, such as the gun or the viaduct, end in Fuse, while the train does not, as its
 * smoke and lit panes keep shades of their own. Rifle also serves Ep5Inmates, where Recruit takes
 * the method itself as his Behind.
 */
namespace Lantern.Art;

/// <summary>What is left standing between the lines, in the sergeant's tale.</summary>
public static class Ep5Front
{
    public static Cut Wire(int posts)
    {
        var cut = new Cut();
        for (var i = 0; i < posts; i++)
        {
            // Crossed stakes stand 130 apart; their tops vary by i % 3 and i % 2, so the pattern
            // comes round again after six posts.
            var x = i * 130;
            cut.Line(7, $"{x - 30},-10 {x + 24 + i % 3 * 8},{110 + i % 2 * 24}").Line(7, $"{x + 34},-10 {x - 26},104");
            // Four coils fill the gap to the next post, at 20, 52, 84 and 116 past x. The last
            // post has no gap after it, so one post alone gets no wire.
            for (var loop = 0; loop < 4 && i < posts - 1; loop++)
                cut.Ring(x + 20 + loop * 32, 52 + (i + loop) % 3 * 7, 30, 1.8f, 38);
        }
        return cut.Fuse();
    }

    /// <summary>
    /// The trunk is drawn for a height of 400 and scaled as a whole; its longest splinter stands
    /// above that, at 430, so a height of 200 reaches 215.
    /// </summary>
    public static Cut Stump(float height) =>
        new Cut()
            .Put(
                new Cut()
                    .Shape("-44,-10 ~-24,50 ~-22,220 -30,400 -12,350 -4,430 6,340 18,372 ~16,200 ~24,50 50,-10")
                    .Taper(18, 3, "10,210 ~70,260 84,330")
                    .Taper(7, 1, "62,254 120,268")
                    .Taper(14, 4, "-16,270 -70,296 -84,250"),
                size: height / 400
            )
            .Fuse();

    /// <summary>
    /// The barrel is drawn level about its own 0,0 and only then raised and tilted, so the turn
    /// does not move the wheel. Twelve spokes, 30 degrees apart, share the rim's centre at 0,96.
    /// </summary>
    public static Cut Gun() =>
        new Cut()
            .Put(
                new Cut().Shape("-90,-32 110,-28 110,-22 330,-15 330,-21 346,-21 346,21 330,21 330,15 110,22 110,28 -90,32").Box(-40, -48, 190, 16),
                0,
                156,
                turn: 26
            )
            .Taper(30, 14, "0,120 -270,0")
            .Shape("40,110 70,110 44,270 20,262")
            .Ring(0, 96, 108, 15)
            .Oval(0, 96, 20)
            .Repeat(12, (cut, i) => cut.Put(new Cut().Box(-4, 0, 8, 104), 0, 96, turn: i * 30))
            .Fuse();

    /// <summary>A rifle stuck in the ground, with a cap on it.</summary>
    public static Cut Marker() => new Cut().Taper(4, 9, "0,-10 4,130").Shape("-2,120 10,120 18,196 -8,196").Put(Hat.Kepi.Front(), 4, 160, .9f, -10);

    /// <summary>
    /// Each bay is 120 wide but set 119 on from the last, so neighbours overlap by 1 and fuse
    /// without a seam. Three arches reach from -60 to 298.
    /// </summary>
    public static Cut Viaduct(int arches) =>
        new Cut()
            .Repeat(arches, (cut, i) => cut.Put(new Cut().Shape("-60,0 -46,0 -44,110 ~-30,146 ~0,158 ~30,146 44,110 46,0 60,0 60,184 -60,184"), i * 119))
            .Fuse();

    public static Cut LeaveTrain() =>
        new Cut()
            .Box(0, 4, 84, 26, 8)
            .Box(0, 4, 28, 42)
            .Box(66, 20, 10, 30)
            .Repeat(5, (cut, i) => cut.Tone(.3f).Oval(56 - i * 34, 64 + i * 9, 12 + i * 5, 8 + i * 2))
            .Repeat(4, (cut, i) => cut.Body.Box(-96 - i * 96, 4, 90, 38, 4).Flame.Repeat(4, (panes, pane) => panes.Box(-87 - i * 96 + pane * 20, 20, 12, 14)));

    public static Cut Rifle() => new Cut().Taper(11, 4, "-30,10 -44,190").Taper(3, 1, "-44,190 -48,240").Box(-56, 46, 40, 56, 10);
}
