namespace Lantern.Sound;

/// <summary>Keeps every peak under a ceiling by turning the gain down smoothly just before it.</summary>
sealed class Limiter
{
    /// <summary>So many samples share a peak.</summary>
    public const int Block = 48;

    /// <summary>The gain at the edges of the blocks: down within a few milliseconds, up again slowly.</summary>
    readonly float[] edges;

    /// <param name="peaks">The highest sample of each block.</param>
    public Limiter(float ceiling, IEnumerable<float> peaks)
    {
        edges = [.. peaks.Select(peak => ceiling / Max(ceiling, peak)), 1, 1];
        for (int i = edges.Length - 1; i > 0; i--)
            edges[i] = Min(edges[i], edges[i - 1]);
        for (int i = 1; i < edges.Length; i++)
            edges[i] = Min(edges[i], edges[i - 1] * 1.02f);
        for (int i = edges.Length - 2; i >= 0; i--)
            edges[i] = Min(edges[i], edges[i + 1] * 1.25f);
    }

    /// <summary>The highest of each block. A loudspeaker draws a curve through the samples, which may rise over them.</summary>
    public static float[] PeaksOf(ReadOnlySpan<float> samples)
    {
        float[] peaks = new float[(samples.Length + Block - 1) / Block];
        for (int i = 0; i < samples.Length; i++)
        {
            ref float peak = ref peaks[i / Block];
            peak = Max(peak, Abs(samples[i]));
            if (i >= 3 && i + 4 < samples.Length && Abs(samples[i] + samples[i + 1]) > peak)
                peak = Max(peak, Abs(HalfWay(samples.Slice(i - 3, 8))));
        }
        return peaks;
    }

    /// <summary>Where the curve through eight samples stands between the two in the middle.</summary>
    static float HalfWay(ReadOnlySpan<float> x) => .617f * (x[3] + x[4]) - .159f * (x[2] + x[5]) + .053f * (x[1] + x[6]) - .011f * (x[0] + x[7]);

    public float GainAt(int sample)
    {
        var (block, within) = Math.DivRem(sample, Block);
        return edges[block] + (edges[block + 1] - edges[block]) * within / Block;
    }
}
