using System.Numerics;

namespace Lantern.Sound.Tests;

/// <summary>Sounds by which puzzles are solved have to be told apart.</summary>
public sealed class ClueTests
{
    [Fact]
    public void Every_key_of_the_piano_is_in_tune()
    {
        string[] keys = "DO DO_SHARP RE RE_SHARP MI FA FA_SHARP SOL SOL_SHARP LA LA_SHARP SI".Split(' ');
        var heard = keys.Select(key => Hear("ep8", $"SFX_PIANO_{key}", .5f))
            .Select(sound => Enumerable.Range(54, 24).MaxBy(note => Strength(sound, Note.Hz(note))));
        Assert.Equal(Enumerable.Range(0, 12), heard.Select(note => note % 12));
    }

    [Fact]
    public void The_tumbler_is_heard_when_the_ticks_have_died_away()
    {
        double Late(string id) => Decibels(Hear("ep5", id, .5f)[(Wave.Rate / 5)..]);
        Assert.InRange(Late("SFX_SAFEBOX_CLUE") - Late("SFX_SAFEBOX_ROTATE"), 10, 100);
    }

    /// <summary>Noise is what is heard between the notes, at every pitch.</summary>
    [Theory]
    [InlineData("piano")]
    [InlineData("silence")]
    public void Each_step_of_the_radio_is_noisier_than_the_last(string station)
    {
        double[] noise =
        [
            .. new[] { "clean_5", "dirty_4", "dirty_3", "dirty_2", "dirty_1" }
                .Select(step => Hear("ep6", $"{station}_{step}", 12))
                .Select(sound => 20 * Math.Log10(Enumerable.Range(0, 121).Select(i => Strength(sound, 900 + 17 * i)).Order().ElementAt(60))),
        ];
        Assert.True(noise.Zip(noise[1..]).All(step => step.Second - step.First > 2), string.Join(" ", noise.Select(level => $"{level:0.0}")));
    }

    static short[] Hear(string episode, string id, float seconds)
    {
        var mixer = new Mixer();
        new Voice(mixer) { Clip = Catalogue.Of(episode).Effects[id].Make(0) }.Play();
        return Ear.Hear(mixer, seconds);
    }

    static double Decibels(short[] sound) => 10 * Math.Log10(1 + sound.Average(sample => (double)sample * sample));

    static double Strength(short[] sound, float hz) =>
        sound.Select((sample, i) => Complex.FromPolarCoordinates(sample, Math.Tau * hz * i / Wave.Rate)).Aggregate(Complex.Add).Magnitude;
}
