namespace Lantern.Graphs;

/// <summary>One sound gives way to another.</summary>
public sealed class ep5_soldierTale_trigger_audio : Graph
{
    [Names(Named.Sound)]
    public string Stop_Audio = "";

    [Names(Named.Sound)]
    public string Play_Audio = "";
    public AudioClip? Play_Audio_Clip;
    public SceneObject? Source;
    public bool Loop_ = true;

    public ep5_soldierTale_trigger_audio() => OnTrigger(enter: _ => Change());

    async Chain Change()
    {
        StopSound(Stop_Audio, 0.5f);
        if (!SoundPlaying(Play_Audio))
            PlaySound(Play_Audio, Source, Loop_, Play_Audio_Clip);
    }
}
