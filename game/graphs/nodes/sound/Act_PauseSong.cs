namespace Lantern.Graphs;

[Palette("_QEV/Audio", "AUD0 Pause Song")]
public sealed class Act_PauseSong : GraphLogic
{
    public bool Out => true;

    public void In(bool immediate) => GameManager.Instance.Audio.PauseMusic(immediate);
}
