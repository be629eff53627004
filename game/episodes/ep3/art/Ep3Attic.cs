namespace Lantern.Art;

/// <summary>The attic of the house beyond the fog.</summary>
public static class Ep3Attic
{
    /// <summary>Its lid is up, its keys are at the left; the fourth of them stands higher than the rest.</summary>
    public static Cut GrandPiano() =>
        new Cut()
            .Taper(34, 13, "-190,160 -190,8")
            .Taper(34, 13, "240,160 240,8")
            .Taper(26, 11, "-20,160 -20,14")
            .Line(5, "-126,150 -126,30")
            .Line(5, "-106,150 -106,30")
            .Box(-144, 22, 52, 12)
            .Shape("-290,140 270,140 ~296,190 270,232 -150,232 -160,206 -290,206")
            .Shape("-146,234 ~40,400 ~150,470 ~230,474 ~280,440 276,408 ~180,372 ~40,296")
            .Line(7, "190,232 170,400")
            .Line(8, "-150,232 -122,310")
            .Flame.Line(3, "-140,218 268,218")
            .Pale.Repeat(8, (cut, i) => cut.Box(-284 + i * 18, i == 3 ? 186 : 172, 16, 32))
            .Deep.Repeat(7, (cut, i) => cut.Box(-271 + i * 18, 190, i is 2 or 3 ? 0 : 8, 16));

    /// <summary>The lid lies beside the hole, from which the ladder stands up in the light of the corridor.</summary>
    public static Cut Hatch() =>
        new Cut()
            .Shape("-150,0 150,0 112,66 -112,66")
            .Lift.Shape("-160,0 -122,66 -300,66 -380,0")
            .Slit.Line(2, "-172,22 -364,22")
            .Line(2, "-184,44 -338,44")
            .Flame.Shape("-128,8 128,8 96,58 -96,58")
            .Body.Line(14, "-56,20 -56,250")
            .Line(14, "56,20 56,250")
            .Repeat(3, (cut, i) => cut.Line(10, $"-56,{76 + i * 64} 56,{76 + i * 64}"));

    /// <summary>The violinist's page, which has kept the shape of a tube.</summary>
    public static Cut SpentSheet() =>
        new Cut()
            .Pale.Taper(18, 24, "-56,16 56,20")
            .Shade.Line(2, "-52,21 48,27")
            .Line(2, "-52,11 48,13")
            .Deep.Repeat(4, (cut, i) => cut.Oval(-38 + i * 22, 15 + i % 2 * 6, 5, 3.5f))
            .Oval(56, 20, 4, 12);

    /// <summary>A tower of them, each with a fresh label.</summary>
    public static Cut Trunks() =>
        new Cut()
            .Put(Trunk(330, 140))
            .Put(Trunk(270, 120), 16, 142, turn: 1)
            .Put(Trunk(220, 104), -14, 264, turn: -3)
            .Put(Trunk(150, 76), 8, 370, turn: 4)
            .Accent.Box(-34, 448, 84, 56, 6)
            .Body.Box(-40, 494, 96, 14, 4);

    /// <summary>A painted sun from some old play; it rests on its lowest rays.</summary>
    public static Cut StageSun() =>
        new Cut()
            .Repeat(14, (sun, i) => sun.Put(new Cut().Taper(46, 2, "0,90 ~12,140 ~-8,170 4,210"), 0, 200, turn: i * 360f / 14))
            .Tone(.2f)
            .Oval(0, 200, 112)
            .Body.Line(6, "-66,224 ~-42,208 -18,224")
            .Line(6, "66,224 ~42,208 18,224")
            .Line(5, "0,214 ~12,176 -4,172")
            .Line(6, "-30,138 ~0,148 30,138");

    /// <summary>A whole wheel of a web, about its 0,0.</summary>
    public static Cut Web(float radius = 260)
    {
        const int spokes = 13;
        var web = new Cut();
        for (var spoke = 0; spoke < spokes; spoke++)
        {
            web.Line(1.8f, (0, 0), At(spoke, radius * 1.2f));
            for (var ring = 1; ring < 9; ring++)
            {
                var reach = radius * ring / 8;
                if ((spoke * 5 + ring * 3) % 17 != 0)
                    web.Line(1.3f, At(spoke, reach), At(spoke + .5f, reach * .93f), At(spoke + 1, reach));
            }
        }
        return web;

        static (float, float) At(float spoke, float reach) => (reach * MathF.Cos(spoke * MathF.Tau / spokes), reach * MathF.Sin(spoke * MathF.Tau / spokes));
    }

    static Cut Trunk(float w, float h) =>
        new Cut()
            .Box(-w / 2, 0, w, h, 12)
            .Lift.Box(-w * .34f, 0, 14, h)
            .Box(w * .3f, 0, 14, h)
            .Slit.Line(2, $"{-w / 2},{h * .72f} {w / 2},{h * .72f}")
            .Flame.Box(-7, h * .6f, 14, 18, 3)
            .Put(new Cut().Pale.Box(-22, -14, 44, 28).Shade.Box(-15, 2, 30, 4).Box(-15, -7, 20, 4), -w * .16f, h * .3f, turn: w % 17 - 8);
}
