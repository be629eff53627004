/*
 * Draws the graveyard: rows of headstones, the mausoleum from outside and inside, a wolf, and a
 * mirror that is dug up. Each picture is built from its arguments alone, so an animation comes
 * from calling Wolf or RisingMirror again with new values. Vigil seats villagers or lays out Glove
 * in their places. Mirror is shared by Wolf, which carries it, and by DugMirror, which sets it in
 * the ground through InEarth, as RisingMirror does with a plainer one.
 */
namespace Lantern.Art;

/// <summary>A graveyard laid out like the stalls of a theatre, and what is done there by night.</summary>
public static class Ep7Graveyard
{
    /// <summary>Headstones that stand arm to arm, like seats.</summary>
    public static Cut Stalls(int seats) =>
        new Cut().Repeat(seats, (cut, i) =>
            cut.Put(
                new Cut().Shape("-40,-40 -42,100 ~-30,134 ~0,146 ~30,134 42,100 40,-40").Box(-56, -40, 112, 96, 10).Lift.Oval(0, 104, 13, 9),
                (i - seats / 2f) * 112,
                -MathF.Pow(i - seats / 2f, 2) * .5f,
                turn: i * 37 % 9 - 4
            )
        );

    public static Cut Mausoleum(bool lit)
    {
        // The integer division i / 2 gives 0, 0, 1, 1 and so moves the last two pillars 236
        // further right, past the door: they start at -252, -176, 136 and 212, which is even on
        // both sides.
        var tomb = new Cut()
            .Shape("-200,560 ~-150,720 ~0,800 ~150,720 200,560")
            .Taper(26, 3, "0,790 0,900")
            .Box(-270, 0, 540, 500)
            .Shape("-330,490 0,650 330,490")
            .Fuse()
            .Lift.Box(-310, 466, 620, 26)
            .Box(-320, 0, 640, 22)
            .Box(-90, 516, 180, 44)
            .Repeat(4, (cut, i) => cut.Box(i * 76 - 252 + i / 2 * 236, 22, 40, 444));
        (lit ? tomb.Flame.Lamp(0, 200, 380, .6f) : tomb.Tone(.36f)).Shape("-96,22 -96,320 ~-64,396 ~0,424 ~64,396 96,320 96,22");
        // The bars come last, so that they stand out against the doorway whether it is lit or
        // dark.
        return tomb.Deep.Repeat(5, (cut, i) => cut.Box(i * 32 - 67, 22, 6, 400)).Box(-96, 310, 192, 9).Box(-96, 120, 192, 9).Ring(0, 216, 44, 7);
    }

    /// <summary>Inside the mausoleum: four on a bench before a blank, lit wall; or their gloves.</summary>
    public static Cut Vigil(bool attended)
    {
        var vault = new Cut()
            .Deep.Shape("-680,-60 -680,420 ~-480,670 ~0,750 ~480,670 680,420 680,-60")
            .Tone(.2f)
            .Shape("-640,-20 -640,410 ~-450,640 ~0,714 ~450,640 640,410 640,-20")
            .Tone(.36f)
            .Shape("-560,60 -560,400 ~-400,590 ~0,654 ~400,590 560,400 560,60");
        (attended ? vault.Flame : vault.Tone(.62f)).Shape("-480,80 -480,390 ~-340,540 ~0,596 ~340,540 480,390 480,80");
        vault.Body.Box(-480, 96, 960, 24).Box(-440, -20, 26, 120).Box(414, -20, 26, 120);
        // Seats count from 0 but the villagers from 1. They sit at -340, -125, 90 and 305; each
        // glove lies 20 to the right of its owner's place, and is turned a little further than the
        // one before.
        for (var seat = 0; seat < 4; seat++)
        {
            if (attended)
                vault.Put(Ep7Villagers.Masked(seat + 1).Draw(Pose.Seated with { Nod = -12 }), seat * 215 - 340, -10, 1.2f);
            else
                vault.Put(Glove(), seat * 215 - 320, 124, 1.3f, seat * 14 - 20);
        }
        return vault;
    }

    /// <param name="nod">Degrees that its head is lowered.</param>
    /// <param name="paw">How far a forepaw is drawn back, from 0 to 1; it throws earth.</param>
    public static Cut Wolf(float nod, float paw = 0, bool mirror = false)
    {
        // How far the forequarters sink. The points of the chest take all of it, the belly and
        // back only a share, and the feet none, so they stay on the ground. The tail rises by up
        // to three times as much. At a nod of 40, low is 36.
        var low = nod * .9f;
        var head = new Cut()
            .Shape("-50,-44 -56,20 -22,36 -20,84 4,46 16,80 30,38 ~52,22 116,4 118,-12 60,-18 104,-28 ~50,-42 10,-46 -6,-70 -20,-50")
            .Flame.Shape("32,14 52,12 42,4");
        // It is added to the head itself, not to the wolf, so that it swings and sinks with the
        // jaw that holds it.
        if (mirror)
            head.Put(Mirror(broken: false), 96, -116, .55f);
        // The clods need a nod above 30 as well as a paw: with the head up, the leg moves but no
        // earth flies.
        return new Cut()
            .Shape(
                $"-130,170 ~-90,200 ~-10,{194 - low / 2} 30,{216 - low} 46,{204 - low} 70,{226 - low} 130,{200 - low} ~116,{130 - low} ~60,{100 - low * .7f} ~-30,{132 - low / 3} -110,120"
            )
            .Taper(64, 14, "-96,160 ~-84,104 -128,60")
            .Line(15, "-128,60 -122,6 -102,6")
            .Taper(50, 14, "-80,150 ~-54,100 -84,56")
            .Line(14, "-84,56 -70,6 -50,6")
            .Taper(44, 14, $"80,{150 - low} ~{90 - paw * 20},60 {104 - paw * 90},{6 + paw * 20}")
            .Taper(40, 14, $"56,{140 - low} ~{56 + paw * 40},60 {60 + paw * 100},6")
            .Shape($"-120,186 ~-180,{170 + low} ~-226,{110 + low * 2} -246,{60 + low * 3} ~-190,{90 + low * 1.6f} -124,154")
            .Put(head, 140, 200 - low * 1.6f, turn: -nod)
            .Repeat(nod > 30 ? 7 : 0, (cut, i) => cut.Oval(-150 - i * 26 - paw * 14, 20 + MathF.Sin(i * .5f + paw) * 70, 5 + i * 5 % 6));
    }

    /// <summary>
    /// The earth is laid over the lower edge of the pale piece, which its line leaves open, so that
    /// it seems to stick out of the ground.
    /// </summary>
    public static Cut Mound() =>
        new Cut()
            .Pale.Shape("-4,36 22,92 52,34")
            .Flame.Line(7, "-4,36 22,92 52,34")
            .Body.Shape("-130,0 ~-60,40 ~30,50 130,0")
            .Lift.Repeat(3, (cut, i) => cut.Oval(i * 40 - 66, 14 + i % 2 * 12, 9, 6));

    public static Cut DugMirror(bool broken) =>
        InEarth(Mirror(broken)).Pale.Repeat(broken ? 3 : 0, (cut, i) => cut.Put(new Cut().Pale.Shape("0,0 34,4 10,20"), i * 80 - 100, 0, turn: i * 20));

    /// <summary>On its way out of the ground, so many pixels high.</summary>
    public static Cut RisingMirror(float height) => InEarth(new Cut().Box(-72, 0, 144, height, 10).Pale.Box(-48, 0, 96, height - 16));

    /// <summary>
    /// The mirror goes in first and the earth over it, which buries its foot.
    /// </summary>
    static Cut InEarth(Cut mirror) => new Cut().Put(mirror, 0, 14, turn: -8).Shape("-140,0 ~-90,34 ~0,18 ~90,36 140,0");

    /// <summary>From a dressing room: bulbs all round, and a message in greasepaint.</summary>
    static Cut Mirror(bool broken)
    {
        // The bulbs sit at 60 to each side, halfway between the pane's edge at 48 and the frame's
        // at 72.
        var glass = new Cut()
            .Box(-72, 0, 144, 190, 10)
            .Flame.Repeat(5, (cut, i) => cut.Oval(-60, 22 + i * 37, 7).Oval(60, 22 + i * 37, 7))
            .Pale.Box(-48, 16, 96, 158);
        // The cracks take the place of the message, so a broken mirror shows only red spots where
        // the writing was.
        return broken
            ? glass.Deep.Shape("-48,150 -14,126 0,174 12,124 48,136 20,100 44,40 2,80 -30,20 -18,94").Accent.Oval(-20, 130, 9).Oval(24, 92, 8).Oval(4, 70, 7)
            : glass.Accent.Line(4, "-34,130 ~-22,146 ~-12,126 ~2,144 ~14,126 34,140").Line(4, "-30,90 ~-14,104 ~0,86 26,98");
    }

    /// <summary>
    /// The fingers point down from the cuff, so that in Vigil the glove hangs over the front of the
    /// bench.
    /// </summary>
    static Cut Glove() =>
        new Cut()
            .Accent.Box(-24, -34, 48, 48, 10)
            .Repeat(4, (cut, i) => cut.Line(10, $"{i * 12 - 18},-30 {i * 15 - 22},-68"))
            .Line(11, "20,-10 42,-32")
            .Pale.Box(-26, 8, 52, 14);
}
