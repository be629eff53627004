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

    /// <summary>The cuckoo calls a third when the clock is set right.</summary>
    [Theory]
    [InlineData("FX_GFC_CUCKOO_RIGHT", true)]
    [InlineData("FX_GFC_CUCKOO_WRONG", false)]
    public void The_cuckoo_tells_whether_the_clock_is_right(string id, bool right)
    {
        short[] call = Hear("ep4", id, 1);
        Assert.Equal(right, Strength(call, 784) > 2 * Strength(call, 856));
        Assert.Equal(right, Strength(call, 988) > 2 * Strength(call, 915));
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

    /// <summary>Drops from two taps spell it: the high ones are short signs, the low ones long.</summary>
    [Fact]
    public void The_drops_spell_their_message_by_their_pitch()
    {
        (string Signs, float[] At)[] letters =
        [
            (".-", [0, .3f]),
            ("-.", [1.5f, 2.15f]),
            ("-..", [3, 3.65f, 3.95f]),
            ("-", [5.9f]),
            ("....", [7.1f, 7.4f, 7.7f, 8]),
            (".", [8.85f]),
            ("-.", [9.7f, 10.35f]),
        ];
        short[] sound = Hear("ep8", "SFX_EASTER_DROPS", 11);
        var heard = letters.Select(letter => string.Concat(letter.At.Select(at => Pitch(at) > 830 ? '.' : '-')));
        Assert.Equal(letters.Select(letter => letter.Signs), heard);

        int Pitch(float at)
        {
            short[] drop = sound[(int)((at + .01f) * Wave.Rate)..(int)((at + .06f) * Wave.Rate)];
            return Enumerable.Range(20, 200).Select(i => 10 * i).MaxBy(hz => Strength(drop, hz));
        }
    }

    /// <summary>Nothing that is seen tells the gates of the fog apart. Each is much louder or softer than any other, or much deeper or higher.</summary>
    [Fact]
    public void Each_gate_of_the_fog_sounds_unlike_the_others()
    {
        string[] gates = ["WIND", "SEA", "CROWS", "PH1", "SILENCE"];
        var heard = gates.Select(gate => (gate, Levels: Octaves(Hear("ep3", $"FX_FOG_{gate}", 8)))).ToList();
        Assert.All(from one in heard from other in heard where string.CompareOrdinal(one.gate, other.gate) < 0 select (one, other), pair =>
        {
            double[] apart = [0, .. pair.one.Levels.Zip(pair.other.Levels, (a, b) => a - b)];
            Assert.InRange(apart.Max() - apart.Min(), 10, 100);
        });
    }

    /// <summary>How loud a sound is in each octave from 125 Hz to 8 kHz.</summary>
    static double[] Octaves(short[] sound) =>
        [
            .. Enumerable
                .Range(0, 7)
                .Select(i => Wave.Of([.. sound.Select(sample => (float)sample)]).Band(125 << i, 1.4f))
                .Select(band => Decibels(band.Samples)),
        ];

    static short[] Hear(string episode, string id, float seconds)
    {
        var mixer = new Mixer();
        new Voice(mixer) { Clip = Catalogue.Of(episode).Effects[id].Make(0) }.Play();
        return Ear.Hear(mixer, seconds);
    }

    static double Decibels(short[] sound) => Decibels([.. sound.Select(sample => (float)sample)]);

    static double Decibels(float[] sound) => 10 * Math.Log10(1 + sound.Average(sample => (double)sample * sample));

    static double Strength(short[] sound, float hz) =>
        sound.Select((sample, i) => Complex.FromPolarCoordinates(sample, Math.Tau * hz * i / Wave.Rate)).Aggregate(Complex.Add).Magnitude;
}
