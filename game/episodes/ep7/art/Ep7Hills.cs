namespace Lantern.Art;

/// <summary>Things of the hills, the lighthouse and the ruins.</summary>
public static class Ep7Hills
{
    public static Cut WickerMan(bool burning = false)
    {
        var man = new Cut()
            .Line(20, "-40,0 -16,190")
            .Line(20, "40,0 16,190")
            .Shape("-40,170 40,170 58,340 -58,340")
            .Line(16, "-130,320 130,320")
            .Oval(0, 385, 36, 44)
            .Repeat(6, (cut, band) => cut.Lift.Line(4, $"-42,{190 + 26 * band} 42,{200 + 26 * band}"))
            .Accent.Line(8, "-24,342 24,342 34,290");
        return burning ? man.Put(Blaze(), 0, 200, 2).Lamp(0, 300, 320) : man;
    }

    public static Cut Spotlight(bool lit)
    {
        var lamp = new Cut().Box(-10, 0, 20, 70).Box(-130, 60, 240, 150, 20);
        return lit ? lamp.Flame.Oval(115, 135, 26, 72).Lamp(130, 135, 420) : lamp.Deep.Oval(115, 135, 26, 72);
    }

    public static Cut Machinery() =>
        new Cut().Box(-170, 0, 340, 260, 10).Put(Items.Gear(), -70, 140, 1.6f).Deep.Oval(70, 150, 56).Pale.Line(10, "-150,40 150,40");

    public static Cut Pipe(bool tied)
    {
        var pipe = new Cut().Deep.Oval(0, 0, 340).Pale.Box(-320, -40, 640, 80, 12);
        return tied
            ? pipe.Accent.Box(-70, -46, 140, 92, 8).Line(18, "0,-40 -40,-150").Line(18, "0,-40 50,-130")
            : pipe.Deep.Line(8, "-50,-10 0,-22 50,-8").Flame.Oval(0, -90, 14, 24);
    }

    public static Cut BatteryPost() => new Cut().Box(-14, 0, 28, 200).Box(-80, 190, 160, 130, 6).Pale.Line(8, "40,220 40,290");

    public static Cut KnifeSwitch(bool on) =>
        new Cut().Deep.Box(-60, -150, 120, 300, 10).Pale.Line(18, on ? "0,0 0,110" : "0,0 0,-110").Accent.Oval(0, on ? 115 : -115, 26);

    public static Cut CarvedFace() =>
        new Cut()
            .Lift.Oval(0, 0, 250, 310)
            .Deep.Line(12, "-160,80 ~-105,45 -50,80")
            .Line(12, "50,80 ~105,45 160,80")
            .Line(10, "0,40 -24,-60 14,-66")
            .Box(-100, -180, 200, 40, 14);

    public static Cut Coffin(bool open)
    {
        var box = new Cut().Shape("-40,0 40,0 70,290 42,380 -42,380 -70,290");
        return open ? box.Deep.Shape("-30,14 30,14 57,288 34,366 -34,366 -57,288") : box.Pale.Oval(0, 290, 14);
    }

    /// <param name="gaze">From -2, far left, to 2.</param>
    public static Cut Eye(int gaze) => new Cut().Pale.Shape("-90,0 ~0,60 90,0 ~0,-60").Deep.Oval(20 * gaze, -6, 24);
}
