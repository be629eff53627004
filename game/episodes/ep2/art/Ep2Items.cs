/*
 * Draws the things that are carried in this episode, each as a new Cut that depends on no other
 * call. Most are built from the back forwards, so that a later part hides the rough end of an
 * earlier one, and several pass through Items.Turned to be shown aslant. The class is partial: the
 * blades and the large views of the postcard belong to it too.
 */
namespace Lantern.Art;

/// <summary>What is carried in episode 2 only.</summary>
public static partial class Ep2Items
{
    /// <summary>
    /// The sea comes after the sun and covers its lowest 3 units. The piles reach 30, just into the
    /// deck that starts at 29, so no gap shows between them.
    /// </summary>
    public static Cut Postcard() =>
        Items.Turned(
            8,
            new Cut()
                .Pale.Box(-54, 0, 108, 72, 3)
                .Sky.Box(-48, 6, 96, 60)
                .Flame.Oval(20, 39, 16)
                .Tone(.35f)
                .Box(-48, 6, 96, 20)
                .Body.Box(-48, 29, 86, 4)
                .Repeat(6, (piles, i) => piles.Box(i * 15 - 44, 14, 3, 16))
                .Shape("7,33 33,33 33,42 ~28,48 20,56 ~12,48 7,42")
                .Accent.Box(-42, 54, 38, 5)
        );

    /// <summary>
    /// The four envelopes rise by 8 each, shift by -3 and 3 in turn, and are turned 9, 4, -1 and
    /// -6, so the pile looks untidy. The string must follow them to lie on top.
    /// </summary>
    public static Cut Letters() =>
        new Cut()
            .Repeat(4, (pile, i) => pile.Put(new Cut().Pale.Box(-48, 0, 96, 56, 2).Shade.Line(2, "-46,54 0,26 46,54"), i % 2 * 6 - 3, i * 8, 1, 9 - i * 5))
            .Accent.Line(6, "0,0 3,80")
            .Line(6, "-48,54 50,44")
            .Ring(-10, 60, 11, 4, 7)
            .Ring(14, 60, 11, 4, 7);

    /// <summary>One edge is worn flat.</summary>
    public static Cut LuckyCoin() =>
        new Cut().Flame.Shape("32,24 32,72 ~10,90 ~-26,82 ~-44,48 ~-26,14 ~10,6").Body.Ring(-4, 48, 27, 2.5f).Line(6, "-15,62 ~-19,44 ~-4,33 ~11,44 7,62");

    public static Cut MusicBox(bool playing = false)
    {
        // Only the lid depends on playing. It is also the Cut to which the rest is added, so it
        // lies behind the box.
        var lid = playing
            ? new Cut()
                .Tone(.3f)
                .Shape("-46,44 46,44 40,100 -40,100")
                .Accent.Shape("-37,50 37,50 33,93 -33,93")
                .Pale.Shape("-4,46 4,46 3,60 16,62 4,72 0,80 -4,72 -16,62 -3,60")
                .Oval(0, 83, 5)
            : new Cut().Tone(.3f).Shape("-50,46 50,46 ~44,62 0,68 ~-44,62");
        // The box reaches 46 and covers the foot of the open lid, which starts at 44; the brass
        // strip from 42 to 46 then runs along the seam.
        return lid.Tone(.42f)
            .Box(-47, 6, 94, 40, 3)
            .Body.Box(-44, 0, 12, 7)
            .Box(32, 0, 12, 7)
            .Flame.Box(-49, 42, 98, 4)
            .Oval(0, 24, 13)
            .Deep.Box(-2.5f, 14, 5, 20);
    }

    public static Cut MirrorPiece() =>
        new Cut()
            .Body.Shape("-34,4 6,-3 40,36 12,106 -10,62")
            .Pale.Shape("-29,7 5,2 35,37 12,97 -6,60")
            .Shade.Shape("-20,22 26,60 22,72 -15,36")
            .Line(2, "-8,10 30,42");

    /// <summary>
    /// The five long strands spread from 16 wide at the ring to 64 at the hem. The four cross
    /// strands narrow upwards, with half widths of 38, 36, 30 and 20, and are pulled 12, 10, 8 and
    /// 6 below their ends. The floats sit near the outer and middle strand ends.
    /// </summary>
    public static Cut FishingNet() =>
        new Cut()
            .Tone(.62f)
            .Repeat(5, (net, i) => net.Line(2.6f, $"{i * 4 - 8},92 ~{i * 20 - 40},48 {i * 16 - 32},{4 + Math.Abs(i - 2) * 6}"))
            .Repeat(4, (net, i) => net.Line(2.6f, $"{-38 + i * i * 2},{22 + i * 17} ~0,{10 + i * 19} {38 - i * i * 2},{22 + i * 17}"))
            .Ring(0, 97, 9, 4)
            .Accent.Oval(-36, 18, 9, 7)
            .Oval(0, 5, 9, 7)
            .Oval(36, 18, 9, 7);

    public static Cut Rock() =>
        new Cut()
            .Tone(.45f)
            .Shape("~-46,14 ~-34,52 ~4,68 ~40,48 ~47,14 ~20,0 ~-22,0")
            .Shade.Shape("~-42,12 ~0,14 ~34,34 45,30 ~44,10 ~18,0 ~-22,1")
            .Pale.Line(3, "-32,46 ~-4,40 26,56");

    /// <summary>
    /// The two branches come before the trunk, which covers the places where they grow from it.
    /// </summary>
    public static Cut TideLog() =>
        Items.Turned(
            -48,
            new Cut()
                .Tone(.66f)
                .Taper(9, 3, "6,34 ~22,44 30,62")
                .Taper(8, 3, "-8,66 ~-22,76 -30,94")
                .Shape("-12,-12 -5,-20 1,-13 9,-22 ~11,8 ~7,36 ~13,64 ~8,88 12,116 5,104 0,124 -4,102 -12,110 ~-8,84 ~-15,58 ~-9,30 ~-14,6")
                .Shade.Line(2, "-5,-6 ~-2,20 ~-6,44 -3,74")
                .Line(2, "4,0 ~3,24 ~6,52 3,92")
                .Oval(-5, 56, 3.4f, 6)
        );

    public static Cut Teardrop() =>
        new Cut().Pale.Shape("0,100 ~16,62 ~30,30 ~18,4 ~-18,4 ~-30,30 ~-16,62").Shade.Shape("4,78 ~26,32 ~15,7 -8,6 ~12,26").Flame.Oval(-11, 32, 5, 9);

    public static Cut Morphine() =>
        new Cut()
            .Tone(.34f)
            .Shape("-26,0 26,0 26,54 ~20,68 9,72 9,86 -9,86 -9,72 ~-20,68 -26,54")
            .Tone(.7f)
            .Box(-12, 84, 24, 15, 3)
            .Pale.Box(-20, 12, 40, 38, 2)
            .Accent.Oval(-6, 35, 7)
            .Oval(6, 35, 7)
            .Oval(0, 40, 7)
            .Body.Line(2, "0,30 1,16");

    /// <summary>
    /// The pages reach x 38 and the cover, laid over them, only 33, so a pale strip of 5 is all
    /// that shows of the paper.
    /// </summary>
    public static Cut Bible() =>
        Items.Turned(
            -8,
            new Cut()
                .Pale.Box(-30, 3, 68, 90, 3)
                .Tone(.2f)
                .Box(-37, 0, 70, 98, 4)
                .Deep.Box(-37, 0, 9, 98, 4)
                .Flame.Box(-1, 26, 7, 52)
                .Box(-14, 56, 33, 7)
                .Accent.Shape("12,1 20,1 20,-14 16,-10 12,-14")
        );

    /// <summary>
    /// The two arms cross near the top, and the rivet at y 68 is drawn last to lie over them.
    /// NailToolInHand reuses this drawing, so a change here shows in the hand as well.
    /// </summary>
    public static Cut NailTool() =>
        Items.Turned(
            -36,
            new Cut()
                .Tone(.5f)
                .Taper(5, 9, "-13,-14 ~-7,40 5,78")
                .Taper(5, 9, "13,-14 ~7,40 -5,78")
                .Taper(13, 4, "4,76 ~20,94 2,110")
                .Taper(13, 4, "-4,76 ~-20,94 -2,110")
                .Flame.Oval(0, 68, 4.5f)
        );
}
