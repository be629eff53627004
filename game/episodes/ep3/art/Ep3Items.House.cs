/*
 * Draws the things found in the house, each as a new Cut. Several are drawn upright round x 0,
 * where their numbers are easy to match, and only then tilted by Items.Turned. Feather and
 * SingersMask have two states, which share one base and differ in what is added at the end. The
 * two sides of the large ticket both start from BareTicket, so their outlines agree.
 */
namespace Lantern.Art;

// What is found in the house beyond the fog.
public static partial class Ep3Items
{
    public static Cut Gloves() => new Cut().Put(Items.Glove(), -16, 4, .86f, 14).Put(Items.Glove(), 18, 0, .86f, -8, flip: true);

    public static Cut Doorknob() =>
        Items.Turned(
            -30,
            new Cut()
                .Flame.Oval(0, 70, 33, 27)
                .Shape("-9,48 9,48 ~8,30 14,20 -14,20 ~-8,30")
                .Box(-27, 10, 54, 11, 4)
                .Shade.Shape("~4,44 ~28,54 ~32,76 ~20,92 ~22,66")
                .Ring(0, 70, 14, 2, 11)
                .Pale.Oval(-15, 80, 7, 4)
                .Body.Box(-7, -4, 14, 14)
        );

    public static Cut Feather(bool resin = false)
    {
        // The slits leave the quill by turns, even ones to the left and odd ones to the right,
        // each starting 12 higher: 36, 48, 60, 72, 84.
        var feather = new Cut()
            .Body.Shape("0,22 ~-14,38 -17,58 -9,60 -17,68 ~-12,94 2,116 ~15,90 17,62 9,58 16,52 ~11,34")
            .Slit.Repeat(5, (cut, i) => cut.Line(1, (0, 36 + i * 12), (i % 2 == 0 ? -11 : 11, 50 + i * 12)))
            .Pale.Taper(4, 1, "0,-10 ~-1,50 2,108");
        // The resin is added before the turn, so it tilts with the quill and stays round its tip
        // at 0,-10.
        return Items.Turned(-34, resin ? feather.Flame.Shape("~0,16 ~10,-4 ~6,-18 ~-8,-16 ~-9,-2").Pale.Oval(-3, -8, 2.4f) : feather);
    }

    public static Cut WardrobeKey() =>
        Items.Turned(
            -50,
            new Cut().Accent.Taper(3, 12, "0,84 ~14,92 30,70").Flame.Ring(0, 72, 11, 5).Box(-3, 18, 6, 44).Shape("2,20 16,20 16,26 10,26 10,33 2,33")
        );

    /// <summary>
    /// The tag and its string are placed to suit the key as Items.Key draws it; if that key
    /// changes, these numbers must follow. The tag covers the string's lower end.
    /// </summary>
    public static Cut MausoleumKey() =>
        new Cut()
            .Put(Items.Key())
            .Body.Line(1.6f, "22,74 ~36,60 32,44")
            .Pale.Shape("32,48 44,38 44,8 20,8 20,38")
            .Shade.Line(2, "25,30 39,30")
            .Line(2, "25,20 35,20");

    /// <summary>
    /// The outline is written out for both sides and not mirrored by Pair, so a change on one side
    /// has to be repeated with the sign of x turned.
    /// </summary>
    public static Cut Dress() =>
        new Cut()
            .Accent.Shape(
                "-17,100 -8,102 ~0,90 8,102 17,100 ~28,92 26,82 16,84 ~10,66 ~26,40 42,2 ~20,-2 ~0,3 ~-20,-2 -42,2 ~-26,40 ~-10,66 -16,84 -26,82 ~-28,92"
            )
            .Shade.Taper(1, 6, "-4,60 ~-12,30 -18,2")
            .Taper(1, 7, "5,60 ~12,30 20,1")
            .Pale.Line(3.4f, "-11,66 11,66")
            .Line(2.2f, "-9,101 ~0,89 9,101");

    public static Cut Wig() =>
        new Cut()
            .Flame.Shape(
                "0,96 ~-22,102 ~-38,76 ~-36,48 ~-46,24 -30,0 ~-26,16 -16,8 ~-20,40 ~-20,66 0,84 ~20,66 ~20,40 16,8 ~26,16 30,0 ~46,24 ~36,48 ~38,76 ~22,102"
            )
            .Shade.Line(1.8f, "-4,92 ~-28,76 ~-27,46 -35,18")
            .Line(1.8f, "4,92 ~28,76 ~27,46 35,18")
            .Accent.Shape("22,90 38,102 40,82")
            .Shape("22,90 12,106 8,88");

    /// <summary>The singer's mask has a feather over each eye; broken, it lacks one and is cracked from there.</summary>
    public static Cut SingersMask(bool broken = false)
    {
        var plume = new Cut()
            .Body.Taper(3, 11, "0,0 ~-2,16 6,30")
            .Taper(11, 1, "5,29 ~20,40 40,30")
            .Repeat(4, (cut, i) => cut.Taper(4, 1, $"{6 + i * 8},32 {14 + i * 8},{16 + i}"));
        // The left plume goes in before the face, which covers its root.
        var mask = new Cut()
            .Put(plume, -16, 70, flip: true)
            .Pale.Shape("~0,86 ~27,76 ~31,48 ~19,16 ~0,0 ~-19,16 ~-31,48 ~-27,76")
            .Body.Shape("-24,52 ~-15,58 -5,50 ~-15,46")
            .Shape("24,52 ~15,58 5,50 ~15,46")
            .Shade.Line(1.8f, "0,52 ~4,35 -2,33")
            .Accent.Oval(0, 19, 7, 5.5f)
            .Body.Oval(0, 19, 3, 2.4f);
        // The hole of the broken mask is at 16,72, where the whole one has its right plume. The
        // crack starts there and runs down through the right eye.
        return broken ? mask.Body.Oval(16, 72, 3.4f).Line(2.6f, "16,72 9,62 15,54 10,42 19,32 14,20 19,14") : mask.Put(plume, 16, 70).Flame.Oval(16, 71, 3);
    }

    /// <summary>
    /// Painted from the back forward: belly, neck, pegs, tailpiece and bridge. The string comes
    /// last because it passes over the bridge at 27.
    /// </summary>
    public static Cut Violin() =>
        Items.Turned(
            -32,
            new Cut()
                .Accent.Shape("~0,-8 ~22,0 ~24,20 17,27 ~12,35 17,44 ~19,58 ~0,68 ~-19,58 -17,44 ~-12,35 -17,27 ~-24,20 ~-22,0")
                .Body.Shape("-4,38 4,38 3,102 -3,102")
                .Oval(0, 107, 6)
                .Line(3, "-9,98 9,98")
                .Shape("-5,18 5,18 2,-4 -2,-4")
                .Line(1.8f, "-12,18 ~-8,28 -9,38")
                .Line(1.8f, "12,18 ~8,28 9,38")
                .Pale.Line(2.4f, "-6,27 6,27")
                .Line(.9f, "0,16 0,100")
        );

    /// <summary>
    /// The frame stops at x 360 to clear the side notches, which bend in towards 390. The rule at
    /// 215 parts the two lines of lettering.
    /// </summary>
    public static Cut TicketFromClose() =>
        BareTicket()
            .Accent.Line(8, "-360,40 360,40 360,400 -360,400 -360,40")
            .Line(4, "-200,215 200,215")
            .Put(Pictures.Lettering("LANTERN HOUSE", 66, dark: true), 0, 260)
            .Put(Pictures.Lettering("ADMIT ONE", 52, dark: true), 0, 110);

    public static Cut TicketFromBehind() => BareTicket().Put(Pictures.Scrawl("Varaza", 130).Silhouette(.1f), 0, 160, turn: 4);

    /// <summary>
    /// The notches run from 170 to 270, so their middle is at half the height of 440.
    /// </summary>
    static Cut BareTicket() => new Cut().Pale.Shape("-440,0 440,0 440,170 ~390,220 440,270 440,440 -440,440 -440,270 ~-390,220 -440,170");
}
