/*
 * Dresses one figure, People.Playwright, for six parts, and gives his poses and the drawings that
 * go with him. Holding makes each part by putting a different thing in his hand, and some parts
 * then change the hat by `with`. The poses build on one another, and static fields are filled from
 * top to bottom, so a base pose must stand above what uses it. Face assembles the close-up from
 * Cap, TiredEye and Beard, and Drafts piles up Ream.
 */
namespace Lantern.Art;

/// <summary>The playwright in the parts that he has given himself, and what he leaves lying about.</summary>
public static class Ep8Playwright
{
    public static readonly Figure Prompter = Holding(Script);
    /// <summary>
    /// The bell is wrapped in a Cut of its own to be shifted and shrunk; the private drawings below
    /// are passed as they are.
    /// </summary>
    public static readonly Figure CallBoy = Holding(() => new Cut().Put(Items.Bell(), 8, -70, .8f));
    public static readonly Figure Housekeeper = Holding(Keys);
    /// <summary>
    /// `with` applies to what Holding returns, so the broom stays and only the hat is replaced.
    /// </summary>
    public static readonly Figure Doorkeeper = Holding(Broom) with { Hat = Hat.Kepi };
    public static readonly Figure Harbourmaster = Holding(Spyglass) with { Hat = new(PaperHat) };
    public static readonly Figure Forester = Holding(ToyTree) with { Hat = new(FeatheredCap) };

    /// <summary>
    /// Also the base of KeepsAwake, whose stages keep this FarHand until the last one, where both
    /// hands drop.
    /// </summary>
    public static readonly Pose Declaiming = Pose.Idle with { Lean = -5, Nod = -12, NearHand = new(134, 30), FarHand = new(20, -90) };

    /// <summary>An author, until he yawns.</summary>
    public static readonly Move KeepsAwake = Move.Habit(
        9,
        Declaiming,
        Declaiming with
        {
            Nod = -4,
            NearHand = new(120, -20),
        },
        Declaiming with
        {
            Lean = -9,
            Nod = -26,
            NearHand = new(58, 34),
            Mouth = 1,
        },
        Declaiming with
        {
            Lean = 6,
            Nod = 18,
            NearHand = new(40, -110),
            FarHand = new(30, -120),
        }
    );

    /// <summary>
    /// The body leans back while the head tips forward: Nod is positive here, against -26 in the
    /// yawn.
    /// </summary>
    public static readonly Pose Nodding = Pose.Seated with { Lean = -8, Nod = 26 };

    /// <summary>
    /// Comes twice before each haul in Hauls, so the reach takes two steps and the pull one.
    /// </summary>
    static readonly Pose graspsRope = Pose.Idle with { Lean = 4, Nod = -12, NearHand = new(52, 70), FarHand = new(44, 44) };
    /// <summary>
    /// Both hands drop by nearly the same amount, from 70 to -70 and from 44 to -92, as if closed
    /// on one rope, while Sink lowers the body.
    /// </summary>
    static readonly Pose hasHauled = Pose.Idle with { Sink = 24, Lean = 12, NearHand = new(56, -70), FarHand = new(48, -92) };

    /// <summary>Three pulls at a rope.</summary>
    public static readonly Pose[] Hauls = [graspsRope, graspsRope, hasHauled, graspsRope, graspsRope, hasHauled, graspsRope, graspsRope, hasHauled];

    /// <summary>From so close by that the child is seen behind the beard; 0,0 is the middle of the face.</summary>
    public static Cut Face() =>
        new Cut()
            .Shape("-400,-760 ~-370,-400 ~-230,-250 0,-200 ~230,-250 ~370,-400 400,-760")
            .Accent.Shape("-120,-190 -270,-90 -290,-300 -90,-620")
            .Shape("120,-190 270,-90 290,-300 90,-620")
            .Put(People.Playwright.Hat.Front(), -110, -30, 4.4f)
            .Pale.Oval(-184, -16, 36, 48)
            .Oval(184, -16, 36, 48)
            .Shade.Oval(-190, -16, 16, 26)
            .Oval(190, -16, 16, 26)
            .Pale.Oval(0, 0, 182, 190)
            .Body.Shape("-186,20 ~-196,120 ~-100,210 ~70,216 ~188,130 186,20 160,92 112,112 96,84 50,118 20,92 -30,120 -70,94 -110,114 -158,90")
            .Taper(20, 2, "20,210 ~40,260 90,270")
            .Put(Cap(), 14, 150, turn: -9)
            .Put(TiredEye(), -74, 8)
            .Put(TiredEye(), 74, 8, flip: true)
            .Shade.Oval(0, -58, 24, 12)
            .Pale.Oval(0, -50, 22, 14)
            .Put(Beard());

    /// <summary>Pages in a pile that is about to fall.</summary>
    public static Cut Drafts(int reams, float lean = 0) =>
        new Cut().Repeat(reams, (cut, i) => cut.Put(Ream(i % 4 == 2), lean * i * i / reams + i * 37 % 17 - 8, i * 22, turn: i * 13 % 7 - 3));

    /// <summary>A moon to sit in; 0,0 is the seat.</summary>
    public static Cut MoonSwing() =>
        new Cut()
            .Box(-122, 0, 4, 1400)
            .Box(118, 200, 4, 1200)
            .Flame.Shape("30,330 ~150,270 ~200,110 ~120,-40 ~-50,-60 -170,50 ~-60,2 ~40,10 ~110,110 ~100,240")
            .Body.Line(4, "136,150 ~152,138 170,150")
            .Line(3, "112,60 ~128,48 144,56")
            .Lamp(60, 90, 300, .3f);

    /// <summary>A card in his own hand, round its middle.</summary>
    public static Cut Notice(string upper, string lower) =>
        new Cut()
            .Box(-128, -56, 256, 112)
            .Pale.Box(-122, -50, 244, 100)
            .Put(Lettering(upper, 36, dark: true), 0, 8)
            .Put(Lettering(lower, 36, dark: true), 0, -34, turn: 3);

    /// <summary>
    /// `with` makes a copy, so People.Playwright keeps his own things. The one Carriage serves all
    /// six parts, and changing it moves whatever they hold.
    /// </summary>
    static Figure Holding(Func<Cut> thing) => People.Playwright with { Held = new(thing) { Carriage = new(76, -60) } };

    /// <summary>
    /// The six lines of text go down from 26 to -74 in steps of 20 and end above the curl, which
    /// begins at -110.
    /// </summary>
    static Cut Script() =>
        new Cut().Pale.Shape("-6,40 56,50 62,-40 ~50,-110 ~90,-150 30,-152 ~-4,-100 4,-30").Shade.Repeat(6, (cut, i) => cut.Box(12, 26 - i * 20, 34, 4));

    /// <summary>
    /// The keys fan out from inside the ring at -22, 4 and 30 degrees.
    /// </summary>
    static Cut Keys() =>
        new Cut()
            .Flame.Ring(10, -20, 26, 6)
            .Repeat(3, (cut, i) => cut.Put(new Cut().Flame.Box(-3, -90, 7, 70).Box(0, -90, 20, 18), 10, -24, turn: i * 26 - 22));

    /// <summary>
    /// The bristles start at 180, below the stick's end at 190, so no gap shows between them.
    /// </summary>
    static Cut Broom() => new Cut().Line(8, "6,-190 14,190").Flame.Shape("4,180 24,180 54,280 34,266 26,290 12,268 -4,288 -8,264 -26,276");

    /// <summary>
    /// Each dark band runs slightly past both edges of the tube, which widens to the right.
    /// </summary>
    static Cut Spyglass() => new Cut().Flame.Shape("-20,-10 130,34 122,64 -24,4").Body.Line(5, "30,2 23,26").Line(5, "80,16 72,46");

    /// <summary>
    /// Each tier is narrower and starts below the tip of the one before: the first has its tip at
    /// 116 and the second its foot at 88, so the tree has no gaps.
    /// </summary>
    static Cut ToyTree() =>
        new Cut().Line(7, "8,-30 12,80").Repeat(3, (cut, i) => cut.Shape($"{-38 + i * 12},{50 + i * 38} {62 - i * 12},{50 + i * 38} 12,{116 + i * 34}"));

    /// <summary>
    /// The shaded triangle reuses three points of the pale outline and so fits into its peak
    /// exactly.
    /// </summary>
    static Cut PaperHat() => new Cut().Pale.Shape("-62,46 -42,20 42,20 62,46 26,42 0,84 -26,42").Shade.Shape("-26,42 26,42 0,84").Accent.Oval(0, 32, 6);

    static Cut FeatheredCap() => new Cut().Put(People.Playwright.Hat.Front(), 0, 14).Accent.Shape("-44,16 56,22 ~20,44 -16,72 ~-28,40");

    /// <summary>
    /// The band narrows from 190 to 184 on each side to follow the slope of the crown.
    /// </summary>
    static Cut Cap() =>
        new Cut().Shape("-196,-10 -160,170 160,170 196,-10").Oval(0, -14, 216, 34).Accent.Shape("-190,22 -184,56 184,56 190,22").Flame.Oval(0, 100, 24);

    /// <summary>
    /// The pale lid has the tone of the face and must come after the pupil: the pupil reaches up to
    /// 25, and the lid covers it from 14, which makes the eye droop. Face flips the second eye, so
    /// both brows rise towards the nose.
    /// </summary>
    static Cut TiredEye() =>
        new Cut()
            .Shade.Oval(0, -12, 52, 46)
            .Body.Oval(0, 0, 45, 39)
            .Pale.Oval(0, -2, 41, 35)
            .Body.Oval(4, -2, 27)
            .Flame.Oval(14, -8, 6)
            .Pale.Shape("-46,14 ~-24,42 ~24,42 46,14")
            .Body.Line(6, "-48,10 ~0,17 46,12")
            .Taper(4, 10, "-46,52 ~0,58 38,72");

    /// <summary>
    /// Drawn in the coordinates of Face, which puts it on last, over the chin. The seven strands
    /// follow the beard's point: the middle one ends at -340, the outer ones at -232.
    /// </summary>
    static Cut Beard()
    {
        // Used twice, so that the shaded copy matches the pale beard. Enlarged by 1.03 and raised
        // by 7, the copy has its top at -75 instead of -80 and its tip at -508 instead of -500,
        // and shows as a thin rim.
        const string Edge = "-150,-84 ~-70,-92 0,-80 ~70,-92 150,-84 180,-280 128,-236 112,-400 62,-310 10,-500 -44,-316 -104,-420 -120,-240 -182,-290";
        return new Cut()
            .Accent.Line(8, "-186,30 -140,-98")
            .Line(8, "186,30 140,-98")
            .Taper(5, 3, "186,26 ~236,50 ~240,10 190,22 ~226,-40 222,-90")
            .Put(new Cut().Shade.Shape(Edge), 0, 7, 1.03f)
            .Pale.Shape(Edge)
            .Shade.Repeat(7, (cut, i) => cut.Taper(2, 6, $"{i * 38 - 114},-160 ~{i * 40 - 112},-210 {i * 36 - 108},{-340 + Math.Abs(i - 3) * 36}"))
            .Body.Oval(0, -126, 26, 17)
            .Oval(-136, -100, 5)
            .Oval(136, -100, 5);
    }

    /// <summary>
    /// Stands 21 high, one less than the step of 22 in Drafts, so a hairline parts the reams. There
    /// every fourth one is tied, from the third on (i = 2, 6, 10), which changes only the tone of
    /// the block.
    /// </summary>
    static Cut Ream(bool tied) =>
        (tied ? new Cut().Accent : new Cut().Pale).Box(-60, 0, 120, 21).Shade.Box(-60, 0, 120, 4).Box(-60, 10, 90, 2).Box(36, 0, 24, 21);
}
