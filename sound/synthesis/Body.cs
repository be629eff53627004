using System.Runtime.Intrinsics;

namespace Lantern.Sound;

/// <summary>
/// A hollow body: the wood of an instrument, or a mouth. Between the measured points its answer is made of many narrow resonances, so that
/// every tone of a note comes out differently and trembles when the player's hand does.
/// </summary>
sealed class Body
{
    const int Lanes = 8;

    readonly Vector256<float>[] first;
    readonly Vector256<float>[] second;
    readonly Vector256<float>[] third;
    readonly Vector256<float>[] gain;

    /// <param name="name">Two bodies of one make differ by their names.</param>
    /// <param name="resonances">How many; whole eights.</param>
    /// <param name="sharp">How narrow they are.</param>
    /// <param name="answer">How strongly it answers, in dB, from the lowest pitch to the highest.</param>
    public Body(string name, int resonances, float sharp, params ReadOnlySpan<(float Hz, float Decibels)> answer)
        : this(new Chance(name), resonances, sharp, answer) { }

    public Body(Chance chance, int resonances, float sharp, params ReadOnlySpan<(float Hz, float Decibels)> answer)
    {
        float octaves = Log2(answer[^1].Hz / answer[0].Hz);
        float[][] values = [.. Enumerable.Range(0, 4).Select(_ => new float[resonances])];
        for (int i = 0; i < resonances; i++)
        {
            float octave = octaves * (i + .5f * chance.Either()) / (resonances - 1);
            float hz = Math.Clamp(answer[0].Hz * Pow(2, octave), 30, .45f * Wave.Rate);
            float g = Tan(PI * hz / Wave.Rate);
            float damping = 1 / sharp;
            float a = 1 / (1 + g * (g + damping));
            float level = Wave.Decibels(At(answer, hz) + chance.Between(-3, 3)) * (i % 2 == 0 ? 1 : -1);
            (values[0][i], values[1][i], values[2][i], values[3][i]) = (a, g * a, g * g * a, level * damping);
        }
        (first, second, third, gain) = (Pack(values[0]), Pack(values[1]), Pack(values[2]), Pack(values[3]));
    }

    static float At(ReadOnlySpan<(float Hz, float Decibels)> answer, float hz)
    {
        int i = 1;
        while (i < answer.Length - 1 && answer[i].Hz < hz)
            i++;
        var (low, high) = (answer[i - 1], answer[i]);
        return low.Decibels + (high.Decibels - low.Decibels) * Log2(hz / low.Hz) / Log2(high.Hz / low.Hz);
    }

    static Vector256<float>[] Pack(float[] values) => [.. values.Chunk(Lanes).Select(eight => Vector256.Create(eight))];

    /// <summary>The sound as it leaves the body.</summary>
    public Wave Sing(Wave wave)
    {
        Span<Vector256<float>> state1 = stackalloc Vector256<float>[gain.Length];
        Span<Vector256<float>> state2 = stackalloc Vector256<float>[gain.Length];
        state1.Clear();
        state2.Clear();
        foreach (ref float x in wave.Samples.AsSpan())
        {
            var (enters, leaves) = (Vector256.Create(x), Vector256<float>.Zero);
            for (int i = 0; i < gain.Length; i++)
            {
                var rest = enters - state2[i];
                var band = first[i] * state1[i] + second[i] * rest;
                var low = state2[i] + second[i] * state1[i] + third[i] * rest;
                state1[i] = band + band - state1[i];
                state2[i] = low + low - state2[i];
                leaves += band * gain[i];
            }
            x = Vector256.Sum(leaves);
        }
        return wave;
    }
}
