namespace Lantern.Graphs;

/// <summary>The source goes on playing, unheard.</summary>
[Palette("_QEV/Audio", "AUD0 Fade Out AudioSource")]
public sealed class Act_FadeOutAudioSource : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(string objName, float time)
    {
        if (objName == "")
            GraphDebug.Log("Object not found");
        else if (Lookup.Indexed(objName) is { } item && item.Get<AudioSource>() is { } source)
            item.StartRoutine(FadeOut(source, time));
    }

    IEnumerator<Wait?> FadeOut(AudioSource source, float time)
    {
        var volume = source.Volume;
        for (var left = time; left > 0; left -= World.Current.Step)
        {
            source.Volume = left / time * volume;
            yield return Wait.Frame;
        }
        source.Volume = 0;
        Finish(Finished);
    }
}
