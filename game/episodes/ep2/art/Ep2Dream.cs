/*
 * Draws the dream's animals and altered rooms, in good part out of pieces from the waking house:
 * the ark, the iron bed, the glazed door and the hung coat are painted over, muted or put on
 * longer legs. A change to those pieces therefore changes the dream too. Ears is shared by Rabbit,
 * Teller and EaredCoat.
 */
namespace Lantern.Art;

/// <summary>What the child's tale has brought into the house.</summary>
public static class Ep2Dream
{
    /// <summary>Sits on a form in a school collar, and faces right.</summary>
    public static Cut Rabbit() =>
        new Cut()
            .Pale.Taper(22, 12, "10,16 ~46,8 50,-44")
            .Oval(66, -48, 28, 8)
            .Oval(-46, 20, 15)
            .Body.Shape("-38,0 ~-40,60 ~-20,116 18,116 ~34,60 34,0")
            .Line(17, "0,96 ~30,68 64,76")
            .Pale.Oval(74, 79, 13, 8)
            .Shape("-26,118 28,118 32,98 4,108 -28,100")
            .Put(Ears(), 0, 168)
            .Shape("~-30,150 ~-10,182 ~26,176 ~54,146 ~44,124 ~0,116")
            .Accent.Oval(20, 156, 8)
            .Oval(53, 143, 4)
            .Deep.Oval(22, 156, 3)
            .Line(1.6f, "50,132 ~38,130 30,134");

    /// <summary>
    /// The roots lie on either side of 0,0, so callers place and turn the pair by that one point;
    /// Teller tilts it by 14.
    /// </summary>
    public static Cut Ears() =>
        new Cut()
            .Pale.Shape("-18,0 ~-40,60 -34,130 ~-8,70 -2,0")
            .Shape("2,0 ~4,74 30,134 ~36,64 18,0")
            .Shade.Taper(3, 8, "-12,14 -26,90")
            .Taper(3, 8, "12,14 22,94");

    /// <summary>A rabbit in Noah's place.</summary>
    public static Cut Ark() => Ep2Attic.Ark().Sky.Box(-96, 128, 110, 92, 6).Put(Teller().Silhouette(), -50, 60, .3f);

    /// <summary>A long rabbit in a coat, who bends over something at the right.</summary>
    public static Cut Teller() =>
        new Cut()
            .Shape("-60,0 ~-56,180 ~-30,300 20,336 ~50,290 ~44,170 56,0")
            .Shape("~-4,350 ~26,384 ~66,366 ~100,322 ~80,304 ~20,316")
            .Put(Ears(), 26, 368, 1.2f, 14)
            .Taper(24, 10, "20,270 ~70,216 116,226");

    /// <summary>In a cassock, facing left.</summary>
    public static Cut Fox() =>
        new Cut()
            .Shape("-90,0 ~-70,150 ~-60,260 -24,320 50,320 ~86,240 ~84,120 110,0")
            .Shape("-170,338 ~-90,374 ~-50,408 -52,486 -8,426 20,424 56,486 ~64,400 76,350 50,310 ~-40,312 -140,306 -76,338")
            .Oval(-168, 340, 10)
            .Shape("90,10 ~180,20 ~240,100 ~226,200 190,270 ~160,180 ~146,110 80,70")
            .Taper(36, 16, "-30,270 ~-80,170 -170,104")
            .Repeat(3, (paw, i) => paw.Taper(7, 1, $"-166,106 ~{-190 - i * 4},{114 - i * 9} {-212 + i * 6},{96 - i * 3}"))
            .Fuse()
            .Flame.Shape("-66,372 ~-44,388 -22,386 ~-42,372")
            .Accent.Shape("-68,176 84,176 84,150 -72,150")
            .Pale.Box(-30, 296, 34, 12)
            .Shape("190,270 ~226,200 236,160 210,180 200,146 180,176 156,150 ~166,200")
            .Repeat(4, (teeth, i) => teeth.Shape($"{-152 + i * 16},338 {-142 + i * 16},338 {-147 + i * 16},{324 + i * 2}"));

    /// <summary>An iron bed whose legs have grown.</summary>
    public static Cut OnStilts(float legs) =>
        new Cut()
            .Repeat(4, (bed, i) => bed.Taper(13, 5, $"{Leg(i)},{legs + 24} ~{Leg(i) * 1.16f + i * 9},{legs * .55f} {Leg(i) * .9f},{i % 2 * 16}"))
            .Put(Bedrooms.IronBed(made: false, 400).Muted(), 0, legs);

    /// <summary>The gable's window, awake.</summary>
    public static Cut Pupil() => new Cut().Accent.Oval(0, 0, 50).Deep.Oval(0, 0, 27).Pale.Oval(-15, 17, 8);

    /// <summary>
    /// The seven lashes fan from -45 to 45 about a point 90 below the eye's middle, and the middle
    /// one stands from 60 to 132. They go on first and so lie under the eye.
    /// </summary>
    public static Cut OpenEye() =>
        new Cut()
            .Repeat(7, (eye, i) => eye.Put(new Cut().Taper(10, 1, "0,150 0,222"), 0, -90, turn: i * 15 - 45))
            .Shape("-180,0 ~0,92 180,0 ~0,-84")
            .Sky.Shape("-156,0 ~0,76 156,0 ~0,-70");

    /// <summary>A school coat on its peg, with ears growing out of the collar.</summary>
    public static Cut EaredCoat() => new Cut().Put(Ears(), 0, -10, .7f).Put(Ep2Lobby.HungCoat().Muted(), size: .7f);

    /// <summary>A tree with crows on all its boughs.</summary>
    public static Cut Rookery(int seed)
    {
        // The seed bends the trunk without random numbers: seed % 3 shifts the lower bend to -14,
        // 0 or 14, and seed % 2 the upper one to 16 or -24.
        var tree = new Cut().Taper(64, 26, $"0,0 ~{seed % 3 * 14 - 14},300 ~{16 - seed % 2 * 40},560 10,860");
        for (var i = 0; i < 4; i++)
        {
            // Boughs hold 3 and 2 birds by turns, which makes 10 in a tree. bird * bird * 3 lifts
            // them by 0, 3 and 12 as the bough rises.
            var bough = new Cut()
                .Taper(20, 3, "0,-30 ~70,0 ~190,6 300,44")
                .Taper(7, 1, "170,6 ~220,-20 270,-24")
                .Repeat(3 - (i + seed) % 2, (perch, bird) => perch.Put(Animals.Crow().Silhouette(), 80 + bird * 66, 4 + bird * bird * 3, .62f, flip: seed > 2));
            // The sides alternate, and the seed decides which comes first. With seed 3 the offset
            // is 69 % 50 = 19, so the boughs sit at 399, 491, 583 and 675.
            tree.Put(bough, 0, 380 + i * 92 + seed * 23 % 50, flip: (i + seed) % 2 == 0);
        }
        return tree;
    }

    /// <summary>The last box, upright and open, with a label.</summary>
    public static Cut LastBox() =>
        new Cut()
            .Shape("-56,0 56,0 90,330 50,460 -50,460 -90,330")
            .Tone(.6f)
            .Shape("-44,14 44,14 75,328 41,446 -41,446 -75,328")
            .Pale.Box(-36, 370, 72, 46, 14)
            .Accent.Shape("0,350 10,338 6,328 14,260 0,242 -14,260 -6,328 -10,338");

    /// <summary>
    /// Built like Ep2Attic.DormitoryDoor, but with tone .46 and a box 14 narrower, whose right edge
    /// is still at 100.
    /// </summary>
    public static Cut DeadDoor() => Ep2Lobby.GlazedDoor(open: true).Muted().Tone(.46f).Box(-46, 0, 146, 460);

    /// <summary>A leaf of the tale, in a child's large hand.</summary>
    public static Cut Page() =>
        new Cut()
            .Pale.Shape("-56,0 44,-4 ~56,20 70,44 -26,46 ~-38,22")
            .Shade.Repeat(3, (page, i) => page.Line(3, $"{-34 + i * 7},{10 + i * 12} {32 + i * 7},{8 + i * 12}"))
            .Lamp(6, 20, 110, .4f);

    /// <summary>
    /// Expects 0 to 3 and gives -202, -146, 146 and 202: the first term picks an end of the bed,
    /// 174 from the middle, and the second moves the leg 28 to the left or right of it.
    /// </summary>
    static float Leg(int number) => (number / 2 * 2 - 1) * 174 + (number % 2 * 2 - 1) * 28;
}
