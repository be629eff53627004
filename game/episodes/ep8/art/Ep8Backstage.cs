namespace Lantern.Art;

/// <summary>The theatre's yard and its scene dock.</summary>
public static class Ep8Backstage
{
    /// <summary>The places of the earlier episodes, as they are stored: bare shapes, each about 400 high.</summary>
    public static Cut[] StruckScenery() =>
        [
            Manor().Raised(60).Sized(.56f).Silhouette(),
            Lighthouse().Sized(.46f).Silhouette(),
            Graveyard.Church().Sized(.56f).Silhouette(),
            Ship().Sized(.6f).Silhouette(),
            Windmill().Put(new Cut().Put(Sails(), turn: 20), 0, 280).Sized(.8f).Silhouette(),
            Tree(400, 4).Silhouette(),
        ];

    /// <summary>Lantern House above its porch, which is 300 high.</summary>
    public static Cut UpperFront() =>
        new Cut()
            .Shape("-470,290 470,290 470,400 300,400 300,510 190,510 ~150,566 ~0,596 ~-150,566 -190,510 -300,510 -300,400 -470,400")
            .Pair(new Cut().Box(380, 0, 90, 300).Put(Urn().Muted(), 440, 400, .6f))
            .Put(Playhouse.Storey(5, 164, 110), 0, 380, .6f)
            .Put(Playhouse.Marquee(), 0, 290, .76f)
            .Put(Playhouse.GreatLantern().Unlit(), 0, 596, .27f)
            .Put(Playhouse.Queue(2, 56), 220, 510, .8f)
            .Put(Playhouse.Queue(2, 56), -220, 510, .8f, flip: true);

    /// <summary>Boards, nails and grain are all painted on one piece of canvas.</summary>
    public static Cut PaintedBoards() =>
        new Cut()
            .Box(-130, 0, 260, 360)
            .Put(Board(), 0, 70, turn: 8)
            .Put(Board(), 0, 300, turn: -7)
            .Put(Board(), 0, 180, turn: -22)
            .Put(Board(), 0, 180, turn: 17);

    /// <summary>A hand of cardboard that points to the right, on two strings.</summary>
    public static Cut Pointer(string word) =>
        Ep8Rigging.Flown(
            new Cut()
                .Box(-150, -40, 230, 80)
                .Put(Carvings.Gilt(word, 40), -36, -14)
                .Accent.Box(76, -44, 18, 88)
                .Pale.Shape("94,30 ~130,44 160,34 226,32 ~234,22 226,12 168,10 ~178,-6 ~170,-26 ~150,-40 94,-30"),
            130,
            1200
        );

    /// <summary>A bank of fog, cut from paper like everything else; round its middle.</summary>
    public static Cut FogBank(float width) =>
        new Cut().Pale.Repeat(9, (cut, i) => cut.Oval((i - 4) * width / 10, i * 47 % 70 - 40, width * (.2f - Math.Abs(i - 4) * .03f))).Fuse();

    /// <summary>A row of curling waves.</summary>
    public static Cut Breakers(int count, float size) =>
        new Cut().Repeat(count, (cut, i) => cut.Put(Breaker(new Cut()), (i - count / 2f) * 120 * size, 0, size));

    /// <summary>Waves on two spindles with cranks, as wide as the way that they bar.</summary>
    public static Cut Rollers() =>
        new Cut().Repeat(2, (cut, row) => cut.Put(Roller(), row * 16 - 8, 200 - row * 110)).Pair(new Cut().Shape("196,0 250,0 230,270 216,270"));

    /// <summary>Planks that run out to sea between mooring posts, under a lantern.</summary>
    public static Cut Jetty() =>
        new Cut()
            .Pale.Shape("-150,0 150,0 44,220 -44,220")
            .Shade.Repeat(9, (cut, i) => cut.Line(5 - i * .4f, (-148 + Along(i) * 106, Along(i) * 220), (148 - Along(i) * 106, Along(i) * 220)))
            .Pair(new Cut().Box(148, 0, 28, 170, 8).Box(92, 100, 18, 120, 6).Box(46, 200, 12, 80, 4).Line(5, "160,150 ~126,150 100,204 ~74,220 52,268"))
            .Body.Line(11, "-162,160 -162,470 -70,490")
            .Put(HangingLantern(10).Unlit(), -84, 486, .7f);

    /// <summary>Two trees that lean together, and a pale path between them. The second time it is marked with a star of the clearing.</summary>
    public static Cut ForestWay(bool toClearing) =>
        new Cut()
            .Pale.Shape("-130,0 130,0 ~130,300 0,520 ~-130,300")
            .Shade.Shape("-130,0 -90,0 ~10,80 -4,150 -130,170")
            .Shape("130,0 90,0 ~70,80 14,150 130,180")
            .Put(toClearing ? new Cut().Box(-1, 20, 2, 200).Put(new Cut().Flame.Inlay(Ep8Sea.Star()), 0, 0, 1.4f) : new Cut(), 0, 300)
            .Pair(new Cut().Taper(62, 10, "150,-4 ~146,280 ~50,490 -70,600").Taper(24, 3, "140,300 ~210,420 220,540").Taper(40, 4, "150,50 ~180,10 230,0"));

    public static Cut Thorns() => new Cut().Repeat(7, (cut, i) => cut.Put(Briar(), (i - 3) * 54, 0, .8f + i * 3 % 5 * .11f, (3 - i) * 4, i % 2 == 0));

    /// <summary>The bridge from which the lines are worked, with its wheels; 0,0 is the left end of its floor.</summary>
    public static Cut FlyGallery(int bays) =>
        new Cut()
            .Box(0, -16, bays * 120, 22)
            .Box(0, 70, bays * 120, 8)
            .Repeat(bays, (cut, i) => cut.Box(i * 120, 0, 8, 74).Line(4, (i * 120, 0), (i * 120 + 120, 74)).Line(4, (i * 120, 74), (i * 120 + 120, 0)));

    static float Along(int plank) => 1 - MathF.Pow(.78f, plank);

    static Cut Board() =>
        new Cut()
            .Tone(.5f)
            .Shape("-160,-26 156,-28 148,-6 162,26 -156,28 -148,4")
            .Shade.Line(3, "-130,10 ~-30,16 ~40,4 130,12")
            .Line(3, "-120,-12 ~0,-6 110,-16")
            .Ring(30, -2, 16, 3, 8)
            .Body.Oval(-132, 0, 5)
            .Oval(132, 0, 5);

    static Cut Breaker(Cut paper) =>
        paper.Shape("-2,-60 122,-60 122,10 ~92,18 ~80,44 102,54 ~80,76 ~44,58 -2,10").Pale.Taper(1, 7, "30,44 ~52,64 ~82,73 100,55");

    static Cut Roller() => new Cut().Line(10, "-240,10 264,10 264,-40 300,-40").Repeat(4, (cut, i) => cut.Put(Breaker(new Cut().Sky), i * 102 - 204, 0, .86f));

    static Cut Briar()
    {
        var briar = new Cut().Taper(20, 4, "0,0 ~-30,130 ~30,270 ~110,350 ~160,300 ~130,250 104,280");
        foreach (var (i, (x, y)) in new[] { (-16, 50), (-28, 110), (-18, 170), (4, 226), (36, 276), (74, 324), (130, 342) }.Index())
            (i % 3 == 0 ? briar.Accent : briar.Body).Shape($"{x},{y - 12} {x + (i % 2 == 0 ? 42 : -42)},{y + 16} {x},{y + 12}");
        return briar;
    }
}
