namespace Lantern.Art;

/// <summary>The two clocks from close by, and their maker's bill.</summary>
public static class Ep4Clocks
{
    /// <summary>Round its 0,0.</summary>
    public static Cut Dial(float radius) =>
        new Cut()
            .Oval(0, 0, radius * 1.1f)
            .Pale.Oval(0, 0, radius)
            .Repeat(12, (cut, i) =>
            {
                var (x, y) = MathF.SinCos((i + 1) * MathF.Tau / 12);
                cut.Put(Lettering(ClockHands.Numerals[i], radius * .16f, dark: true), radius * .82f * x, radius * (.82f * y - .055f));
            });

    public static Cut Hand(float length) => new Cut().Deep.Taper(20, 4, $"0,-24 0,{length}").Oval(0, length * .7f, 13, 22).Oval(0, 0, 20);

    /// <summary>Hinged at its 0,0, where the wire begins.</summary>
    public static Cut Lever(bool pulled)
    {
        var knob = pulled ? -140 : 140;
        return new Cut().Line(4, "0,0 0,520").Box(-34, -70, 68, 140, 10).Lift.Line(14, $"0,0 44,{knob}").Accent.Oval(44, knob, 28);
    }

    /// <summary>0,0 is the middle of its dial.</summary>
    public static Cut CuckooCase() =>
        new Cut()
            .Line(4, "180,-250 180,-580")
            .Shape("-260,-250 260,-250 260,250 330,250 0,470 -330,250 -260,250")
            .Deep.Box(-50, 250, 100, 120, 20)
            .Put(Dial(200));

    public static Cut Bill() =>
        new Cut()
            .Pale.Box(-330, 0, 660, 680)
            .Put(Dial(110), -160, 200)
            .Put(Hand(60), -160, 200, turn: -90)
            .Put(Hand(90), -160, 200)
            .Put(Lever(pulled: true), 10, 150, .3f)
            .Body.Line(3, "10,300 10,470 110,470")
            .Put(CuckooCase(), 190, 470, .3f)
            .Put(Items.WoodenBird(), 90, 560, .8f, flip: true);
}
