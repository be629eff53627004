namespace Lantern.Sound;

/// <summary>A state-variable filter: it stays steady while its frequency moves, and goes on where the last samples ended.</summary>
sealed class Filter(Filter.Pass pass, float sharp)
{
    readonly float damping = 1 / sharp;
    (float First, float Second) state;

    public enum Pass
    {
        Low,
        Band,
        High,
    }

    public void Run(Span<float> samples, float hz)
    {
        var (state1, state2) = state;
        float g = Tan(PI * Math.Clamp(hz, 8, .48f * Wave.Rate) / Wave.Rate);
        float a1 = 1 / (1 + g * (g + damping));
        float a2 = g * a1;
        float a3 = g * a2;
        foreach (ref float x in samples)
        {
            float rest = x - state2;
            float band = a1 * state1 + a2 * rest;
            float low = state2 + a2 * state1 + a3 * rest;
            state1 = 2 * band - state1;
            state2 = 2 * low - state2;
            x = pass switch
            {
                Pass.Low => low,
                Pass.Band => band * damping,
                _ => x - damping * band - low,
            };
        }
        state = (state1, state2);
    }
}
