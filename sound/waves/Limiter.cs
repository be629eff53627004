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

    public static float[] PeaksOf(ReadOnlySpan<float> samples)
    {
        float[] peaks = new float[(samples.Length + Block - 1) / Block];
        for (int i = 0; i < samples.Length; i++)
            peaks[i / Block] = Max(peaks[i / Block], Abs(samples[i]));
        return peaks;
    }

    public float GainAt(int sample)
    {
        var (block, within) = Math.DivRem(sample, Block);
        return edges[block] + (edges[block + 1] - edges[block]) * within / Block;
    }
}
