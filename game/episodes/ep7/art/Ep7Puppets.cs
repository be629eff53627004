/*
 * Draws the clockwork theatre: its front, its curtain and lights, the puppets on their wires, the
 * scenery, and the gear behind. Wide and High give the size of the opening, whose sill lies at y
 * 0, and Curtain is cut to fill it. Puppets are figures from People or Ep7Villagers posed afresh
 * on each call, and the numbers and flags passed in choose the moment of the movement. No state is
 * kept between calls, so a scene animates a piece by asking for it again with another value.
 */
namespace Lantern.Art;

/// <summary>The lord's clockwork theatre, from the front and from behind.</summary>
public static class Ep7Puppets
{
    /// <summary>
    /// The columns stand at -376 and 376 and are 72 wide, so their inner edges fall at 340 to each
    /// side, half of this. Proscenium has those positions, and the 390 of its pediment, as plain
    /// numbers, so a new size must be carried over there.
    /// </summary>
    public const float Wide = 680;
    public const float High = 390;

    public static readonly Mood Works = new(0x0A060A, 0x3C1420, 0xB8683A, 0xFCE2A4, 0xB81F2C, 0xFFCB70, 0xA8D4E4);
    public static readonly Mood Nursery = new(0x070A18, 0x22386C, 0x78A6C4, 0xFFF2CC, 0xC8322B, 0xFFD27A);
    public static readonly Mood Wings = new(0x06070E, 0x1E2446, 0x6C84A8, 0xF8EECE, 0xC42C2A, 0xFFC670, 0x9CD0E0);

    /// <summary>All round the opening, whose sill has its middle at 0,0.</summary>
    public static Cut Proscenium()
    {
        var column = new Cut()
            .Box(-36, 0, 72, High)
            .Tone(.34f)
            .Repeat(3, (cut, i) => cut.Box(i * 18 - 22, 30, 8, High - 70, 4))
            .Flame.Box(-42, 8, 84, 10)
            .Box(-42, High - 26, 84, 10);
        // One column serves for both sides. The seven wheels alternate between 14 and 11 and
        // between two heights, and they come after the pale panel because they are seen as dark
        // shapes against it.
        return new Cut()
            .Put(column, -376)
            .Put(column, 376)
            .Shape("-440,390 440,390 440,436 ~250,452 ~130,500 0,530 ~-130,500 ~-250,452 -440,436")
            .Box(-430, -170, 860, 170)
            .Flame.Line(4, "-436,430 ~-250,446 ~-130,494 0,523 ~130,494 ~250,446 436,430")
            .Box(-440, -10, 880, 6)
            .Put(Carvings.Gilt("LANTERN HOUSE", 40), 0, 409)
            .Put(Items.Lantern().Unlit(), 0, 460, .52f)
            .Tone(.62f)
            .Box(-390, -140, 780, 104, 20)
            .Repeat(7, (cut, i) => cut.Put(Clockwork.Wheel(i % 2 == 0 ? 14 : 11, 4).Silhouette(), i * 112 - 336, -88 + i % 2 * 14, .85f, i * 11));
    }

    /// <param name="down">From 0, gone up, to 1, on the boards.</param>
    public static Cut Curtain(float down)
    {
        // Fully down gives -4, a little below the sill, so no light shows under it. Fully up gives
        // 386, which leaves only a thin edge at the top.
        var hem = High * (1 - down) - 4;
        var curtain = new Cut();
        // Ten folds of 68 fill the 680 exactly. A width that 68 does not divide would let the last
        // fold stick out.
        for (var x = -Wide / 2; x < Wide / 2; x += 68)
        {
            // The hem runs from right to left because it carries on the outline from the upper
            // right corner. The same string then draws the fringe, so the two cannot part.
            var swag = $"{x + 68},{hem + 12} ~{x + 34},{hem} {x},{hem + 12}";
            curtain
                .Accent.Shape($"{x},{High} {x + 68},{High} {swag}")
                .Shade.Shape($"{x},{High} {x + 24},{High} {x + 9},{hem + 10} {x},{hem + 12}")
                .Flame.Line(6, swag);
        }
        return curtain;
    }

    public static Cut Bulbs() => new Cut().Repeat(9, (cut, i) => cut.Flame.Oval(i * 80 - 320, 4, 11).Lamp(i * 80 - 320, 8, 90, .45f));

    public static Cut Boy(bool speaking)
    {
        // The copy changes the dress and features for this puppet alone and leaves People.Boy as
        // it was.
        var boy = People.Boy with { Hat = Hat.None, Marks = Marks.Tie, Held = Held.Book, Features = new(Noses.Needle, Jaw.Gaunt, Eyes.Hollow, Lips.Level) };
        return new Cut()
            .Line(1.5f, "0,180 0,380")
            .Line(1.5f, "40,120 30,380")
            .Put(boy.Draw(Pose.Idle with { Nod = speaking ? -6 : 12, NearHand = new(76, -40), Mouth = speaking ? 1 : 0 }), size: .78f);
    }

    /// <param name="reach">From 0, his arms down, to 1, over his head.</param>
    public static Cut Father(float reach)
    {
        // This is the pose at reach 1. Mix blends towards it from an idle one with the head bowed,
        // so values in between give the stages of the movement.
        var catching = Pose.Idle with { Nod = -24, NearHand = new(84, 108), FarHand = new(-50, 124) };
        var father = People.Rirevezer.Draw(Pose.Mix(Pose.Idle with { Nod = 12 }, catching, reach));
        // Dividing by his own height makes him 228 tall whatever that height is, and the wire,
        // starting at 220, stays joined to his head.
        return new Cut().Line(1.5f, "0,220 0,380").Put(father, size: 228 / People.Rirevezer.Height, flip: true);
    }

    /// <summary>
    /// The blanket goes on last, over the pillow's lower part, so that the sleeper seems to lie
    /// under it.
    /// </summary>
    public static Cut Cot() =>
        new Cut()
            .Line(8, "-80,0 -80,66")
            .Line(8, "80,0 80,104")
            .Oval(-80, 70, 7)
            .Oval(80, 108, 7)
            .Pale.Oval(56, 58, 22, 11)
            .Oval(50, 72, 13)
            .Accent.Shape("-76,22 76,22 76,46 38,50 ~24,66 ~-30,60 -76,52");

    /// <summary>
    /// The flame is drawn after the glass and rises to 146, past the rim at 124, so its tip shows
    /// above.
    /// </summary>
    public static Cut NightLight() =>
        new Cut()
            .Box(-4, 0, 8, 70)
            .Box(-24, 66, 48, 7)
            .Box(-18, 0, 36, 6)
            .Pale.Shape("-15,73 15,73 20,124 -20,124")
            .Sky.Shape("-12,77 12,77 15,108 -15,108")
            .Flame.Shape("0,146 ~-9,118 ~0,106 ~9,118");

    /// <summary>
    /// Wires start 10 above each crow and end at 130, except for the third: its wire goes from 10
    /// to 11, so that bird seems to fly with nothing holding it.
    /// </summary>
    public static Cut WiredCrows() =>
        new Cut().Repeat(7, (cut, i) =>
            cut.Line(1.5f, $"{i * 58 - 174},{i % 2 * 44 + 10} {i * 58 - 174},{(i == 2 ? 11 : 130)}")
                .Put(Animals.FlyingCrow(i % 2 - .3f), i * 58 - 174, i % 2 * 44, .36f)
        );

    public static Cut Lever(bool pulled)
    {
        // The arm is drawn from its pivot at 0,0, so the turn swings it about its foot. The case
        // is added afterwards and hides that foot.
        var arm = new Cut().Taper(16, 10, "0,0 0,190").Accent.Oval(0, 200, 22);
        return new Cut()
            .Put(arm, 0, 110, turn: pulled ? -52 : 10)
            .Body.Shape("-66,0 66,0 56,110 ~40,150 ~0,166 ~-40,150 -56,110")
            .Flame.Oval(0, 116, 11)
            .Put(Carvings.Gilt("BEGIN", 28), 0, 44);
    }

    /// <summary>The dragon's head with nobody looking out between its teeth.</summary>
    public static Cut EmptyHead(bool withCoin)
    {
        // The dark oval is added to the very cut that DragonHead returns, so this counts on
        // getting a new one at each call.
        var head = Ep7Villagers.DragonHead().Deep.Oval(42, -18, 15, 17);
        return withCoin ? head.Put(Ep7HillItems.Token(), 150, -14, .42f) : head;
    }

    /// <param name="slumped">How far he has sunk forward, from 0 to 1.</param>
    public static Cut EmptyDragon(float slumped = 1) =>
        (Ep7Villagers.Dragon with { Hat = new(() => EmptyHead(withCoin: false).Sized(1.25f)) { IsWholeHead = true } }).Draw(
            Pose.Seated with
            {
                Lean = 26 * slumped,
                Nod = 26 * slumped,
                NearHand = new(62 - 42 * slumped, -92 - 44 * slumped),
                FarHand = new(44 - 34 * slumped, -96 - 40 * slumped),
            }
        );

    /// <summary>
    /// The cords come first and start at y 200. At x 150 the disc reaches about 248, so it covers
    /// their lower ends.
    /// </summary>
    public static Cut PaperMoon() =>
        new Cut()
            .Tone(-.7f)
            .Line(4, "-150,200 -150,560")
            .Line(4, "150,200 150,560")
            .Body.Oval(0, 0, 290)
            .Tone(-.07f)
            .Oval(-120, 110, 60)
            .Oval(140, 150, 34)
            .Oval(170, -40, 52)
            .Line(3, "-40,286 -30,190 -52,160")
            .Box(-240, -60, 70, 54);

    /// <summary>
    /// The remainder picks the column and the whole division the row: window 3 lands at 20,260.
    /// </summary>
    public static Cut HouseFlat() =>
        new Cut()
            .Shape("-110,0 -110,340 -130,340 0,500 50,440 50,490 80,490 80,400 130,340 110,340 110,0")
            .Tone(.3f)
            .Repeat(4, (cut, i) => cut.Box(i % 2 * 90 - 70, 150 + i / 2 * 110, 48, 70));

    /// <summary>
    /// The middle tree is a fifth larger. At 160 wide and 76 apart they overlap, each lying over
    /// the one to its left.
    /// </summary>
    public static Cut ForestFlat() =>
        new Cut().Repeat(3, (cut, i) =>
            cut.Put(
                new Cut().Shape("-10,0 -10,80 -80,80 -34,170 -64,170 -22,260 -44,260 0,370 44,260 22,260 64,170 34,170 80,80 10,80 10,0"),
                i * 76 - 76,
                0,
                1 + i % 2 * .2f
            )
        );

    /// <summary>
    /// The back row is larger, with crests at 135 against 97, so it shows above the front one. Its
    /// waves are 100 wide at a spacing of 78 and close up, while the front ones, 72 wide, leave
    /// gaps of 6 that the back row fills.
    /// </summary>
    public static Cut SeaFlat() =>
        new Cut()
            .Sky.Oval(20, -12, 170, 10)
            .Repeat(2, (cut, row) =>
                cut.Tone(.3f - row * .18f)
                    .Repeat(5, (waves, i) =>
                        waves.Put(
                            new Cut().Tone(.34f - row * .2f).Shape("-40,0 -40,60 ~-10,74 ~14,108 44,104 ~26,86 40,60 40,0"),
                            i * 78 - 156 + row * 20,
                            0,
                            1.25f - row * .35f
                        )
                    )
            );

    /// <summary>
    /// The bag's neck is its 0,0, so it hangs from the rope's end at any drop, and its bottom comes
    /// about 80 lower.
    /// </summary>
    public static Cut Sandbag(float drop) =>
        new Cut().Line(4, $"0,0 0,{-drop}").Put(new Cut().Shape("-12,6 12,6 6,-8 ~28,-40 ~24,-80 ~-24,-80 ~-28,-40 -6,-8"), 0, -drop);
}
