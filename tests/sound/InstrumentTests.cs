namespace Lantern.Sound.Tests;

public sealed class InstrumentTests
{
    public static TheoryData<string> Instruments => [.. Instrument.All.Keys];

    /// <summary>Songs give any part to any instrument, however high, low or short its notes are.</summary>
    [Theory]
    [MemberData(nameof(Instruments))]
    public void Each_plays_the_whole_keyboard(string name)
    {
        foreach (int pitch in new[] { 21, 60, 108 })
        foreach (float seconds in new[] { .05f, 2 })
        {
            float peak = Instrument.All[name].Play(Note.Hz(pitch), seconds, .1f, new(name)).Peak();
            Assert.True(peak is > .0001f and < 2, $"{pitch} for {seconds} s has a peak of {peak}");
        }
    }
}
