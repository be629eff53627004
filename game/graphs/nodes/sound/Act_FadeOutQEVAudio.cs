namespace Lantern.Graphs;

/// <summary>It goes on listening: every later fade of that source finishes it again.</summary>
[Palette("_QEV/Audio", "AUD0 Fade Out QEVAudioSource")]
public sealed class Act_FadeOutQEVAudio : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(string objName, SceneObject? obj, float time)
    {
        if (Lookup.Sounding(objName, obj) is not { } source)
            return;
        source.Fade_OnCompleted += () => Finish(Finished);
        source.FadeOut(time);
    }
}
