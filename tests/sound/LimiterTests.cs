namespace Lantern.Sound.Tests;

public sealed class LimiterTests
{
    /// <summary>Four samples to a turn, all at .85: the curve through them reaches 1.2.</summary>
    [Fact]
    public void What_rises_between_two_samples_stays_under_the_ceiling_too()
    {
        float[] samples = [.. Enumerable.Range(0, Wave.Rate / 10).Select(i => 1.2f * MathF.Sin(MathF.PI * (i / 2f + .25f)))];
        Assert.InRange(Wave.Of(samples).Limit(.8f).Samples[1000..2000].Max() * MathF.Sqrt(2), .7f, .81f);
    }
}
