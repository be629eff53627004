namespace Lantern.Sound;

/// <summary>Notes the power of one channel in steps of 50 ms, weighed as the ear does.</summary>
sealed class LoudnessMeter
{
    public const int Step = Wave.Rate / 20;

    readonly Filter treble = new(Filter.Pass.High, .7f);
    readonly Filter rumble = new(Filter.Pass.High, .6f);
    readonly List<double> power = [];

    /// <summary>The loudest 0.3 s in LUFS: how loud a single sound is felt.</summary>
    public float Loudest
    {
        get
        {
            const int Window = 6;
            double best = 1e-12;
            for (int i = 0; i < power.Count; i++)
                best = Math.Max(best, power.Skip(i).Take(Window).Sum() / Window);
            return Lufs(best);
        }
    }

    /// <summary>The mean loudness of music in LUFS, silences left out.</summary>
    public static float Mean(LoudnessMeter left, LoudnessMeter right)
    {
        double[] power = [.. left.power.Zip(right.power, (a, b) => a + b)];
        double silence = power.Average() * .1;
        return Lufs(power.Where(p => p > silence).DefaultIfEmpty(1e-12).Average());
    }

    /// <param name="samples">Whole steps, unless they are the last.</param>
    public LoudnessMeter Hear(ReadOnlySpan<float> samples)
    {
        for (int i = 0; i < samples.Length; i += Step)
            power.Add(PowerOf(samples.Slice(i, Math.Min(Step, samples.Length - i))));
        return this;
    }

    double PowerOf(ReadOnlySpan<float> step)
    {
        Span<float> heard = stackalloc float[step.Length];
        step.CopyTo(heard);
        treble.Run(heard, 1500);
        for (int i = 0; i < heard.Length; i++)
            heard[i] = step[i] + heard[i] * .58f;
        rumble.Run(heard, 60);
        double sum = 0;
        foreach (float x in heard)
            sum += x * x / Step;
        return sum;
    }

    static float Lufs(double power) => (float)(-.69 + 10 * Math.Log10(power));
}
