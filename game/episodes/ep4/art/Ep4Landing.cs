namespace Lantern.Art;

/// <summary>What stands on the landing and in the corridor beyond it.</summary>
public static class Ep4Landing
{
    /// <summary>The ironwork of the gable's clock from behind, so that it reads backwards. Round its 0,0.</summary>
    public static Cut GableClock(float r)
    {
        var front = Carvings
            .Wreath(12, hour => Lettering(ClockHands.Numerals[(hour + 11) % 12], r * .17f, dark: true).Raised(r * .73f))
            .Put(Carvings.Wreath(60, _ => new Cut().Box(-2, r * .91f, 4, r * .08f)))
            .Put(Carvings.Wreath(12, _ => new Cut().Box(-1.5f, 0, 3, r * .66f).Put(Palmette(r * .045f, 3), 0, r * .67f, turn: 180)))
            .Body.Ring(0, 0, r, 26)
            .Ring(0, 0, r * .91f, 5)
            .Ring(0, 0, r * .67f, 7)
            .Put(Ep4Clocks.HourHand(r * .58f), turn: -87)
            .Put(Ep4Clocks.MinuteHand(r * .88f), turn: 30);
        return new Cut().Put(front, flip: true);
    }

    /// <summary>Where the winding stairs come up through the floor: their post, and a rail round the lit well.</summary>
    public static Cut StairHead() =>
        new Cut()
            .Oval(0, 0, 190, 56)
            .Flame.Oval(0, 0, 176, 46)
            .Repeat(6, (treads, i) => treads.Tone(.1f + i * .1f).Shape($"0,0 {Rim(i * .26f)} {Rim(i * .26f + .1f)} {Rim(i * .26f + .2f)}"))
            .Body.Box(-11, 0, 22, 250)
            .Oval(0, 262, 19)
            .Repeat(13, (rail, i) => rail.Box(182 * float.CosPi(i / 12f) - 2.5f, 50 * float.SinPi(i / 12f), 5, 150))
            .Line(10, "-182,150 ~-128,185 ~0,200 ~128,185 182,150")
            .Oval(-182, 162, 13)
            .Oval(182, 162, 13);

    public static Cut Chest() =>
        new Cut()
            .Box(-130, 0, 260, 130, 6)
            .Lift.Box(-96, 0, 18, 130)
            .Box(78, 0, 18, 130)
            .Flame.Repeat(8, (studs, i) => studs.Oval(i % 2 * 174 - 87, 18 + i / 2 * 30, 3.4f))
            .Put(Lettering("Props", 40), 0, 46);

    /// <summary>Hinged at the right, and raised by so many degrees.</summary>
    public static Cut Lid(float degrees) =>
        new Cut().Put(
            new Cut().Shape("-264,0 4,0 ~-10,40 ~-130,60 ~-250,40").Lift.Box(-226, 0, 18, 46).Box(-52, 0, 18, 46).Flame.Box(-142, 0, 24, 22, 4),
            130,
            0,
            turn: -degrees
        );

    /// <summary>The lid thrown back, and the broken moon and a list looking out.</summary>
    public static Cut OpenLid() => Lid(98).Put(Crescent(46), 40, 44).Pale.Shape("-90,0 -40,0 -30,54 -78,62");

    /// <summary>Pencil marks on a wall, the topmost thick with repeating.</summary>
    public static Cut HeightMarks() =>
        new Cut()
            .Deep.Repeat(6, (marks, i) => marks.Line(3, $"-32,{104 + i * (30 - i)} 12,{105 + i * (30 - i)}").Oval(26, 105 + i * (30 - i), 3))
            .Repeat(9, (marks, i) => marks.Line(3, $"{-40 + i % 3 * 3},{250 + i * 5 % 9} {38 - i % 4 * 4},{250 + i * 7 % 10}"));

    /// <summary>Small, with two screw holes where its handle was, with a card on it and light all round its edge.</summary>
    public static Cut NurseryDoor() =>
        new Cut()
            .Box(-126, 0, 252, 450)
            .Shape("-146,446 146,446 0,520")
            .Flame.Box(-104, 0, 208, 426)
            .Body.Box(-97, 12, 194, 407)
            .Lift.Box(-74, 40, 148, 130)
            .Lift.Box(68, 176, 16, 50, 8)
            .Deep.Oval(76, 214, 3)
            .Oval(76, 188, 3)
            .Pale.Shape("-58,250 56,244 60,326 -54,332")
            .Line(3, "-40,330 0,376 44,326")
            .Deep.Line(7, "-34,302 38,298")
            .Line(5, "-38,274 40,270");

    static string Rim(float halfTurns) => $"{176 * float.CosPi(halfTurns):0},{-46 * float.SinPi(halfTurns):0}";
}
