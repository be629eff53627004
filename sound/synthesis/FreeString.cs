namespace Lantern.Sound;

/// <summary>A string that is plucked or struck once and then left to ring on its wooden body.</summary>
sealed record FreeString
{
    const float Unheard = .001f;

    /// <summary>Where along the string the finger meets it: tones that stand still there are not woken.</summary>
    public required float Place { get; init; }

    /// <summary>How much weaker each tone is than the one below, and the pitch above which a soft touch wakes few.</summary>
    public required (float Slope, float Hz) Bright { get; init; }

    /// <summary>By how many dB the body answers each tone differently.</summary>
    public required float Uneven { get; init; }

    /// <summary>How strongly the body answers, in dB by pitch.</summary>
    public required Func<float, float> Body { get; init; }

    /// <summary>Seconds that a tone of 200 Hz rings, and how much sooner the higher ones die.</summary>
    public required (float Seconds, float Damping) Ring { get; init; }

    /// <summary>The share of each tone that goes on ringing when the rest has gone into the body.</summary>
    public required float Lasting { get; init; }

    /// <summary>How strongly the body itself is struck.</summary>
    public required float Knock { get; init; }

    /// <summary>The finger or the hammer on the string.</summary>
    public required (float Level, float Hz) Touch { get; init; }

    /// <summary>The higher tones of a stiff string lie too high.</summary>
    public float Stiff { get; init; } = .00004f;

    public Wave Sound(float hz, float seconds, float force, float release, Chance chance)
    {
        var wave = new Wave(Min(Max(1.2f * RingOf(hz), 2 * release), seconds + release));
        float power = Unheard * Unheard;
        for (int i = 1; i <= 30 && i * hz < 9000; i++)
            power += AddTone(wave, i, i * hz * Sqrt(1 + 2 * Stiff * i * i), force, chance);
        return wave.Gain(.6f / Sqrt(power))
            .Ring(0, 98, .2f, Knock)
            .Ring(0, 205, .16f, .6f * Knock)
            .Ring(0, 287, .12f, .4f * Knock)
            .Add(Wave.White(.03f, chance).Band(Touch.Hz, .6f).Decay(.02f).Top(Touch.Level))
            .Gain(force)
            .Rise(.0015f)
            .Stop(Min(seconds, wave.Seconds - release), release);
    }

    float RingOf(float hz) => Ring.Seconds * Pow(200 / hz, Ring.Damping);

    /// <summary>Gives back its power.</summary>
    float AddTone(Wave wave, int number, float hz, float force, Chance chance)
    {
        float woken = (Abs(Sin(PI * number * Place)) + .03f) * Pow(number, -Bright.Slope) * Exp(-hz / (Bright.Hz * (.6f + .8f * force)));
        float level = woken * Wave.Decibels(Body(hz) + Uneven * chance.Either());
        float dies = chance.About(RingOf(hz), .25f);
        if (level < Unheard)
            return 0;
        wave.Ring(0, hz, .35f * dies, level * (1 - Lasting), .2f * number);
        wave.Ring(0, 1.0004f * hz, dies, level * Lasting, .2f * number);
        return level * level;
    }
}
