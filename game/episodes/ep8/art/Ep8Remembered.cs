namespace Lantern.Art;

/// <summary>Zavavir's office and Anna's garret, as he remembers them.</summary>
public static class Ep8Remembered
{
    static readonly Held page = new(() => new Cut().Put(Items.Page(), 8, 8, .7f, -14));
    static readonly Pose inCoat = Pose.Idle with { Nod = 14, NearHand = new(26, -40) };
    static readonly Pose reads = Pose.Idle with { Nod = 18, NearHand = new(66, -40), Holds = page };
    static readonly Pose lowersPage = Pose.Idle with { NearHand = new(40, -112), Holds = page };

    /// <summary>He looks at it once more, and thinks better of it.</summary>
    public static readonly Pose[] TakesOutPage = [Pose.Idle, inCoat, inCoat, reads, reads, reads, lowersPage];

    public static readonly Pose[] PutsPageAway = [lowersPage, reads, reads, inCoat, Pose.Idle];

    /// <summary>The gold of a memory, with a deeper black.</summary>
    public static readonly Mood Sepia = new(0x120806, 0x5E301C, 0xE9B66C, 0xFFF7DA, 0xC8452B, 0xFFDC94);

    /// <summary>The bars of a half-round window, from the middle of its sill.</summary>
    public static Cut GreatWindow() =>
        new Cut()
            .Line(20, "-460,0 -460,120 ~-330,430 ~0,556 ~330,430 460,120 460,0")
            .Line(6, "-300,120 ~-212,326 ~0,408 ~212,326 300,120")
            .Line(8, "-110,120 ~-78,196 ~0,228 ~78,196 110,120")
            .Repeat(7, (cut, i) => cut.Put(new Cut().Line(6, "0,110 0,446"), 0, 120, turn: 67.5f - i * 22.5f))
            .Line(10, "-460,120 460,120")
            .Box(-490, -18, 980, 22);

    /// <summary>Three piles; the tallest is about to go over.</summary>
    public static Cut BookTowers()
    {
        var books = new Cut();
        foreach (var (x, piles) in new[] { (-110, 4), (0, 7), (110, 3) })
        {
            for (var (pile, up) = (0, 0f); pile < piles; pile++)
            {
                var some = Books(5, pile + x + 200);
                books.Put(pile == 3 ? some : some.Muted(), x + pile * pile * 1.8f, up);
                up += some.Bounds().Bottom;
            }
        }
        return books.Sized(1.35f);
    }

    /// <summary>On its frosted pane stands Anna's shadow, with the tray.</summary>
    public static Cut GlassDoor() =>
        new Cut()
            .Box(-150, 0, 300, 640)
            .Flame.Box(-120, 150, 240, 460)
            .Put(
                People
                    .Anna.Draw(Pose.Idle with { Nod = 10, NearHand = new(60, -70), FarHand = new(60, -70) })
                    .Box(36, 246, 84, 6)
                    .Put(Kettle(), 80, 252, .5f)
                    .Silhouette(.16f),
                26,
                70,
                1.16f,
                flip: true
            )
            .Body.Box(-150, 0, 300, 170)
            .Lift.Box(-116, 26, 232, 110)
            .Flame.Oval(-134, 250, 9);

    /// <summary>The frame of a three-cornered window, open in the middle.</summary>
    public static Cut GableWindow() =>
        new Cut()
            .Line(26, "-436,0 0,556 436,0 -436,0")
            .Pair(new Cut().Line(10, "200,0 200,300").Line(5, "200,150 316,150").Line(5, "310,0 310,150"))
            .Line(8, "-110,410 110,410");

    /// <summary>It streams to the right from its rail.</summary>
    public static Cut BlownCurtain() =>
        new Cut()
            .Pale.Shape("-30,20 ~60,-90 ~250,-140 ~420,-110 600,-150 ~520,-170 540,-220 ~450,-216 440,-280 ~280,-290 ~90,-220 ~0,-100")
            .Shade.Taper(2, 14, "-10,-20 ~110,-150 ~320,-180 520,-176")
            .Taper(2, 16, "-10,-50 ~100,-190 ~280,-240 446,-230");
}
