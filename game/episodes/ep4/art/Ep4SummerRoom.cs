namespace Lantern.Art;

/// <summary>What is left in the child's room.</summary>
public static class Ep4SummerRoom
{
    /// <summary>How high the hands of the cuckoo clock turn.</summary>
    public const float Axle = 54;

    /// <summary>Without its hands. When it has struck, its door stands open, and the spring hangs out.</summary>
    public static Cut CuckooClock(bool struck = false)
    {
        var clock = new Cut()
            .Line(2.4f, "-20,0 -20,-80")
            .Line(2.4f, "14,0 14,-120")
            .Oval(-20, -94, 9, 20)
            .Oval(14, -134, 9, 20)
            .Put(Ep4Clocks.CuckooCase(), 0, Axle, .22f);
        return struck
            ? clock.Deep.Box(-10, Axle + 54, 20, 24, 8).Flame.Line(2.4f, $"0,{Axle + 66} 14,{Axle + 60} 4,{Axle + 52} 18,{Axle + 46} 8,{Axle + 38}")
            : clock;
    }

    public static Cut HourHand() => new Cut().Deep.Line(4, "0,0 0,22");

    public static Cut MinuteHand() => new Cut().Deep.Line(3, "0,0 0,32");

    /// <summary>A window down to the floor; open, its wings have swung in and its curtain flies.</summary>
    public static Cut Casement(bool open)
    {
        var window = new Cut().Box(-170, 0, 340, 640).Sky.Box(-154, 10, 308, 614).AtNight().Pale.Oval(-60, 530, 40).Body;
        var wing = open
            ? new Cut().Line(12, "154,10 230,-30 230,660 154,624").Repeat(4, (cut, i) => cut.Line(6, $"154,{130 + i * 124} 230,{108 + i * 138}"))
            : new Cut().Box(0, 0, 8, 630).Repeat(4, (cut, i) => cut.Box(0, 130 + i * 124, 154, 7));
        var curtain = open
            ? "-190,650 -90,650 ~-190,480 ~-380,390 -520,400 ~-470,330 -480,280 ~-300,300 ~-200,450"
            : "-190,650 -100,650 ~-130,420 ~-170,220 -190,60 -240,70 ~-196,300";
        return window
            .Repeat(9, (cut, i) => cut.Box(i * 34 - 140, 10, 8, 110))
            .Box(-154, 116, 308, 12)
            .Pair(wing)
            .Tone(.5f)
            .Shape(curtain)
            .Body.Line(9, "-210,652 200,652");
    }

    /// <summary>The flame leans away from the window; blown out, it leaves a thread of smoke.</summary>
    public static Cut NightLight(bool lit)
    {
        var stand = new Cut()
            .Line(8, "0,30 0,170")
            .Pair(new Cut().Line(7, "0,44 ~26,30 40,0"))
            .Oval(0, 100, 9, 16)
            .Oval(0, 172, 38, 6)
            .Pale.Box(-8, 176, 16, 54);
        return lit ? stand.Flame.Shape("~2,232 ~6,246 -20,274 ~-12,244") : stand.Taper(3, 1, "0,232 ~-14,256 ~-40,262 ~-56,290 -90,300");
    }

    /// <summary>Painted on the wall, round its 0,0.</summary>
    public static Cut PaintedSun() =>
        new Cut()
            .Repeat(16, (cut, i) => cut.Put(new Cut().Taper(44, 2, i % 2 == 0 ? "0,130 0,330" : "0,130 ~12,180 ~-10,220 4,270"), turn: i * 22.5f))
            .Oval(0, 0, 140)
            .Tone(-.2f)
            .Ring(0, 0, 124, 3)
            .Pair(new Cut().Tone(-.2f).Line(6, "24,26 ~50,10 76,26"))
            .Line(6, "-34,-56 ~0,-68 34,-56");
}
