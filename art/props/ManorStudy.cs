namespace Lantern.Art;

/// <summary>The master's study.</summary>
public static class ManorStudy
{
    /// <summary>A wall of cuttings, and red thread from each to the inspector's photograph in their middle.</summary>
    public static Cut Cuttings()
    {
        var (cut, threads, random) = (new Cut(), new Cut().Accent, new Random(8));
        for (var i = 0; i < 22; i++)
        {
            var reach = 96 + 9.5f * i;
            var (x, y) = (reach * MathF.Cos(i * 2.4f) * .86f, reach * MathF.Sin(i * 2.4f) * .8f);
            cut.Put(Cutting(random.Next(48, 84), random.Next(4, 8)), x, y + 30, turn: random.Next(-10, 10));
            if (i % 2 == 1)
                threads.Line(2, (0, 44), (x, y + 24)).Oval(x, y + 24, 4);
        }
        return cut.Put(threads)
            .Pale.Box(-42, -56, 84, 108)
            .Deep.Shape("-32,-46 ~-24,-20 -9,-12 ~-15,4 -14,14 -24,14 -16,20 ~0,38 16,20 24,14 14,14 ~15,4 9,-12 ~24,-20 32,-46")
            .Accent.Oval(0, 46, 6);
    }

    /// <summary>Pages on a writing slope, and a quill.</summary>
    public static Cut Manuscript() =>
        new Cut()
            .Shape("-56,0 56,0 48,62 -48,62")
            .Pale.Shape("-46,8 44,8 40,72 -38,70")
            .Shade.Repeat(5, (cut, i) => cut.Line(3 - i * .4f, (-30, 60 - i * 10), (32 - i * 9, 60 - i * 10)))
            .Body.Box(62, 0, 22, 20, 4)
            .Taper(2, 12, "72,16 ~78,60 98,96");

    /// <summary>The lynx as the lamp sees her: with her back up and her mouth open.</summary>
    public static Cut SnarlingLynx() =>
        new Cut().Shape(
            "-112,0 -84,0 -92,12 ~-96,44 ~-72,74 -56,92 ~-52,60 -58,34 -50,0 -22,0 -34,12 -36,38 ~-22,84 ~10,92 36,90 ~42,50 40,0 68,0 58,12 64,78 "
                + "~86,70 112,62 128,50 124,62 136,56 130,68 140,66 126,80 ~104,90 92,108 100,128 88,126 104,146 98,132 122,146 ~142,148 160,156 154,170 150,158 "
                + "142,168 138,160 122,176 140,186 146,178 150,188 160,176 166,194 170,204 ~150,216 136,230 132,256 136,280 126,258 108,236 94,236 76,256 64,276 70,252 72,222 "
                + "52,204 60,202 40,188 34,196 24,186 14,198 6,186 -6,198 -12,184 -26,194 -30,180 -46,186 -48,172 ~-84,158 -106,140 ~-122,152 -134,176 ~-142,152 -118,120 ~-116,84 -118,44"
        );

    static Cut Cutting(float w, int lines) =>
        new Cut()
            .Pale.Box(-w / 2, -lines * 11 - 16, w, lines * 11 + 16)
            .Deep.Box(-w / 2 + 6, -15, w - 12, 6)
            .Shade.Repeat(lines - 1, (cut, i) => cut.Box(-w / 2 + 6, -28 - i * 11, w - 12 - i % 3 * 7, 3));
}
