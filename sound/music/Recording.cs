namespace Lantern.Sound;

/// <summary>
/// Takes down a song passage by passage, straight into the samples of its clip. How loud it is to be is known only at the end: until then
/// each passage is kept as high as sixteen bits allow.
/// </summary>
sealed class Recording(int passages)
{
    /// <summary>Frames: whole steps of the meter and whole blocks of the limiter.</summary>
    public const int Passage = 3 * LoudnessMeter.Step;

    const float Loud = -21;
    const float Ceiling = .84f;

    /// <summary>Pinned: a collection that moved a song would hold up a frame.</summary>
    readonly short[] samples = GC.AllocateArray<short>(2 * Passage * passages, pinned: true);
    readonly LoudnessMeter leftMeter = new();
    readonly LoudnessMeter rightMeter = new();
    readonly List<float> peaks = new(passages * Passage / Limiter.Block);

    /// <summary>For each passage, what its highest possible sample stands for.</summary>
    readonly List<float> heights = [];

    public void Add(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        leftMeter.Hear(left);
        rightMeter.Hear(right);
        float[] both = [.. Limiter.PeaksOf(left).Zip(Limiter.PeaksOf(right), Max)];
        peaks.AddRange(both);
        float height = Max(1e-6f, both.Max());
        var passage = samples.AsSpan(2 * Passage * heights.Count);
        for (int i = 0; i < Passage; i++)
            (passage[2 * i], passage[2 * i + 1]) = ((short)Round(left[i] / height * short.MaxValue), (short)Round(right[i] / height * short.MaxValue));
        heights.Add(height);
    }

    /// <param name="body">Frames before its echo.</param>
    public Clip Finish(string name, int body)
    {
        Level();
        int end = EndOfEcho(body);
        FadeOut(end);
        return new(name, samples, 2, end, body);
    }

    void Level()
    {
        float gain = Wave.Decibels(Loud - LoudnessMeter.Mean(leftMeter, rightMeter));
        var limiter = new Limiter(Ceiling, peaks.Select(peak => peak * gain));
        for (int frame = 0; frame < heights.Count * Passage; frame++)
            Scale(frame, heights[frame / Passage] * gain * limiter.GainAt(frame));
    }

    int EndOfEcho(int body)
    {
        const int Quiet = 20;
        int end = heights.Count * Passage;
        while (end > body + 1 && Math.Abs(samples[2 * end - 2]) + Math.Abs(samples[2 * end - 1]) < Quiet)
            end--;
        return end;
    }

    void FadeOut(int end)
    {
        int count = Math.Min(end, Wave.Rate / 20);
        for (int i = 0; i < count; i++)
            Scale(end - 1 - i, Wave.Fade((float)i / count));
        samples.AsSpan(2 * end).Clear();
    }

    void Scale(int frame, float gain)
    {
        foreach (ref short sample in samples.AsSpan(2 * frame, 2))
            sample = (short)Round(sample * gain);
    }
}
