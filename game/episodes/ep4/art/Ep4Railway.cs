namespace Lantern.Art;

/// <summary>The branch line: its compartment, and the viaduct below the house.</summary>
public static class Ep4Railway
{
    /// <summary>From the side, for somebody who looks to the right.</summary>
    public static Cut Seat() =>
        new Cut()
            .Shape("-190,0 50,0 50,70 -100,70 -110,470 ~-150,510 -190,490")
            .Accent.Box(-110, 62, 186, 56, 24)
            .Shape("-128,100 -54,110 ~-52,220 ~-78,320 ~-62,400 ~-90,452 -128,456")
            .Repeat(5, (cut, i) => cut.Shade.Oval(-96, 150 + i * 62, 6));

    /// <summary>Reaches to the right from a wall.</summary>
    public static Cut Rack() => new Cut().Line(8, "0,0 330,14").Line(6, "0,-110 ~110,-30 300,10").Put(Volute(26, 5), 44, -60).Flame.Oval(334, 14, 9);

    /// <summary>Hangs from its 0,0.</summary>
    public static Cut Blind(float drop) => new Cut().Box(-176, -drop, 352, drop).Deep.Box(-176, -drop, 352, 12);

    public static Cut MantelClock() =>
        new Cut().Shape("-110,0 110,0 110,20 ~70,44 ~54,110 ~0,140 ~-54,110 ~-70,44 -110,20").Put(Ep4House.StoppedClock(40), 0, 84);

    /// <summary>Hangs from its 0,0.</summary>
    public static Cut Watch(float drop) =>
        new Cut()
            .Line(2.4f, $"0,0 0,{-drop}")
            .Oval(0, -drop - 18, 22)
            .Flame.Ring(0, -drop - 18, 17, 3)
            .Line(2, $"-5,{-drop - 8} 0,{-drop - 18} 9,{-drop - 18}");

    public static Cut TelegraphPole() =>
        new Cut().Box(-6, 0, 12, 430).Repeat(2, (cut, i) => cut.Box(-50, 350 + i * 40, 100, 7).Pair(new Cut().Oval(42, 364 + i * 40, 5, 9)));

    /// <summary>Hangs from its rails, and begins at its 0,0.</summary>
    public static Cut Viaduct(int arches) =>
        new Cut().Repeat(arches, (cut, i) =>
            cut.Put(new Cut().Shape("-1,0 171,0 171,-420 150,-420 154,-110 ~134,-56 ~85,-34 ~36,-56 16,-110 20,-420 -1,-420"), i * 170)
        );
}
