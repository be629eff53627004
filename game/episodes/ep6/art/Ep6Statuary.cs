namespace Lantern.Art;

/// <summary>The manor's stone: the lion, the five ladies, the fountain.</summary>
public static class Ep6Statuary
{
    /// <summary>He sits facing right, one paw on a ball; the jaw turns on a brass pin.</summary>
    /// <param name="open">From 0 to 1.</param>
    public static Cut Lion(float open = 0, bool key = false)
    {
        var lion = new Cut()
            .Taper(20, 10, "-230,70 ~-310,110 ~-290,210 ~-320,280")
            .Shape("-316,266 ~-350,290 -372,336 ~-318,316")
            .Shape("-236,44 ~-252,130 ~-196,216 ~-100,280 ~-20,350 90,280 ~86,170 76,84 ~110,72 118,44 24,44 ~20,120 -6,160 -50,84 ~-14,70 -8,44")
            .Taper(54, 40, "70,240 ~124,180 150,126")
            .Oval(166, 122, 34, 20)
            .Lift.Oval(166, 76, 32)
            .Line(6, "-200,170 ~-120,186 ~-84,130 -110,76")
            .Put(Mane(150, -.06f), 24, 346)
            .Put(Mane(112, .06f), 44, 356)
            .Put(Jaw(), 112, 322, turn: -36 * open)
            .Tone(.16f)
            .Shape("56,420 ~104,434 ~146,412 160,390 ~200,376 218,362 ~216,334 198,318 ~150,322 110,322 ~66,316 ~44,366")
            .Oval(66, 428, 19, 22)
            .Deep.Oval(68, 428, 8, 11)
            .Shape("196,378 220,364 212,346 194,360")
            .Line(6, "112,400 ~132,398 152,384")
            .Line(3, "206,346 ~190,332 152,336")
            .Pale.Shape("120,386 134,390 144,380 130,377")
            .Shape("180,321 194,320 186,298")
            .Flame.Oval(112, 322, 8)
            .Deep.Box(-280, 0, 510, 30)
            .Lift.Box(-266, 30, 482, 16, 4);
        return key ? lion.Put(Ep6Keys.Red(), 160, 300, 1.15f, turn: -104) : lion;
    }

    /// <summary>How that one of the five stands before her lever has moved her, and after.</summary>
    public static (Cut Up, Cut Down) Poses(int number) =>
        number == 5 ? (Fifth(holds: true), Fifth(holds: false)) : (Lady(number, looksDown: false), Lady(number, looksDown: true));

    /// <summary>One of the four, with her number on her plinth and her hands folded.</summary>
    static Cut Lady(int number, bool looksDown) => Body(looksDown).Lift.Taper(20, 12, "-4,404 ~-8,340 40,306").Put(Carvings.Gilt(Numeral(number), 46), 0, 30);

    /// <summary>The fifth holds her jar at arm's length, until she lets it go.</summary>
    public static Cut Fifth(bool holds)
    {
        var lady = Body(looksDown: !holds).Body.Taper(22, 11, "4,404 ~60,368 132,384");
        lady.Repeat(3, (hand, i) => hand.Line(4, (130, 384), (152, holds ? 372 + i * 4 : 374 + i * 13)));
        return holds ? lady.Put(Jar(), 150, 270) : lady;
    }

    /// <summary>The fifth from close by, in an oval frame.</summary>
    public static Cut Cameo(bool holds)
    {
        var glass = new Cut().Deep.Oval(0, 390, 420, 390).Flame.Oval(0, 390, 404, 374).Tone(.72f).Oval(0, 390, 396, 366);
        return glass.Put(Fifth(holds), -30, 56, 1.34f);
    }

    public static string Numeral(int number) => number == 4 ? "IV" : new('I', number);

    /// <summary>Head and shoulders; 0,0 is the pit of the throat.</summary>
    public static Cut Head(bool looksDown)
    {
        var head = new Cut()
            .Pale.Shape("-14,14 ~-22,46 ~0,68 ~22,58 26,44 37,29 27,26 28,18 ~23,6 8,6")
            .Body.Shape("20,62 ~-2,76 ~-28,56 ~-26,22 -12,14 ~-4,42")
            .Oval(-36, 52, 16)
            .Line(2.5f, "12,42 21,41");
        return new Cut().Line(18, "0,-6 2,22").Put(head, 2, 14, turn: looksDown ? -58 : 42);
    }

    public static Cut Shards() =>
        new Cut()
            .Accent.Shape("-90,0 ~-96,30 -74,58 -62,34 -46,44 -40,0")
            .Shape("-20,0 ~-10,22 24,30 14,14 30,0")
            .Shape("50,0 76,0 70,18")
            .Shape("-130,0 -108,0 -122,12")
            .Flame.Box(-36, 0, 30, 8, 3);

    /// <summary>A fish stands on its chin in a shell and spouts, while the brass button is in.</summary>
    public static Cut Fountain(bool plays)
    {
        var fountain = new Cut()
            .Shape("-56,0 56,0 ~22,30 24,110 ~90,126 120,170 -120,170 ~-90,126 -24,110 ~-22,30")
            .Taper(54, 12, "-24,206 ~22,196 ~44,244 22,300")
            .Shape("24,290 -14,326 18,320 44,346")
            .Shape("-20,230 -66,240 -46,212 -68,196 -24,180")
            .Lift.Box(-126, 164, 252, 12, 6)
            .Pale.Oval(-22, 216, 5)
            .Flame.Oval(0, 70, plays ? 8 : 14);
        return plays ? fountain.Pale.Taper(9, 3, "-56,218 ~-84,290 ~-110,270 -112,180").Taper(6, 2, "-56,218 ~-76,256 ~-92,240 -92,180") : fountain;
    }

    static Cut Body(bool looksDown) =>
        new Cut()
            .Shape("-10,420 ~-60,410 ~-100,372 -156,380 ~-120,340 -140,312 ~-70,330 -20,370")
            .Shape("-112,104 ~-70,170 ~-40,270 -20,334 ~-30,390 -14,424 14,424 ~36,384 20,334 ~36,270 ~44,190 42,104")
            .Lift.Line(3, "-6,326 ~-24,220 -70,112")
            .Line(3, "6,326 ~2,220 -24,112")
            .Line(3, "16,310 ~24,220 16,112")
            .Deep.Box(-66, 0, 132, 94)
            .Box(-80, 0, 160, 16)
            .Lift.Box(-84, 92, 168, 14, 3)
            .Put(Head(looksDown), 0, 422);

    public static Cut Jar() =>
        new Cut().Accent.Shape("-16,0 16,0 ~38,50 ~30,74 13,84 15,96 -15,96 -13,84 ~-30,74 ~-38,50").Flame.Box(-19, 94, 38, 9, 3).Line(3, "-34,56 ~0,50 34,56");

    static Cut Jaw() => new Cut().Tone(.12f).Shape("-24,6 88,-2 ~86,-24 56,-34 40,-52 ~10,-36 -24,-30").Pale.Shape("56,-2 68,-2 63,14");

    static Cut Mane(float radius, float tone) =>
        new Cut().Repeat(13, (mane, i) =>
            mane.Put(new Cut().Tone(tone).Shape("-30,0 ~-34,60 ~-22,88 -30,112 ~14,88 ~30,50 26,0"), size: radius / 105, turn: -14 + i * 18)
        );
}
