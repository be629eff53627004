namespace Lantern.Graphs;

/// <summary>Lets a sounding thing of the room be heard.</summary>
[Palette("_QEV/Audio", "AUD0 Fade In QEVAudioSource")]
public sealed class Act_FadeInQEVAudio : LatentNode
{
    QEVAudioSource? fading;

    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(string objName, SceneObject? obj, float time)
    {
        if (Lookup.Sounding(objName, obj) is not { } source)
            return;
        fading = source;
        source.Fade_OnCompleted += Faded;
        source.FadeIn(time);
    }

    void Faded()
    {
        fading!.Fade_OnCompleted -= Faded;
        Finish(Finished);
    }
}
