namespace Lantern.Art;

/// <summary>Where one washes.</summary>
public static class Washroom
{
    /// <summary>Steam on glass, from 0 to 1; what a finger once wrote there stays clear.</summary>
    public static Cut Misted(string words = "Ask her", float part = 1)
    {
        const string cloud = "~-190,0 ~-150,74 ~-40,96 ~70,84 ~176,66 ~196,-14 ~130,-78 ~0,-88 ~-140,-72";
        var cut = new Cut().Repeat(7, (layers, i) =>
            layers.Put(new Cut().Tone(.52f + i * .025f).Shape(cloud), size: (.3f + .7f * part) * (1.3f - i * .06f)).Fuse()
        );
        return part < 1
            ? cut
            : cut.Tone(.2f)
                .Inlay(Pictures.Scrawl(words, 62).Raised(-16))
                .Taper(4, 1, "-96,-16 -97,-58")
                .Taper(4, 1, "34,-16 35,-72")
                .Taper(3, 1, "110,-16 110,-44");
    }

    public static Cut Bathtub() =>
        new Cut()
            .Pair(new Cut().Flame.Taper(20, 8, "120,40 ~140,18 150,0"))
            .Pale.Shape("-216,170 ~-130,140 190,136 ~176,70 ~120,28 -110,28 ~-180,80")
            .Shade.Shape("-186,92 ~-110,56 120,54 180,84 ~166,56 120,28 -110,28 ~-160,56")
            .Lift.Line(12, "-222,174 ~-130,144 196,138")
            .Body.Taper(9, 7, "170,140 ~170,206 ~146,222 ~126,206 126,192");
}
