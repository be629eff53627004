namespace Lantern.Art;

/// <summary>The greenhouse that was blacked out to make a night sky, and who stands in it.</summary>
public static class Ep4Glasshouse
{
    /// <summary>A bell of black glass between two low wings.</summary>
    public static Cut FromOutside()
    {
        var half = new Cut().Shape("-1,0 560,0 560,300 ~500,420 300,470 300,540 ~250,700 ~90,810 -1,910");
        for (var rib = 1; rib <= 4; rib++)
            half.Slit.Line(3, $"{rib * 74},90 {rib * 74},540 ~{rib * 61},698 ~{rib * 22},806 0,890");
        for (var rib = 0; rib < 3; rib++)
            half.Line(3, $"{380 + rib * 86},90 {380 + rib * 86},300 ~{350 + rib * 70},{390 + rib * 12} 300,466");
        half.Line(4, "0,540 298,540").Line(3, "0,698 246,698").Line(4, "0,300 556,300").Tone(.26f).Box(0, 0, 570, 90);
        return new Cut().Pair(half).Put(Pinpricks(1060, 300, 50), 0, 110).Put(Pinpricks(440, 260, 26), 0, 450).Put(Palmette(26, 7), 0, 900);
    }

    public static Cut Door(bool open)
    {
        var door = new Cut().Tone(.3f).Box(-116, 0, 232, 470, 6);
        if (open)
            return door.Tone(-1).Box(-98, 0, 196, 452).Put(Pinpricks(150, 300, 14), 16, 130).Tone(.5f).Shape("-98,0 -58,20 -58,436 -98,452");
        return door.Tone(.6f)
            .Box(-98, 0, 196, 452)
            .Repeat(4, (cut, i) => cut.Deep.Box(-80 + i % 2 * 86, 280 + i / 2 * 82, 74, 72))
            .Shade.Box(-80, 24, 160, 170);
    }

    public static Cut Bar() => new Cut().Accent.Box(-150, 0, 300, 32, 4).Pair(new Cut().Deep.Box(96, -10, 18, 52));

    /// <summary>Set aside, on its end.</summary>
    public static Cut LiftedBar() => new Cut().Accent.Box(-16, 0, 32, 300, 4).Shade.Box(-16, 100, 12, 100).Leaning(.14f);

    /// <summary>Above its 0,0.</summary>
    public static Cut Pinpricks(int width, int height, int count)
    {
        var random = new Random(width);
        return new Cut().Repeat(count, (cut, _) => cut.Tone(1).Oval(random.Next(width) - width / 2, random.Next(height), 1.4f + random.NextSingle() * 1.8f));
    }

    /// <summary>Large pricks, joined by scratches in the paint.</summary>
    public static Cut Constellation(string stars)
    {
        var figure = new Cut().Tone(.66f).Line(1.6f, stars).Tone(1);
        foreach (var star in Outline.Parse(stars))
            figure.Put(new Cut().Pale.Shape("0,15 3,3 15,0 3,-3 0,-15 -3,-3 -15,0 -3,3"), star.X, star.Y);
        return figure;
    }

    /// <summary>The iron of the dome as it is seen from under it, 1900 wide.</summary>
    public static Cut Ribs()
    {
        var half = new Cut();
        foreach (var x in new[] { 110, 330, 540, 740, 920, 1080, 1220 })
            half.Taper(15, 6, $"{x},0 ~{x * .96f},200 ~{x * .66f},440 {x * .06f},640");
        return new Cut().Pair(half.Line(6, "0,170 ~600,190 1300,260").Line(6, "0,340 ~500,376 1000,500").Line(5, "0,490 ~300,520 560,620"));
    }

    /// <summary>She bends to the right, and holds out her hands.</summary>
    public static Cut Mother() =>
        new Cut()
            .Tone(-.55f)
            .Box(-116, 0, 232, 44)
            .Body.Shape("-104,44 ~-74,200 ~-30,320 ~-24,400 ~22,456 60,450 ~76,396 ~46,320 ~66,190 92,44")
            .Taper(30, 13, "40,420 ~88,340 180,306")
            .Taper(14, 5, "176,306 216,312")
            .Taper(22, 20, "40,440 64,480")
            .Shape("~52,480 ~56,526 ~96,534 ~116,502 120,476 109,474 ~98,456")
            .Oval(42, 528, 21)
            .Shade.Taper(3, 16, "0,310 ~-26,180 -52,46")
            .Taper(3, 12, "20,300 ~18,170 12,46")
            .Taper(8, 3, "-30,322 46,320")
            .Taper(14, 3, "50,500 ~76,516 110,516")
            .Line(3, "96,496 108,490");

    /// <summary>Five names are scratched on its plinth, and the head is still a block.</summary>
    public static Cut UnfinishedChild() =>
        new Cut()
            .Tone(-.55f)
            .Box(-70, 0, 140, 110)
            .Repeat(5, (cut, i) => cut.Tone(-.1f).Line(2.4f, $"-50,{18 + i * 18} ~-30,{24 + i * 18} ~-10,{16 + i * 18} {20 + i * 13 % 30},{21 + i * 18}"))
            .Put(Ep4Grave.Nightshirt(), 0, 110, flip: true)
            .Body.Shape("-30,284 26,280 36,310 28,346 -22,350 -36,322")
            .Shade.Shape("26,280 36,310 28,346 10,318");

    /// <summary>One long shoot from a pot, with every leaf turned to the left.</summary>
    public static Cut LeaningPlant() =>
        new Cut()
            .Taper(12, 3, "0,80 ~4,220 ~-50,360 ~-160,430 -280,420")
            .Taper(8, 2, "0,100 ~-40,220 ~-130,280 -220,262")
            .Repeat(5, (cut, i) =>
                cut.Put(new Cut().Shape("0,0 ~-36,20 -96,0 ~-36,-20"), -i * i * 14, 200 + i * 112 - i * i * 14, 1 - i * .08f, i % 2 * 50 - 10)
            )
            .Shape("-210,264 ~-240,276 -280,252 ~-240,246")
            .Accent.Shape("-42,0 42,0 56,84 -56,84")
            .Box(-62, 78, 124, 20);

    public static Cut PottingBench() =>
        Table(330, 170).Repeat(4, (cut, i) => cut.Put(new Cut().Shape("-20,0 20,0 28,40 -28,40"), i < 3 ? 110 : -30, i < 3 ? 170 + i * 16 : 0));
}
