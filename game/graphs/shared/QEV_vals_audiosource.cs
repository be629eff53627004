namespace Lantern.Graphs;

/// <summary>Plays the waltz in pieces, with a breath between them, from "VALS_PLAY" to "VALS_STOP".</summary>
public sealed class QEV_vals_audiosource : Graph
{
    const string Stopped = "VALS_STOPPED";
    const string Waltz = "SFX_VALS";

    public float Delay_Between_Samples = 1.5f;

    public QEV_vals_audiosource()
    {
        OnCustomEvent("VALS_PLAY", Play);
        OnCustomEvent("VALS_STOP", Stop);
    }

    /// <summary>Begun twice, it soon goes on as one: there is one pause for both.</summary>
    async Chain Play()
    {
        FlagBoolSet(Stopped, false);
        while (!FlagBoolCheck(Stopped))
        {
            await PlaySoundToEnd(Waltz, Self);
            await Delay(Delay_Between_Samples);
        }
    }

    async Chain Stop()
    {
        FlagBoolSet(Stopped, true);
        StopSound(Waltz, 0.5f);
    }
}
