namespace Lantern.Art;

/// <summary>The bookstore, from the street and from within.</summary>
public static class Ep3Bookstore
{
    /// <summary>A house that is bound like a book: bands across its spine, and windows in place of a title.</summary>
    /// <param name="lit">The storey in which somebody still reads.</param>
    public static Cut Volume(float w, float h, int lit = -1)
    {
        var cut = new Cut().Box(w * .14f, h - 4, w * .16f, 44).Box(w * .11f, h + 36, w * .22f, 9);
        cut.Shape($"{-w / 2},-60 {w / 2},-60 {w / 2},{h - 12} ~0,{h + 4} {-w / 2},{h - 12}").Shade.Box(w * .34f, -60, w * .16f, h + 48);
        for (var storey = 0; h - 190 - storey * 160 > -40; storey++)
        {
            var y = h - 170 - storey * 160;
            cut.Tone(.3f).Box(-w / 2 - 3, y + 116, w + 6, 9, 4).Box(-w / 2 - 3, y + 102, w + 6, 5, 2);
            (storey == lit ? cut.Flame : cut.Tone(-.1f)).Box(-w * .2f, y, w * .4f, 76, 3).Body.Box(-2, y, 4, 76).Box(-w * .2f, y + 44, w * .4f, 3);
        }
        return cut;
    }

    /// <summary>An open book, face down, with its ribbon hanging. Its 0,0 is under the spine.</summary>
    public static Cut BookRoof()
    {
        var half = new Cut()
            .Tone(.9f)
            .Shape("0,0 60,0 560,-230 ~510,-262 450,-272 ~250,-170 ~90,-130 0,-50")
            .Shade.Repeat(5, (leaves, i) =>
                leaves.Line(2.5f, $"0,-40 ~{70 + i * 4},{-34 - i * 19} ~{280 - i * 6},{-116 - i * 11} {540 - i * 18},{-238 - i * 7}")
            )
            .Accent.Line(34, "70,4 590,-232")
            .Flame.Line(34, "556,-217 590,-232");
        return new Cut()
            .Put(half)
            .Put(half, flip: true)
            .Accent.Line(34, "-76,0 ~-44,32 ~0,42 ~44,32 76,0")
            .Shape("-10,-44 12,-44 ~26,-130 22,-230 8,-212 -8,-230 ~0,-130");
    }

    /// <summary>Where roots have pulled down the wall of the tomb next door; its bier and round window are seen.</summary>
    public static Cut Breach() =>
        new Cut()
            .Tone(.72f)
            .Shape(
                "-130,0 140,0 140,120 170,120 170,240 136,240 136,360 100,360 100,480 40,480 40,540 -60,540 -60,480 -110,480 -110,300 -150,300 -150,120 -130,120"
            )
            .Tone(.86f)
            .Oval(-10, 370, 70)
            .Tone(.56f)
            .Box(-110, 0, 200, 110)
            .Box(-124, 104, 228, 18)
            .Body.Put(Bough(200, 4), -50, 540, turn: -70)
            .Put(Bough(150, 8), 90, 470, turn: -110)
            .Repeat(4, (cut, i) => cut.Put(new Cut().Lift.Box(-34, 0, 68, 36, 3), i * i * 30 - 130, i % 2 * 6 - 8, turn: i * 17 % 30 - 10));

    /// <summary>A bow window full of books that lie open near their end.</summary>
    public static Cut ShopWindow() =>
        new Cut()
            .Shape("-200,0 200,0 220,90 220,380 -220,380 -220,90")
            .Tone(.5f)
            .Box(-204, 104, 408, 260)
            .Repeat(9, (cut, i) => cut.Put(ReadWhite(), -136 + i % 3 * 136, 112 + i / 3 * 86, 1, i * 7 % 9 - 4))
            .Body.Repeat(2, (cut, i) => cut.Box(-72 + i * 136, 100, 8, 270).Box(-210, 186 + i * 86, 420, 7))
            .Lift.Box(-232, 86, 464, 16)
            .Repeat(3, (cut, i) => cut.Box(-180 + i * 126, 18, 108, 52));

    static Cut ReadWhite() =>
        new Cut()
            .Accent.Box(-52, 0, 104, 58)
            .Pale.Shape("-48,4 0,2 48,4 48,60 ~22,62 0,56 ~-22,70 -48,66")
            .Shade.Line(2, "0,3 0,56")
            .Repeat(4, (cut, i) => cut.Line(1.4f, (-46 + i * 4, 6), (-46 + i * 4, 64)));

    public static Cut Fascia(float w) =>
        new Cut().Box(-w / 2, 0, w, 70).Lift.Box(-w / 2 - 16, 66, w + 32, 14).Put(Carvings.Gilt("BOOKS,  BEGUN  &  UNBEGUN", 38), 0, 34);

    /// <summary>Its card says that the shop is open, whether it is or not.</summary>
    public static Cut ShopDoor(bool open = false)
    {
        var frame = new Cut().Box(-122, 0, 244, 500);
        if (open)
            return frame.Tone(.6f).Box(-104, 0, 208, 482).Tone(.24f).Shape("-104,0 -50,26 -50,460 -104,482");
        return frame
            .Tone(.36f)
            .Box(-104, 0, 208, 482)
            .Tone(.26f)
            .Box(-80, 30, 160, 130)
            .Box(-80, 290, 160, 166)
            .Pale.Line(2, "-40,390 0,436 40,390")
            .Box(-62, 336, 124, 58)
            .Put(Lettering("Open", 42, dark: true), 0, 354)
            .Flame.Box(50, 184, 38, 74, 12)
            .Deep.Oval(69, 230, 8)
            .Shape("66,228 72,228 77,200 61,200");
    }

    public static Cut PeckedHole() =>
        new Cut()
            .Pale.Shape("-40,6 -24,16 -30,42 -8,30 4,54 14,28 38,34 26,8 40,-14 20,-18 16,-48 0,-28 -22,-46 -20,-16")
            .Tone(-1)
            .Shape("-26,4 -16,12 -18,28 -4,22 4,38 10,18 26,22 18,6 26,-10 12,-12 10,-34 0,-20 -14,-32 -13,-12");

    /// <summary>Books laid one on another.</summary>
    /// <param name="lean">How far its top stands to the right.</param>
    public static Cut Pile(int books, int seed, float lean = 0)
    {
        var random = new Random(seed);
        return new Cut().Repeat(books, (cut, i) =>
            cut.Put(Tome(random), lean * MathF.Pow(i / (float)books, 2) + random.Next(-10, 10), i * 27, turn: random.Next(-2, 3))
        );
    }

    static Cut Tome(Random random)
    {
        var w = 110 + random.Next(50);
        var tome = (random.Next(22) == 0 ? new Cut().Accent : new Cut().Tone(random.Next(4) * .04f)).Box(-w / 2f, 0, w, 28, 4);
        return random.Next(3) == 0 ? tome.Tone(.42f).Box(-w / 2f + 9, 6, w - 11, 16) : tome.Slit.Box(-w * .34f, 2, 4, 24).Box(w * .3f, 2, 4, 24);
    }

    /// <summary>Two piles that have grown together overhead.</summary>
    public static Cut BookArch()
    {
        var random = new Random(3);
        return new Cut()
            .Tone(.8f)
            .Box(-150, 0, 300, 400)
            .Oval(0, 390, 150)
            .Put(Pile(14, 5), -190)
            .Put(Pile(14, 8), 190)
            .Repeat(21, (cut, i) => cut.Put(new Cut().Put(Tome(random), 190, -14), 0, 384, turn: i * 9));
    }

    /// <summary>The stool of somebody who has a keyhole to watch.</summary>
    public static Cut Perch() =>
        new Cut()
            .Line(10, "-50,0 -28,206")
            .Line(10, "50,0 28,206")
            .Line(7, "4,6 0,206")
            .Line(6, "-42,66 42,66")
            .Line(6, "-34,138 34,138")
            .Box(-52, 202, 104, 18, 8);

    public static Cut ShopCounter() =>
        new Cut()
            .Box(-230, 0, 460, 170)
            .Lift.Repeat(3, (cut, i) => cut.Box(-206 + i * 142, 26, 128, 116))
            .Body.Repeat(3, (cut, i) => cut.Box(-194 + i * 142, 38, 104, 92))
            .Box(-252, 166, 504, 20, 4);

    public static Cut OpenBook() =>
        new Cut()
            .Accent.Shape("-78,0 78,0 68,58 -68,58")
            .Pale.Shape("-70,7 0,4 70,7 61,64 ~26,70 0,58 ~-26,70 -61,64")
            .Shade.Line(2, "0,5 0,58")
            .Repeat(4, (cut, i) => cut.Line(2, (-54, 18 + i * 11), (-12, 17 + i * 11)).Line(2, (12, 17 + i * 11), (54 - i * 5, 18 + i * 11)));

    /// <summary>A hand bell with a page stuffed into its mouth.</summary>
    public static Cut MuffledBell() => new Cut().Put(Items.Bell(), 0, 6, .8f).Pale.Shape("-24,14 24,14 40,0 18,4 8,0 -12,3 -34,0");

    /// <summary>One of the five without dust, each in a binding of its own.</summary>
    public static Cut Spine(int number)
    {
        var (w, h) = (number == 1 ? 70 : 44, 112 - number * 5);
        var spine = (number % 2 == 0 ? new Cut().Pale : new Cut().Accent).Box(-w / 2f, 0, w, h, 4);
        (number % 2 == 0 ? spine.Accent : spine.Flame).Box(-w / 2f, h - 18, w, 5).Box(-w / 2f, 12, w, 5).Oval(0, h * .56f, 9, 13);
        return number == 5 ? spine.Accent.Taper(7, 5, "10,2 ~14,-16 8,-40") : spine;
    }

    /// <summary>From behind, and kept with a feather.</summary>
    public static Cut KeptChair() =>
        new Cut()
            .Line(9, "-46,0 -40,120 ~-46,210 ~0,250 ~46,210 40,120 46,0")
            .Line(5, "-20,120 ~-24,190 ~0,216 ~24,190 20,120")
            .Line(5, "-42,50 42,50")
            .Box(-52, 108, 104, 16, 6)
            .Put(Feather(), 14, 284, 1.7f, 66);

    /// <summary>The desk of whoever was to read, under a clock that is just closing.</summary>
    public static Cut Lectern() =>
        new Cut()
            .Shape("-70,0 70,0 ~22,30 14,230 80,270 70,300 -70,300 -80,270 -14,230 ~-22,30")
            .Ring(0, 640, 110, 16)
            .Repeat(12, (cut, i) => cut.Put(new Cut().Box(-4, 74, 8, 20), 0, 640, turn: i * 30))
            .Taper(12, 3, "0,640 -10,730")
            .Taper(14, 5, "0,640 2,580");
}
