namespace Lantern.Art;

/// <summary>The table and who lies on it. What is done to him is told by the sheet alone.</summary>
public static class Ms1Morgue
{
    const float Top = 150;

    public static readonly Mood Enamel = new(0x060B0E, 0x24484E, 0xA4C4C0, 0xFBFDF6, 0xC22C2A, 0xFFE6A6, 0x6F9CC0);

    static readonly Figure zavavir = People.Zavavir with
    {
        Stoop = 0,
        Skirt = 0,
        Behind = null,
        Marks = Marks.White | Marks.Beard,
        Features = People.Zavavir.Features with { Eyes = Eyes.Shut },
    };

    /// <summary>On one iron foot, with a pail under its drain.</summary>
    public static Cut Slab() =>
        new Cut()
            .Box(-290, Top - 24, 580, 24, 10)
            .Shape("-120,0 -110,14 ~-44,30 ~-28,70 ~-50,110 -120,128 120,128 ~50,110 ~28,70 ~44,30 110,14 120,0")
            .Ring(-96, 70, 28, 6)
            .Line(5, "-124,70 -30,70")
            .Line(5, "-96,42 -96,98")
            .Shape("206,0 252,0 260,56 198,56")
            .Line(3, "200,56 ~229,84 258,56");

    public static Cut Covered() => Sheet("-266,-30 ~-258,30 ~-214,74 ~-196,84 ~-160,52 ~-90,80 ~40,60 ~110,58 ~170,44 196,40 204,-40");

    /// <summary>The sheet is turned back to his chest.</summary>
    public static Cut Uncovered() =>
        new Cut()
            .Box(-250, Top, 80, 14, 5)
            .Put(zavavir.Draw(Pose.Idle with { Fall = 90 }), 160, Top - 2)
            .Put(Sheet("-124,-34 ~-128,56 ~-80,80 ~40,62 ~110,60 ~170,70 196,40 204,-40"))
            .Shade.Line(3, $"-92,{Top + 76} ~-98,{Top + 30} -90,{Top - 36}");

    /// <summary>A cloth on two rods hides the work from the room.</summary>
    public static Cut Screened() =>
        Uncovered()
            .Tone(.26f)
            .Shape($"-124,{Top + 104} ~-40,{Top + 92} 44,{Top + 104} 44,{Top - 14} ~-40,{Top - 20} -124,{Top - 14}")
            .Shade.Repeat(4, (cloth, i) => cloth.Taper(2, 9, $"{-96 + i * 38},{Top + 92} {-98 + i * 39},{Top - 14}"))
            .Body.Line(5, $"-124,{Top - 14} -124,{Top + 112}")
            .Line(5, $"44,{Top - 14} 44,{Top + 112}")
            .Oval(-124, Top + 116, 7)
            .Oval(44, Top + 116, 7);

    /// <summary>A corner of paper shows over the cloth.</summary>
    public static Cut WithPaper() =>
        new Cut().Deep.Shape($"-78,{Top + 80} -48,{Top + 146} 0,{Top + 80}").Flame.Shape($"-72,{Top + 80} -47,{Top + 138} -7,{Top + 80}").Put(Screened());

    /// <summary>Nine, and a card on each.</summary>
    public static Cut Drawers()
    {
        var drawer = new Cut()
            .Tone(.13f)
            .Box(-82, 0, 164, 100, 10)
            .Tone(-.36f)
            .Box(-30, 26, 60, 8, 4)
            .Box(-86, 16, 16, 10)
            .Box(-86, 74, 16, 10)
            .Box(-22, 52, 44, 26, 2)
            .Tone(.4f)
            .Box(-19, 55, 38, 20);
        return new Cut()
            .Tone(-.1f)
            .Box(-276, -20, 552, 352, 6)
            .Box(-288, 326, 576, 12)
            .Repeat(9, (wall, i) => wall.Put(drawer, (i % 3 - 1) * 176, i / 3 * 108));
    }

    /// <summary>Half round, level with the pavement: railings, and the crows that came with the van.</summary>
    public static Cut AreaWindow()
    {
        const string arch = "-230,0 ~-190,110 ~-100,172 ~0,190 ~100,172 ~190,110 230,0";
        return new Cut()
            .Sky.Shape(arch)
            .Pale.Oval(84, 112, 44)
            .Body.Box(-214, 52, 428, 5)
            .Repeat(15, (rails, i) => rails.Taper(6, 2, $"{-196 + i * 28},0 {-196 + i * 28},70"))
            .Repeat(4, (rails, i) => rails.Put(Animals.Crow().Silhouette(), -130 + i * 72 + i % 2 * 8, 57, .6f + i % 2 * .08f, flip: i > 1))
            .Line(12, arch)
            .Box(-246, -10, 492, 14);
    }

    /// <summary>On a jointed arm from the vault. 0,0 is the middle of its mouth.</summary>
    public static Cut Lamp()
    {
        var shade = new Cut().Flame.Oval(0, 0, 34).Body.Shape("-112,0 ~-90,48 ~-34,80 -22,112 22,112 ~34,80 ~90,48 112,0").Box(-118, -4, 236, 9, 4);
        return new Cut()
            .Put(shade, turn: 28)
            .Line(13, "-50,96 -250,60 -420,210")
            .Line(4, "-60,118 -246,86 -380,210")
            .Oval(-250, 66, 24)
            .Oval(-52, 100, 18)
            .Line(8, "-250,60 -310,40")
            .Oval(-322, 36, 30)
            .Flame.Oval(-250, 66, 6);
    }

    /// <summary>Under a swan-necked tap.</summary>
    public static Cut Basin() =>
        new Cut()
            .Line(10, "70,170 70,290 ~60,322 ~30,330 ~4,316 0,286")
            .Line(6, "70,250 100,250")
            .Line(6, "100,236 100,264")
            .Line(16, "0,120 ~0,76 ~24,56 ~46,76 ~66,60 66,0")
            .Shape("-104,186 104,186 ~92,136 60,116 -60,116 ~-92,136")
            .Slit.Line(3, "-96,174 96,174");

    /// <summary>To be read standing. The report hangs over its edge, with the red tape of the police.</summary>
    public static Cut ReportDesk() =>
        new Cut()
            .Line(9, "-70,0 -50,200")
            .Line(9, "70,0 50,200")
            .Line(6, "-62,60 62,60")
            .Shape("-92,186 92,186 92,204 76,330 -76,330 -92,204")
            .Pale.Shape("-52,314 54,316 64,196 58,150 -56,156 -62,196")
            .Deep.Repeat(6, (page, i) => page.Line(2.4f, $"-40,{294 - i * 16} {(i == 5 ? -4 : 42)},{295 - i * 16}"))
            .Accent.Oval(30, 180, 11)
            .Taper(7, 10, "28,176 20,126")
            .Taper(7, 10, "34,176 46,132");

    public static Cut Trolley() =>
        new Cut()
            .Box(-124, 172, 248, 14, 5)
            .Box(-108, 70, 216, 8)
            .Line(7, "-104,30 -104,176")
            .Line(7, "104,30 104,176")
            .Ring(-104, 18, 16, 5)
            .Ring(104, 18, 16, 5)
            .Shape("-76,108 -4,108 ~-16,84 -30,78 -50,78 ~-64,84")
            .Flame.Shape("~46,78 ~32,92 ~42,110 ~50,124 ~58,110 ~66,92")
            .Body.Line(3, "50,122 54,134");

    /// <summary>His feet stick out at the end, with the label.</summary>
    static Cut Sheet(string outline) =>
        new Cut()
            .Pale.Shape("180,8 ~236,4 ~250,24 ~250,60 ~256,88 ~240,92 ~224,56 ~206,36 180,36")
            .Shade.Line(2, "232,12 ~238,50 244,88")
            .Body.Line(2, "246,80 ~268,70 274,44")
            .Accent.Shape("274,48 286,38 288,4 264,2 263,36")
            .Pale.Shape(outline)
            .Shade.Taper(2, 9, "-60,60 ~-66,10 -78,-34")
            .Taper(2, 9, "20,48 ~30,0 26,-36")
            .Taper(2, 9, "116,44 ~124,0 140,-38")
            .Raised(Top);
}
