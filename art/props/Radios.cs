using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>A wireless set, from close by.</summary>
public static class Radios
{
    const string Cloth = "-290,410 290,410 ~270,560 ~160,690 0,750 ~-160,690 ~-270,560";

    /// <summary>Without its dials and knobs. While it is on, its valves shine through the cloth.</summary>
    public static Cut RadioCabinet(bool on = false)
    {
        var cut = new Cut()
            .Shape("-420,30 420,30 420,380 ~370,620 ~210,790 0,860 ~-210,790 ~-370,620 -420,380")
            .Tone(.05f)
            .Shape("-384,56 384,56 384,380 ~338,602 ~192,758 0,822 ~-192,758 ~-338,602 -384,380")
            .Lift.Box(-450, 14, 900, 40, 10)
            .Deep.Box(-410, 0, 90, 14)
            .Box(320, 0, 90, 14)
            .Accent.Shape(Cloth);
        if (on)
            cut.Flame.Repeat(3, (valves, i) => valves.Box(-112 + i * 90, 420, 44, i == 1 ? 170 : 120, 22)).Lamp(0, 500, 420, .8f);
        else
            cut.Shade.Shape(Cloth).Shape(Cloth);
        return cut.Tone(.05f)
            .Pair(new Cut().Tone(.05f).Line(16, "46,410 ~50,600 0,744").Line(16, "138,410 ~150,560 ~100,680 50,728").Line(16, "220,410 ~226,530 190,660"))
            .Line(14, "-280,500 ~0,610 280,500")
            .Put(Rosette(42), 0, 612)
            .Lift.Box(-340, 390, 680, 20, 8)
            .Put(Gilt("Aether", 30), 0, 340)
            .Deep.Oval(0, 262, 22)
            .Put(on ? new Cut().Flame.Oval(0, 0, 15).Lamp(0, 0, 90) : new Cut().Lift.Oval(0, 0, 15), 0, 262);
    }

    /// <summary>What lies over its cloth while the valves sink.</summary>
    public static Cut RadioDimness() => new Cut().Shape(Cloth);

    /// <summary>A scale with its needle on one of its marks; its middle is at 0,0.</summary>
    public static Cut RadioDial(int marks = 8, int position = 0, bool on = false)
    {
        var face = new Cut().Deep.Oval(0, 0, 102).Slit.Ring(0, 0, 96, 3);
        (on ? face.Flame : face.Tone(.58f)).Oval(0, 0, 88);
        return face.Repeat(marks, (cut, i) =>
                cut.Put(new Cut().Deep.Box(-2, 74, 4, 12).Put(Pictures.Lettering($"{i + 1}", 24, dark: true), 0, 50), turn: Turn(i))
            )
            .Put(new Cut().Accent.Shape("-6,-16 6,-16 0,72"), turn: Turn(position))
            .Deep.Oval(0, 0, 11);

        float Turn(int mark) => ((marks - 1) / 2f - mark) * MathF.Min(60, 290f / marks);
    }

    public static Cut RadioKnob() => Wreath(12, _ => new Cut().Oval(0, 33, 8)).Body.Oval(0, 0, 35).Fuse().Lift.Oval(0, 0, 24).Flame.Oval(0, 0, 6);

    /// <summary>Where the knob of the switch belongs.</summary>
    public static Cut BareSpindle() => new Cut().Deep.Oval(0, 0, 26).Slit.Box(-7, -7, 14, 14);

    public static Cut SwitchKnob() => new Cut().Oval(0, 0, 44).Pale.Shape("0,54 ~16,10 ~18,-30 0,-40 ~-18,-30 ~-16,10").Flame.Oval(0, -4, 6);
}
