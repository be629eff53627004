namespace Lantern.Art;

/// <summary>The manor from outside, and what the wind has left standing round it.</summary>
public static class Ep6Grounds
{
    /// <summary>Clapboard, each storey wider than the one below, like the stern of a ship.</summary>
    public static Cut Stern()
    {
        var house = new Cut().Shape("-470,0 470,0 480,330 560,400 570,600 640,660 650,800 -650,800 -640,660 -570,600 -560,400 -480,330");
        house.Repeat(13, (wall, i) => wall.Shade.Box(-472, 20 + i * 25, 944, 3)).Repeat(8, (wall, i) => wall.Shade.Box(-560, 410 + i * 25, 1120, 3));
        house.Deep.Box(-590, 384, 1180, 24, 8).Box(-670, 640, 1340, 30, 8).Box(-484, 0, 30, 390).Box(454, 0, 30, 390);
        return house.Repeat(12, (wall, i) => wall.Deep.Shape($"{-452 + i * 80},386 {-428 + i * 80},386 {-440 + i * 80},352"));
    }

    /// <summary>A row of windows that lean outwards, every pane brushed blue.</summary>
    public static Cut PaintedWindows(int count)
    {
        var window = new Cut().Deep.Box(-62, 0, 124, 180, 6).Sky.Box(-52, 10, 104, 160);
        window.Shade.Line(7, "-44,30 -10,70 -40,76 20,130 -6,136 40,160").Line(5, "0,20 44,64 20,70 46,104").Deep.Box(-3, 0, 6, 180).Box(-56, 88, 112, 6);
        return new Cut().Repeat(count, (row, i) => row.Put(window.Leaning((i - (count - 1) / 2f) * .045f), (i - (count - 1) / 2f) * 140));
    }

    /// <summary>One post of the tennis net is still on land.</summary>
    public static Cut TennisNet() =>
        new Cut()
            .Line(7, "0,0 8,110")
            .Line(4, "8,104 ~70,84 ~130,30 160,-60")
            .Repeat(3, (net, i) => net.Line(1.5f, $"4,{80 - i * 24} ~{62 - i * 8},{62 - i * 22} ~{114 - i * 15},{14 - i * 16} {144 - i * 15},{-66 - i * 6}"))
            .Line(1.5f, "30,100 22,26")
            .Line(1.5f, "56,90 40,20")
            .Line(1.5f, "84,74 58,8")
            .Line(1.5f, "110,52 74,-8")
            .Line(1.5f, "132,24 88,-26")
            .Line(1.5f, "148,-14 102,-48")
            .Line(7, "160,-60 104,-96");

    public static Cut Gull(float wings = 1) =>
        new Cut().Taper(7, 1, $"0,0 ~-18,{16 * wings} -48,{10 * wings}").Taper(7, 1, $"0,0 ~18,{18 * wings} 46,{16 * wings}");

    /// <summary>Bent over by the wind: a shoulder, an elbow, a wrist, and one finger that points down, 520 to the right of its foot.</summary>
    public static Cut Oak()
    {
        var oak = new Cut()
            .Shape("-150,0 ~-76,30 ~-56,150 ~-40,300 ~30,450 150,560 190,500 ~100,400 ~62,280 ~66,130 ~90,34 180,0")
            .Taper(92, 46, "110,480 ~190,546 ~330,520 460,446")
            .Shape("450,476 ~506,456 534,424 ~540,392 512,366 ~470,352 440,380 ~428,402 436,430")
            .Taper(25, 5, "506,392 ~526,330 512,286 ~504,244 512,190")
            .Taper(23, 5, "482,380 ~488,318 462,298 ~438,290 434,318")
            .Taper(21, 5, "460,384 ~456,336 430,320 ~408,316 406,344")
            .Taper(19, 4, "442,398 ~428,362 404,354 ~384,356 386,382")
            .Taper(24, 5, "518,424 ~570,404 574,358 ~574,334 558,314")
            .Taper(50, 8, "-20,300 ~-70,430 ~-20,560 110,660")
            .Taper(40, 6, "120,520 ~170,630 330,690");
        foreach (var (i, (x, y)) in new[] { (-56, 440), (-20, 556), (70, 630), (170, 620), (270, 668), (260, 550), (360, 510) }.Index())
            oak.Put(Nature.Tree(190, i + 3, forks: 4).Leaning(.9f), x, y - 8);
        return oak.Lift.Line(4, "-30,40 ~-20,200 ~20,360 110,480").Line(3, "30,30 ~24,170 40,290");
    }

    public static Cut Root(bool dug = false)
    {
        var root = new Cut().Taper(40, 8, "-170,0 ~-90,20 ~-30,70 ~40,46 ~80,10 150,2").Taper(18, 4, "-70,34 ~-40,6 10,0").Taper(14, 3, "30,50 ~90,52 130,24");
        return dug ? root.Deep.Oval(10, -6, 74, 18).Lift.Shape("80,-14 ~120,20 170,-14").Pale.Shape("-34,-8 -14,-8 -21,2 ~-10,24 -38,24 -27,2") : root;
    }

    /// <summary>A neat grave, dug from the foot of the fence towards the viewer; beyond it pegs and string for a shorter, wider one.</summary>
    public static Cut Trench() =>
        new Cut()
            .Shape("-140,150 ~-90,186 ~-40,232 ~10,226 ~60,178 120,150")
            .Tone(.42f)
            .Shape("-216,-96 30,-96 74,156 -100,156")
            .Tone(-1)
            .Shape("-196,-96 10,-96 58,146 -88,146")
            .Tone(.14f)
            .Shape("-88,146 58,146 50,104 -98,104")
            .Pale.Line(2.5f, "160,30 380,30 390,126 176,126 160,30")
            .Deep.Repeat(2, (pegs, i) => pegs.Line(7, $"{160 + i * 220},24 {156 + i * 226},54").Line(6, $"{176 + i * 214},122 {178 + i * 214},148"));

    public static Cut Gangplank() => new Cut().Tone(.5f).Shape("-210,50 136,54 140,76 -200,74").Shape("-190,82 146,84 150,104 -180,104");

    /// <summary>Sheets on a line, blown out nearly level.</summary>
    public static Cut Sheets() =>
        new Cut()
            .Line(3, "0,330 ~220,290 440,310")
            .Line(8, "430,0 442,326")
            .Pale.Shape("40,320 170,296 ~220,240 310,206 ~250,186 200,140 ~100,210")
            .Shape("230,290 350,296 ~410,250 500,236 ~450,206 400,170 ~290,210")
            .Shade.Line(3, "90,304 ~140,230 220,176")
            .Line(3, "280,286 ~340,230 420,200");

    public static Cut Spade() => new Cut().Box(-4, -130, 8, 160).Ring(0, 38, 10, 5).Tone(.4f).Shape("-22,-124 22,-124 ~20,-166 0,-186 ~-20,-166");
}
