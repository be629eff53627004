namespace Lantern.Art;

/// <summary>The house from close by, and what stands round it.</summary>
public static class ManorGrounds
{
    /// <summary>The same house as from afar, near enough to count its slates and slats.</summary>
    public static Cut NearManor() =>
        Hilltop
            .Manor()
            .Shade.Repeat(8, (cut, i) => cut.Put(Slats(), (i % 4 - 1.5f) * 66 + (i % 4 < 2 ? -130 : 112), 30 + i / 4 * 104))
            .Put(Slats(), 316, 260)
            .Put(Slats(), -46, 216)
            .Put(Slats(), 42, 216)
            .Repeat(12, (cut, i) => cut.Put(Slates(i % 2), i < 6 ? -256 : 116, 240 + i % 6 * 22))
            .Repeat(4, (cut, i) => cut.Put(Quoins(i == 0 ? 11 : 18), new[] { -285, -113, 110, 366 }[i], flip: i > 1))
            .Shape("-288,230 -114,230 -114,208 -288,216")
            .Shape("110,230 258,230 258,208 110,208")
            .Shape("110,0 134,0 132,230 110,230")
            .Box(-113, 196, 223, 5)
            .Box(-114, 312, 223, 5)
            .Box(260, 230, 108, 5);

    /// <summary>A stone post with a ball on it.</summary>
    public static Cut Pier(float h = 520) =>
        new Cut().Box(-46, 0, 92, h).Box(-58, 0, 116, 70).Box(-62, h, 124, 22).Shape($"-40,{h + 20} 40,{h + 20} 12,{h + 54} -12,{h + 54}").Oval(0, h + 82, 36);

    /// <summary>The gate between terrace and yard: one wing open, under an iron bow.</summary>
    public static Cut SideGate() =>
        new Cut()
            .Put(Pier(470), -170, 0, .9f)
            .Put(Pier(470), 170, 0, .9f)
            .Body.Line(9, "-130,400 ~-90,500 ~0,540 ~90,500 130,400")
            .Put(Ironwork.Palmette(30, 7), 0, 540)
            .Body.Repeat(4, (cut, i) => cut.Line(6, (124 - i * 20, 4), (124 - i * 20, 380 - i * 18)))
            .Line(7, "130,310 60,280")
            .Line(7, "130,50 60,60");

    /// <summary>Sheets that were hung out before the servants left; the line runs to the right from its 0,0.</summary>
    public static Cut Sheets() =>
        new Cut()
            .Line(3, "0,0 ~330,-34 720,-20")
            .Pale.Shape("40,-6 ~170,-26 310,-33 ~322,-170 350,-320 ~270,-308 ~170,-330 66,-312 ~56,-150")
            .Shape("340,-34 ~480,-36 620,-27 ~630,-150 664,-286 ~560,-300 ~470,-286 384,-306 ~358,-170")
            .Shade.Taper(2, 12, "110,-22 ~124,-170 140,-322")
            .Taper(2, 8, "250,-34 ~254,-170 282,-306")
            .Taper(2, 12, "430,-38 ~446,-160 474,-284")
            .Taper(2, 7, "570,-34 ~580,-160 604,-290")
            .Body.Line(6, "46,4 48,-20")
            .Line(6, "304,-22 304,-46")
            .Line(6, "346,-22 348,-46")
            .Line(6, "614,-16 614,-40");

    static Cut Slats() => new Cut().Lift.Repeat(8, (cut, i) => cut.Box(-15, 9 + i * 6.6f, 30, 1.2f)).Deep.Box(-24, -5, 48, 5).Shape("-25,67 25,67 0,79");

    static Cut Slates(int shift) =>
        new Cut().Shade.Repeat(7, (cut, i) => cut.Line(1.2f, $"{i * 18 + shift * 9},8 ~{i * 18 + shift * 9 + 9},0 {i * 18 + shift * 9 + 18},8"));

    static Cut Quoins(int count) => new Cut().Lift.Repeat(count, (cut, i) => cut.Box(0, i * 20, 12 + i % 2 * 9, 17));
}
