namespace Lantern.Art;

// What is found in the dark room and beyond the summer room.
public static partial class Ep4Items
{
    public static Cut Cyanide() =>
        new Cut()
            .Box(-26, 0, 52, 66, 8)
            .Box(-11, 62, 22, 18)
            .Tone(.5f)
            .Oval(0, 88, 14, 10)
            .Pale.Box(-20, 12, 40, 40)
            .Deep.Oval(0, 36, 11, 10)
            .Box(-6, 19, 12, 10)
            .Pale.Oval(-4.5f, 36, 3)
            .Oval(4.5f, 36, 3);

    public static Cut Bulb(bool red)
    {
        var bulb = new Cut().Box(-11, 72, 22, 26, 3).Slit.Line(2, "-10,82 10,84").Line(2, "-10,90 10,92");
        return (red ? bulb.Accent : bulb.Body.Ring(0, 31, 30, 3).Pale)
            .Oval(0, 31, 30)
            .Shape("-24,48 24,48 11,74 -11,74")
            .Flame.Line(2.4f, "-5,66 -10,30 -3,38 3,28 10,36 5,66");
    }

    /// <summary>A bed on a stage, a man in a wheeled chair, three boys. Only the child is sharp.</summary>
    public static Cut Picture() =>
        new Cut()
            .Pale.Box(-62, 2, 124, 96, 2)
            .Tone(.55f)
            .Box(-56, 12, 112, 80)
            .Tone(.25f)
            .Shape("-56,92 -30,92 ~-42,62 -50,24 -56,24")
            .Shape("56,92 30,92 ~42,62 50,24 56,24")
            .Box(-56, 12, 112, 12)
            .Tone(.4f)
            .Repeat(3, (cut, i) => cut.Oval(6 + i * 13, 62, 4.6f).Box(1 + i * 13, 36, 10, 22, 4))
            .Put(Machines.Wheelchair().Muted(), -32, 24, .15f)
            .Tone(.3f)
            .Shape("-38,40 ~-38,58 -30,60 -27,44 -18,42 -17,27 -22,27 -23,38")
            .Oval(-32, 64, 4.5f, 5.5f)
            .Body.Box(-6, 24, 2.5f, 20)
            .Box(42, 24, 2.5f, 27)
            .Pale.Shape("-3,31 42,31 42,41 ~28,43 ~10,40 -3,39")
            .Oval(36, 45, 4.2f)
            .Deep.Line(.6f, "33.6,45.4 35.6,45")
            .Line(.6f, "37,45 39,45.4");

    public static Cut MinuteHand() => Items.Turned(-40, new Cut().Flame.Ring(0, 8, 8, 5).Line(5, "0,16 0,66").Ring(0, 70, 7, 3.5f).Shape("-7,76 7,76 0,108"));

    public static Cut LensRing() =>
        new Cut().Flame.Ring(0, 36, 36, 8).Shape("-14,66 14,66 27,84 -27,84").Sky.Shape("-24,84 24,84 ~20,104 0,106 ~-20,104").Pale.Oval(-8, 95, 5, 3);

    public static Cut Needle() =>
        Items.Turned(-30, new Cut().Pale.Shape("-4,62 0,0 4,62").Flame.Box(-7, 58, 14, 14, 2).Oval(0, 86, 19).Deep.Ring(0, 86, 11, 3));
}
