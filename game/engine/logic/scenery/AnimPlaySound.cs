namespace Lantern;

/// <summary>Lets an animation be heard.</summary>
public sealed class AnimPlaySound : Behaviour
{
    /// <summary>Not while its picture is switched off.</summary>
    public bool SkipIfHidden { get; set; } = true;
    public IReadOnlyList<string> Sounds { get; set; } = [];

    /// <param name="param">Which of the sounds.</param>
    public void AnimEventListenerParam(int param)
    {
        if (SkipIfHidden && Get<Renderer>() is { Enabled: false } || param < 0 || param >= Sounds.Count)
            return;
        GameManager.Instance.Audio.PlaySfx(Sounds[param], source: Get<AudioSource>());
    }
}
