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
        // the next state straight from the last, so that the processor need not wait for what is heard
        var (keep1, cross, keep2, enter) = (2 * a1 - 1, 2 * a2, 1 - 2 * a3, 2 * a3);
        foreach (ref float x in samples)
        {
            float rest = x - state2;
            float band = a1 * state1 + a2 * rest;
            float low = state2 + a2 * state1 + a3 * rest;
            float next1 = cross * x + keep1 * state1 - cross * state2;
            state2 = enter * x + cross * state1 + keep2 * state2;
            state1 = next1;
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
