namespace Lantern.Graphs;

/// <summary>A sound that is fading out counts as silent.</summary>
[Palette("_QEV/Audio", "AUD0 Check Sound Playing")]
public sealed class Node_CheckSoundPlaying : GraphLogic
{
    public bool Out => true;
    public bool True { get; private set; }
    public bool False { get; private set; }

    public void In(string sfxId)
    {
        True = GameManager.Instance.Audio.GetPlayingSfx(sfxId) != null;
        False = !True;
    }
}
