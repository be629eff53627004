using static Lantern.Art.Carvings;

namespace Lantern.Art;

/// <summary>Stones with the old signs on them.</summary>
public static class Shrines
{
    /// <summary>From close by, with a ledge for one board.</summary>
    public static Cut AltarStone() =>
        new Cut()
            .Box(-400, 0, 800, 44)
            .Box(-330, 40, 660, 210)
            .Deep.Repeat(5, (cut, i) => cut.Put(new Cut().Deep.Shape("-42,0 42,0 42,90 ~30,130 0,158 ~-30,130 -42,90"), -244 + i * 122, 62))
            .Lift.Shape("-390,246 350,246 372,262 390,268 390,292 -390,292")
            .Accent.Shape("-120,294 120,294 120,150 60,130 0,96 -70,134 -84,120 -120,150")
            .Flame.Line(2.5f, "-104,286 -104,160")
            .Line(2.5f, "104,286 104,160")
            .Body.Box(-140, 292, 280, 16)
            .Deep.Box(-112, 308, 224, 150, 8)
            .Shade.Box(-98, 316, 196, 130, 4);

    /// <summary>Which side of each sign has not fallen off.</summary>
    static readonly int[] kept = [180, 150, 20, 90];

    /// <summary>Over an altar: what the weather has left of its sign. It hangs by its middle.</summary>
    public static Cut Relief(int sign = 0) =>
        Wreath(4, _ => new Cut().Oval(0, 62, 66))
            .Fuse()
            .Lift.Oval(0, 0, 92)
            .Put(new Cut().Tone(.62f).Inlay(OldSign(sign)), size: 1.35f)
            .Put(
                new Cut()
                    .Lift.Shape(
                        "14,6 42,79 26,90 6,90 -13,93 -31,85 -50,80 -63,65 -78,53 -83,34 -93,16 -90,-3 -91,-23 -81,-39 -74,-58 -58,-69 -44,-83 -25,-87 -7,-94 13,-89 32,-88 48,-76 30,-44 4,-22"
                    )
                    .Shade.Line(2.5f, "42,79 30,40 14,6 4,-22 30,-44 48,-76"),
                turn: kept[sign]
            );

    public static Cut Clapboard(int sign = 0) =>
        new Cut()
            .Tone(.2f)
            .Shape("-52,4 50,0 54,40 51,78 -50,80 -54,50")
            .Shade.Line(1.4f, "-52,28 ~0,26 52,29")
            .Line(1.4f, "-52,54 ~0,56 52,53")
            .Put(new Cut().Pale.Inlay(OldSign(sign)), 0, 40, .62f);

    public static Cut Column(float h = 900) =>
        new Cut()
            .Box(-56, 0, 112, h)
            .Slit.Repeat(3, (cut, i) => cut.Line(2, (-28 + i * 28, 70), (-28 + i * 28, h - 80)))
            .Lift.Box(-78, 0, 156, 50)
            .Shape($"-58,{h - 64} 58,{h - 64} 86,{h} -86,{h}");

    /// <summary>As high as a man's chest, with a sign where he has to kneel for it.</summary>
    public static Cut Menhir(int sign = 1) =>
        new Cut()
            .Shape("-104,0 100,0 ~92,120 ~66,250 10,330 ~-54,280 ~-88,150")
            .Lift.Shape("10,330 ~66,250 ~92,120 100,0 72,0 ~62,130 ~44,240")
            .Put(new Cut().Tone(.5f).Inlay(OldSign(sign)).Ring(0, 0, 66, 4), -8, 120, .82f);

    /// <summary>The back of a playbill, with what has been rubbed on it so far.</summary>
    public static Cut Rubbings(bool left = false, bool centre = false, bool right = false)
    {
        bool[] done = [left, centre, right];
        var cut = new Cut()
            .Pale.Shape("-330,6 -110,0 110,8 330,0 326,400 110,406 -110,398 -326,404")
            .Shade.Line(2, "-110,4 -110,396")
            .Line(2, "110,10 110,402");
        for (var i = 0; i < done.Length; i++)
        {
            if (done[i])
                cut.Put(Rubbing(i));
        }
        return cut;
    }

    /// <summary>Without the paper, and where it lies on it.</summary>
    /// <param name="third">0, 1 or 2 from the left.</param>
    public static Cut Rubbing(int third)
    {
        int[] signs = [0, 3, 1];
        return new Cut().Put(Rubbed(signs[third]), -218 + third * 218, 200);
    }

    static Cut Rubbed(int sign) =>
        new Cut()
            .Shade.Repeat(26, (cut, i) => cut.Line(13, (-88 + i * 7 % 11, -126 + i * 9), (86 - i * 5 % 13, -100 + i * 9)))
            .Put(new Cut().Pale.Inlay(OldSign(sign)).Ring(0, 0, 66, 4), size: 1.15f);
}
