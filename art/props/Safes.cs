using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>A safe in a wall, from close by. Everything has its middle at 0,0.</summary>
public static class Safes
{
    public const int Numbers = 8;

    public static Cut SafeDoor() =>
        new Cut()
            .Shade.Box(-590, -470, 1200, 900, 30)
            .Deep.Box(-580, -440, 1160, 880, 24)
            .Repeat(14, (cut, i) => cut.Put(Rivet(), -546 + i * 84, 414).Put(Rivet(), -546 + i * 84, -414))
            .Repeat(9, (cut, i) => cut.Put(Rivet(), -553, -332 + i * 83).Put(Rivet(), 553, -332 + i * 83))
            .Tone(.05f)
            .Box(-524, -386, 1048, 772, 18)
            .Flame.Line(2.4f, "-490,-352 490,-352 490,352 -490,352 -490,-352")
            .Slit.Line(1.5f, "-478,-340 478,-340 478,340 -478,340 -478,-340")
            .Pair(new Cut().Put(new Cut().Slit.Inlay(Tendril()), 290, 276).Put(new Cut().Slit.Inlay(Tendril()), 440, -276, turn: 180))
            .Repeat(2, (cut, i) => cut.Lift.Box(-572, -290 + i * 440, 52, 140, 16).Deep.Box(-572, -248 + i * 440, 52, 4).Box(-572, -196 + i * 440, 52, 4))
            .Put(Gilt("What is kept, keeps", 28), 0, -306)
            .Shade.Oval(10, 6, 262)
            .Deep.Oval(0, 20, 258)
            .Flame.Ring(0, 20, 250, 5)
            .Accent.Shape("-24,322 24,322 0,266");

    /// <summary>With that number on top, counted from 0.</summary>
    public static Cut NumberRing(int position = 0) =>
        new Cut()
            .Pale.Oval(0, 0, 238)
            .Shade.Ring(0, 0, 128, 26)
            .Put(Wreath(Numbers * 5, i => new Cut().Deep.Box(-1.5f, i % 5 == 0 ? 212 : 222, 3, i % 5 == 0 ? 24 : 14)))
            .Put(Wreath(Numbers, i => Pictures.Lettering($"{i + 1}", 72, dark: true).Raised(152)), turn: 360f * position / Numbers);

    public static Cut DialKnob(int position = 0) =>
        new Cut().Put(
            Wreath(20, _ => new Cut().Oval(0, 108, 14))
                .Body.Oval(0, 0, 110)
                .Fuse()
                .Lift.Oval(0, 0, 86)
                .Slit.Ring(0, 0, 74, 2)
                .Deep.Box(-17, -80, 34, 160, 17)
                .Flame.Oval(0, 58, 8),
            turn: 360f * position / Numbers
        );

    /// <summary>Turns the dial with the clock.</summary>
    public static Cut TurningPlate() => new Cut().Oval(0, 0, 82).Slit.Ring(0, 0, 72, 2).Flame.Inlay(BentArrow().Raised(-6));

    static Cut Rivet() => new Cut().Lift.Oval(0, 0, 9);
}
