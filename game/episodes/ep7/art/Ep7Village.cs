namespace Lantern.Art;

/// <summary>What stands about in the village, at the manor and at the burnt house.</summary>
public static class Ep7Village
{
    public static Cut Circle() => new Cut().Pale.Ring(0, 0, 190, 6, 44);

    public static Cut Chalk() => new Cut().Pale.Line(12, "-22,6 22,12");

    public static Cut Ribbons() =>
        new Cut().Line(9, "0,0 0,420").Accent.Repeat(3, (cut, i) => cut.Taper(12, 3, $"0,{410 - i * 30} ~50,{380 - i * 36} {130 - i * 20},{390 - i * 50}"));

    public static Cut Umbrella() => new Cut().Shape("0,0 -26,110 0,96 26,110").Line(6, "0,90 0,170 ~10,192 ~32,188 36,166");

    public static Cut Blackboard() => new Cut().Lift.Box(-230, 0, 460, 270).Deep.Box(-216, 14, 432, 242);

    public static Cut OpenDesk() => new Cut().Box(-260, 0, 520, 190).Lift.Shape("-260,190 260,190 220,400 -220,400").Put(Ep7VillageItems.Screw(), 0, 40, 1.2f);

    public static Cut Mausoleum() => new Cut().Shape("-190,0 -190,330 -220,330 0,470 220,330 190,330 190,0").Deep.Box(-70, 0, 140, 260).Flame.Oval(0, 190, 12);

    /// <summary>Through the grating: a bench that faces the wall.</summary>
    public static Cut Vigil(int sitters) =>
        new Cut()
            .Pale.Box(-520, 0, 1040, 620)
            .Body.Put(Furniture.Bench(760), 0, 10)
            .Repeat(sitters, (cut, i) => cut.Put(Ep7Villagers.Masked(i).Draw(Pose.Seated), i * 210 - 330, 10));

    public static Cut Wolf(float nod) =>
        new Cut()
            .Oval(0, 110, 96, 40)
            .Repeat(4, (cut, i) => cut.Taper(24, 10, $"{i * 44 - 70},100 {i * 50 - 78},0"))
            .Taper(26, 6, "-86,120 ~-140,100 -170,50")
            .Put(new Cut().Shape("-20,-26 -14,30 0,62 16,30 40,22 96,0 90,-14"), 90, 130, turn: -nod);

    public static Cut Mound() => new Cut().Shape("-100,0 ~-40,40 ~30,44 100,0").Pale.Shape("0,36 16,66 30,38");

    public static Cut DugMirror(bool broken) =>
        new Cut()
            .Shape("-100,0 ~0,24 100,0")
            .Ring(0, 100, 58, 12, 84)
            .Pale.Shape(broken ? "-46,70 -10,30 0,80 -30,110" : "-50,100 ~-36,160 ~0,178 ~36,160 ~50,100 ~36,40 ~0,22 ~-36,40");

    public static Cut Mailbox(bool open, bool letter = false)
    {
        var box = new Cut().Box(-8, 0, 16, 110).Box(-56, 110, 112, 76, 20);
        if (open)
            box.Line(7, "-56,112 -116,84").Deep.Oval(-40, 148, 14, 30);
        return letter ? box.Pale.Box(-84, 130, 56, 34) : box;
    }

    public static Cut BurntWalls() =>
        new Cut()
            .Shape("-420,0 -420,430 -300,560 -260,380 -150,440 -90,560 90,560 160,330 240,300 260,640 350,640 350,340 420,300 420,0")
            .Line(14, "-300,550 -80,700 40,610");
}
