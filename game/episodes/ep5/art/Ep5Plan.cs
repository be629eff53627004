namespace Lantern.Art;

/// <summary>The engraving on the plan of the city.</summary>
public static class Ep5Plan
{
    /// <summary>Blocks of houses in rows round a stage at 0,0: the city is laid out like an auditorium.</summary>
    public static Cut Quarters()
    {
        var (city, random) = (new Cut(), new Random(5));
        for (var row = 0; row < 9; row++)
        {
            var (radius, blocks) = (150 + row * 66, 6 + row * 3);
            for (var block = 0; block < blocks; block++)
            {
                var (from, to) = (block * MathF.PI / blocks + 7f / radius, (block + 1) * MathF.PI / blocks - 7f / radius);
                var outline = $"{Corner(from, radius)} {Corner(to, radius)} {Corner(to, radius + 50)} {Corner(from, radius + 50)}";
                var tone = row * .022f + random.NextSingle() * .1f;
                // in the east the river has bent up to there
                if (block > 0 || row < 6)
                    city.Tone(tone).Shape(outline);
            }
        }
        return city;
    }

    public static Cut Contours() =>
        new Cut().Repeat(7, (cut, i) =>
            cut.Put(new Cut().Line(2.4f / (1 + i * .22f), "-120,0 ~-80,50 ~10,66 ~100,44 ~124,-10 ~60,-52 ~-50,-56 ~-108,-30 -120,0"), size: 1 + i * .22f)
        );

    /// <summary>Over the river, to where people live.</summary>
    public static Cut Bridge() =>
        new Cut().Tone(.9f).Box(-12, -56, 24, 112).Tone(.2f).Line(4, "-22,-64 ~-14,-50 -14,50 -22,64").Line(4, "22,-64 ~14,-50 14,50 22,64");

    static string Corner(float angle, float radius) => $"{radius * MathF.Cos(angle):0.#},{radius * MathF.Sin(angle):0.#}";
}
