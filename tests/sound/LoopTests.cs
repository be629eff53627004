namespace Lantern.Sound.Tests;

/// <summary>What is heard over the bed of a loop.</summary>
public sealed class LoopTests
{
    [Fact]
    public void A_clock_keeps_time_where_the_loop_comes_round()
    {
        int[] ticks = Onsets(Hear("air len=2.7 loop + tick n=2 gap=.5", 9));
        Assert.Equal(18, ticks.Length);
        Assert.All(Gaps(ticks), gap => Assert.Equal(.5f, gap, .005f));
    }

    [Fact]
    public void Other_sounds_come_at_uneven_times_and_never_twice_the_same()
    {
        short[] heard = Hear("air len=4 loop + hit wood @1.5", 40);
        int[] blows = Onsets(heard);
        Assert.Equal(10, blows.Length);
        float[] gaps = Gaps(blows);
        Assert.True(gaps.Max() - gaps.Min() > 1, string.Join(" ", gaps));
        Assert.All(blows.Zip(blows[1..]), pair => Assert.True(Likeness(heard, pair.First, pair.Second) < .9));
    }

    static short[] Hear(string line, float seconds)
    {
        var mixer = new Mixer();
        new Voice(mixer) { Clip = Effect.Read("TRY " + line).Make(), Loop = true }.Play();
        return Ear.Hear(mixer, seconds);
    }

    /// <summary>Where something bright begins after a tenth of a second without.</summary>
    static int[] Onsets(short[] sound)
    {
        float[] bright = Wave.Of([.. sound.Select(sample => (float)sample)]).High(1500).Samples;
        float least = .1f * bright.Max();
        int[] loud = [.. Enumerable.Range(0, bright.Length).Where(i => MathF.Abs(bright[i]) > least)];
        return [.. loud.Where((at, i) => i == 0 || at - loud[i - 1] > Wave.Rate / 10)];
    }

    static float[] Gaps(int[] onsets) => [.. onsets.Zip(onsets[1..], (a, b) => (float)(b - a) / Wave.Rate)];

    /// <summary>1 for two places that sound the same.</summary>
    static double Likeness(short[] sound, int first, int second)
    {
        double Together(int a, int b) => Enumerable.Range(0, 1000).Sum(i => (double)sound[a + i] * sound[b + i]);
        return Together(first, second) / Math.Sqrt(Together(first, first) * Together(second, second));
    }
}
