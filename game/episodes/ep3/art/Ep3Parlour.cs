/*
 * Builds the pictures of the old lady's room and of her game from shapes at fixed coordinates,
 * mostly with y rising from an object's foot. Within a chain, a colour such as Pale or Tone holds
 * for the shapes after it, and later shapes lie over earlier ones, so the order of calls decides
 * both colour and layering. Symmetrical things give only their right half to Pair. The wardrobe
 * views share one carcass, and the boys share one figure. Uneven spacing comes from remainders of
 * the index instead of a random source, so the same arguments give the same layout.
 */
namespace Lantern.Art;

/// <summary>The old lady's things, and what her game shows.</summary>
public static class Ep3Parlour
{
    /// <summary>
    /// Creeper and CastPhotograph take copies of this with a book in hand; the shared figure itself
    /// stays empty-handed.
    /// </summary>
    static readonly Figure schoolboy = People.Boy with { Hat = Hat.None, Held = Held.None };

    /// <summary>
    /// The leaf starts at x = 8, so the pair leaves a gap 16 wide down the middle. The accent scrap
    /// comes last, to hang out of that gap over the right leaf.
    /// </summary>
    public static Cut Wardrobe() => Carcass().Pair(WardrobeLeaf()).Accent.Shape("0,200 ~26,176 ~36,130 52,92 ~28,100 12,84 ~6,130 0,140");

    /// <summary>The right one, shut.</summary>
    public static Cut WardrobeLeaf() =>
        new Cut().Lift.Shape("8,50 104,50 104,400 ~70,450 8,470").Slit.Line(2, "24,70 ~80,200 ~36,330 ~76,400 50,424").Flame.Oval(18, 270, 7);

    /// <summary>Without its leaves.</summary>
    public static Cut InsideWardrobe() =>
        Carcass()
            .Tone(.42f)
            .Shape("-104,50 104,50 104,400 ~70,450 ~0,470 ~-70,450 -104,400")
            .Body.Line(6, "-104,416 104,416")
            .Line(5, "0,416 0,392 -52,364 52,364 0,392");

    /// <summary>
    /// Each leaf is hinged at x = 104 and runs there from 50 to 400, the edge of the opening in
    /// InsideWardrobe; move one and the other must follow. Its free edge is taller, 24 to 470, so
    /// that it seems to swing towards the viewer.
    /// </summary>
    public static Cut OpenWardrobe() => InsideWardrobe().Lift.Pair(new Cut().Lift.Shape("104,50 150,24 150,470 104,400"));

    /// <summary>A tiled chimney piece; in its embers something glints.</summary>
    public static Cut Chimney() =>
        new Cut()
            .Shape("-160,0 -160,250 -180,256 -180,278 -130,278 ~-84,400 -70,860 70,860 ~84,400 130,278 180,278 180,256 160,250 160,0")
            .Lift.Repeat(7, (cut, i) => cut.Box(-152 + i * 44, 206, 40, 36, 4))
            .Tone(.26f)
            .Shape("-104,0 ~-120,100 ~-70,172 ~0,188 ~70,172 ~120,100 104,0")
            .Accent.Shape("-98,0 ~-60,34 ~0,44 ~60,32 98,0")
            .Flame.Repeat(7, (cut, i) => cut.Oval(-66 + i * 22, 10 + i * 7 % 16, 7, 4))
            .Lamp(0, 50, 300, .7f);

    /// <summary>
    /// The smaller disc leaves a dark rim of 7 round the knob, and the glint is centred up and to
    /// the left of its middle.
    /// </summary>
    public static Cut KnobInAshes() => new Cut().Deep.Oval(0, 0, 26).Flame.Oval(0, 0, 19).Pale.Shape("-8,50 -4,14 26,10 -4,6 -8,-22 -12,6 -42,10 -12,14");

    /// <summary>
    /// Seen from the front, unlike the chair of the same name in Ep3Playbills. The five holes in
    /// the lace stand at 302, 293, 284, 293 and 302, a V that follows the cloth's lower point.
    /// </summary>
    public static Cut WingChair() =>
        new Cut()
            .Pair(new Cut().Taper(18, 8, "70,60 ~84,30 78,0"))
            .Shape("-86,50 86,50 ~104,130 ~110,166 76,176 ~96,250 ~70,310 ~0,330 ~-70,310 ~-96,250 -76,176 ~-110,166 ~-104,130")
            .Lift.Box(-62, 130, 124, 160, 40)
            .Box(-74, 92, 148, 34, 14)
            .Pale.Shape("-44,322 ~0,330 44,322 34,280 0,252 -34,280")
            .Shade.Repeat(5, (cut, i) => cut.Oval(-24 + i * 12, 284 + MathF.Abs(i - 2) * 9, 3.4f));

    /// <summary>
    /// The top is 116 wide at y = 182, the same width as the foot of Diary, which therefore fits
    /// when put at 0,182.
    /// </summary>
    public static Cut DiaryStand() =>
        new Cut().Pair(new Cut().Taper(10, 6, "0,50 ~30,30 48,0")).Box(-6, 40, 12, 130).Oval(0, 100, 13, 20).Shape("-66,166 66,166 58,182 -58,182");

    public static Cut Diary() =>
        new Cut()
            .Accent.Shape("-58,0 58,0 64,66 -64,66")
            .Pale.Pair(new Cut().Pale.Shape("1,4 52,6 57,70 ~26,76 1,66"))
            .Shade.Repeat(4, (cut, i) => cut.Box(-46, 18 + i * 12, 36, 3).Box(10, 18 + i * 12, 36, 3));

    /// <summary>Rows of strokes, always three together.</summary>
    public static Cut Tallies(int columns = 5, int rows = 6) => new Cut().Repeat(columns * rows * 3, (cut, i) =>
        {
            // Every three strokes make a group, groups fill a row, and odd rows shift by 20. With
            // 5 columns, stroke 16 is the second of group 5, which opens row 1: x = 0 + 12 + 20 =
            // 32 and y = 58 + 112 % 6 = 62.
            var (x, y) = (i / 3 % columns * 62 + i % 3 * 12 + i / 3 / columns % 2 * 20, i / 3 / columns * 58 + i * 7 % 6);
            // The foot strays from the top by -3 to 3, so the strokes look made by hand.
            cut.Taper(4, 2, $"{x},{y + 34} {x + i * 5 % 7 - 3},{y}");
        });

    /// <summary>Where two hands have worn the paper away.</summary>
    public static Cut WornPlace() =>
        new Cut()
            .Tone(.86f)
            .Shape("-30,170 20,156 54,164 70,120 104,96 96,50 112,10 80,-24 40,-16 14,-60 -24,-30 -70,-44 -84,0 -112,30 -92,84 -62,104 -66,146")
            .Tone(.4f)
            .Shape("14,-60 40,-16 80,-24 ~56,-70 34,-104")
            .Pair(new Cut().Tone(.5f).Oval(56, 40, 15, 18).Line(6, "44,38 28,54").Repeat(4, (hand, i) => hand.Line(5.5f, $"{46 + i * 7},50 {42 + i * 11},84")));

    /// <summary>A boy on tiptoe, caught between two steps.</summary>
    public static Cut Creeper(int which = 0) =>
        (which == 0 ? schoolboy with { Held = Held.Book } : schoolboy).Draw(
            new Pose(16 + which * 8, 10 + which * 9, -12, new(-46, 0), new(50, 40 - which * 16), new(80 + which * 22, -40 + which * 26), new(-50, -90))
        );

    /// <summary>A row of masked spectators behind its parapet, from its 0,0 to the right.</summary>
    public static Cut Spectators(int count = 6)
    {
        // One guest serves for the whole row; only place, height and tilt vary below.
        var guest = new Cut()
            .Shape("-72,-90 ~-60,-14 ~0,10 ~60,-14 72,-90")
            .Oval(0, 54, 42, 54)
            .Pale.Shape("~10,98 ~42,82 ~42,44 ~14,2 ~-20,40 ~-22,82")
            .Deep.Oval(-3, 60, 9, 6)
            .Oval(28, 60, 8, 6)
            .Oval(14, 24, 5, 7);
        // Guests stand 150 apart, raised by 0 to 11 and turned by -8 to 4. The parapet follows
        // them so that it hides their shoulders below -50, and its length grows with the count:
        // for six, the last guest is at 750 and the top edge ends at 810.
        return new Cut()
            .Repeat(count, (row, i) => row.Put(guest, i * 150, i * 7 % 12, turn: i * 5 % 13 - 8))
            .Body.Shape($"-100,-50 {count * 150 - 90},-50 ~{count * 150 - 50},-80 {count * 150 - 60},-200 -100,-200")
            .Slit.Line(3, $"-100,-52 {count * 150 - 90},-52");
    }

    /// <summary>A child's bed; somebody very small sits up in it.</summary>
    public static Cut Cot() =>
        new Cut()
            .Pale.Shape("-130,70 130,70 130,104 ~20,116 ~-40,124 -130,108")
            .Body.Box(-140, 52, 280, 18)
            .Line(11, "-140,0 -140,230")
            .Line(11, "140,0 140,170")
            .Oval(-140, 238, 12)
            .Oval(140, 178, 12)
            .Line(5, "-140,140 140,140")
            .Repeat(9, (cut, i) => cut.Box(-114 + i * 28, 60, 4, 80));

    /// <summary>Three masked boys on a stage; the last has a book.</summary>
    public static Cut CastPhotograph()
    {
        // The pale card leaves a margin of 40 round the picture, but 60 below it.
        var photograph = new Cut().Pale.Box(-440, -300, 880, 600).Tone(.42f).Box(-400, -240, 800, 500).Tone(.74f).Oval(0, 10, 360, 245);
        // The result is dropped here and in the loop below, which works only because a Cut's
        // methods change the cut they are called on.
        photograph.Tone(.26f).Box(-400, -240, 800, 66);
        // The x value also picks the pose: the boy at -180 talks and the others idle, so moving
        // him means changing the test too. All stand at y = -180, just inside the stage strip,
        // which ends at -174.
        foreach (var (x, held) in new[] { (-180, Held.None), (0, Held.None), (180, Held.Book) })
            photograph.Put((schoolboy with { Held = held }).Draw(x == -180 ? Pose.Talk : Pose.Idle), x, -180, 1.4f).Put(Items.Mask(), x + 12, 84, 1.05f);
        // Hung twice from 260, the picture's top edge, and flipped for the right side.
        var drape = Drapery.Drape(150, 440).Muted();
        // Curtains and footlights come after the boys so that they stand in front of them.
        return photograph
            .Put(drape, -398, 260)
            .Put(drape, 398, 260, flip: true)
            .Put(Drapery.Pelmet(800, 6).Muted(), 0, 260)
            .Pale.Repeat(7, (lights, i) => lights.Oval(-300 + i * 100, -212, 15, 9))
            .Line(2, "400,120 330,190 300,260");
    }

    /// <summary>The broken mask from close, on one of her lace mats.</summary>
    public static Cut MaskOnLace()
    {
        var plume = new Cut().Taper(9, 2, "0,0 ~-30,110 -150,200");
        for (var barb = 0; barb < 16; barb++)
        {
            // The roots follow the bend of the shaft by a square: the last, barb 15, lies at about
            // -143,198, close to the tip at -150,200.
            var (x, y) = (-4 - barb * barb * .62f, 30 + barb * 11.2f);
            // One barb goes left and one up from each root, both shorter towards the tip: the left
            // one reaches 76 at first and 46 at last.
            plume.Taper(12, 1, $"{x},{y} ~{x - 34},{y + 4} {x - 76 + barb * 2},{y - 8}").Taper(12, 1, $"{x},{y} ~{x + 12},{y + 30} {x + 4},{y + 64 - barb}");
        }
        // Only the right eye, brow and cheek; Pair adds the left ones.
        var eye = new Cut().Shape("24,34 ~64,60 ~104,54 126,50 ~96,20 ~58,16").Taper(7, 2, "22,84 ~74,112 130,92").Shade.Oval(88, -52, 34, 22);
        return new Cut()
            .Tone(.56f)
            .Repeat(28, (lace, i) => lace.Put(new Cut().Tone(.56f).Ring(0, 350, 32, 14), turn: i * 360f / 28))
            .Oval(0, 0, 344)
            .Tone(.46f)
            .Ring(0, 0, 312, 5)
            .Pale.Shape("~0,190 ~126,146 ~156,20 ~106,-150 ~0,-250 ~-106,-150 ~-156,20 ~-126,146")
            .Pair(eye)
            .Shade.Taper(2, 8, "10,30 ~22,-60 -4,-78")
            .Accent.Shape("-48,-148 ~-16,-122 0,-128 ~16,-122 48,-148 ~0,-184")
            .Body.Oval(0, -150, 20, 9)
            .Put(plume, -76, 140)
            .Oval(76, 142, 10)
            .Taper(7, 2, "76,142 58,112 80,78 66,40 84,-4 60,-56 88,-104 70,-150 78,-186")
            .Line(2, "84,-4 116,-30 124,-64")
            .Flame.Oval(-76, 140, 10);
    }

    /// <summary>
    /// The sides reach 124 at the foot, which leaves a frame of 20 beside the leaves and the
    /// opening, both of which end at 104.
    /// </summary>
    static Cut Carcass() =>
        new Cut().Shape("-124,0 -96,0 -84,26 84,26 96,0 124,0 124,420 138,440 ~80,490 ~0,516 ~-80,490 -138,440 -124,420").Put(Ironwork.Palmette(26, 6), 0, 512);
}
