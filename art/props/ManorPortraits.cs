namespace Lantern.Art;

/// <summary>Zavavir, as he had himself painted.</summary>
public static class ManorPortraits
{
    /// <summary>Zavavir, far larger than life, standing on the floor. His mouth is painted out, or it is open again.</summary>
    public static Cut GreatPortrait(bool cleaned) =>
        new Cut()
            .Box(-290, 0, 580, 780, 6)
            .Put(Ironwork.Palmette(54, 9), 0, 780)
            .Flame.Line(5, "-270,20 270,20 270,760 -270,760 -270,20")
            .Tone(.44f)
            .Box(-250, 40, 500, 700)
            .Tone(.66f)
            .Oval(0, 420, 226, 304)
            .Put(Bust())
            .Put(cleaned ? OpenMouth() : Daub(), 0, 296);

    /// <summary>The same sitting, as guests are meant to see it: with the mouth shut.</summary>
    public static Cut HallPortrait(bool speaks = false) =>
        new Cut()
            .Box(-290, 0, 580, 780, 6)
            .Flame.Line(7, "-270,20 270,20 270,760 -270,760 -270,20")
            .Tone(.3f)
            .Box(-250, 40, 500, 700)
            .Tone(.5f)
            .Oval(0, 420, 226, 304)
            .Put(Bust())
            .Deep.Put(speaks ? new Cut().Deep.Shape("-38,292 ~0,302 38,292 ~26,262 ~-26,262") : new Cut().Deep.Line(7, "-42,288 ~0,296 42,288"));

    static Cut Bust() =>
        new Cut()
            .Deep.Shape("-244,40 ~-220,130 ~-130,186 -60,220 60,220 ~130,186 ~220,130 244,40")
            .Shape("-104,360 -176,420 -136,446 -196,530 -128,530 -140,630 -70,592 -30,690 16,606 96,664 98,574 184,580 138,500 190,450 134,426 104,360")
            .Tone(.5f)
            .Shape("-70,220 70,220 0,70")
            .Pale.Shape("0,196 ~-56,236 ~-98,320 ~-114,430 ~-92,520 ~0,556 ~92,520 ~114,430 ~98,320 ~56,236")
            .Shade.Shape("0,196 ~56,236 ~98,320 ~114,430 92,520 ~88,420 ~70,320")
            .Shape("4,440 26,352 0,340 -16,350 8,356")
            .Pair(Eye())
            .Deep.Shape("-104,350 ~-76,268 ~-36,238 0,234 ~36,238 ~76,268 104,350 ~100,270 60,200 40,196 0,132 -40,196 -60,200 ~-100,270");

    static Cut Eye() =>
        new Cut()
            .Shade.Oval(50, 420, 34, 25)
            .Pale.Shape("24,426 ~50,440 78,424 ~50,412")
            .Deep.Oval(50, 426, 11)
            .Taper(5, 3, "22,426 ~50,441 80,424")
            .Taper(11, 3, "20,478 ~54,478 92,454");

    static Cut Daub() =>
        new Cut()
            .Tone(.56f)
            .Line(34, "-110,18 104,30 -96,-8 118,0 -80,-34 90,-26")
            .Taper(9, 5, "-46,-40 -46,-130")
            .Taper(8, 4, "28,-36 28,-96")
            .Taper(7, 4, "76,-30 76,-170");

    static Cut OpenMouth() =>
        new Cut()
            .Tone(.56f)
            .Taper(16, 3, "96,20 ~130,-10 128,-60")
            .Taper(4, 8, "76,-70 76,-170")
            .Deep.Shape("-60,16 ~0,28 60,16 ~40,-34 ~0,-52 ~-40,-34")
            .Accent.Oval(0, -28, 34, 18)
            .Tone(.7f)
            .Ring(-26, -10, 12, 7)
            .Line(8, "-14,-10 38,-10 38,-24")
            .Line(6, "24,-10 24,-22")
            .Flame.Line(2.4f, "-8,-8 34,-8");
}
